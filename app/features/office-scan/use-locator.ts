import { useState } from 'react';

import { geolocation } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';

/** Remembers the last known position, because a phone may not find it again indoors. */
function createLocator() {
  let known: Position | undefined;
  let search: Promise<void> | undefined;
  return {
    look() {
      search ??= geolocation.position().then(({ value = known }) => {
        known = value;
        search = undefined;
      });
    },
    /** The last known position. Only waits if there is none yet. */
    async locate() {
      if (!known) await search;
      return known;
    },
  };
}

export type Locator = ReturnType<typeof createLocator>;

export const useLocator = () => useState(createLocator)[0];
