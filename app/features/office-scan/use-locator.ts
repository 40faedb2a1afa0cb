import { useState } from 'react';

import { now } from '@/core/clock';
import { geolocation } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';

/** After this time, in seconds, the user may be elsewhere: many open the scanner on their way, and put the phone away. */
const FRESH = 60;

/** Remembers the last known position, because a phone may not find it again indoors. */
function createLocator() {
  let known: Position | undefined;
  let foundAt = now();
  let search: Promise<void> | undefined;
  return {
    look() {
      search ??= geolocation.position().then(({ value }) => {
        if (value) [known, foundAt] = [value, now()];
        search = undefined;
      });
    },
    /** The last known position. Only waits for a newer one if there is none yet, or an old one. */
    async locate() {
      if (!known || now().diff(foundAt, 'second') > FRESH) await search;
      return known;
    },
  };
}

export type Locator = ReturnType<typeof createLocator>;

export const useLocator = () => useState(createLocator)[0];
