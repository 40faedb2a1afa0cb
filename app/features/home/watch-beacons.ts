import { beacons } from '@/platform/beacons';
import type { Beacon } from '@/platform/beacons/types';

import type { OfficeBeacon } from './types';

/** The phone has only one scanner, so a search begins when the previous one has ended. */
let last: Promise<unknown> = Promise.resolve();

/** Reports beacons nearby. Returns a function that stops the search. */
export function watchBeacons(offices: OfficeBeacon[], onSeen: (beacon: Beacon) => void) {
  let isWanted = true;
  const wanted = offices.flatMap(({ deviceId, major, minor }) =>
    deviceId ? { uuid: deviceId.toUpperCase(), major, minor } : [],
  );
  const hear = (beacon: Beacon) => isWanted && onSeen(beacon);
  const search = last.then(() => (isWanted ? beacons.watch(wanted, hear) : undefined));
  last = search;
  return () => {
    isWanted = false;
    last = search.then((outcome) => outcome?.value?.());
  };
}
