import { useState } from 'react';

import { geolocation } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';

/** Follows where the phone is. Indoors it may find that out once, and not again. */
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
    /** The last known position. Waits only where there is none. */
    async locate() {
      if (!known) await search;
      return known;
    },
  };
}

export type Locator = ReturnType<typeof createLocator>;

export const useLocator = () => useState(createLocator)[0];
