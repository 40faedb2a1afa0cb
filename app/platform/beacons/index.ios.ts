/*
 * Starts the phone's own beacon search for the given offices and hands each sighting to the
 * caller. A successful watch yields a function that removes the listener first and then stops the
 * search, without waiting for that.
 */
import { requireNativeModule } from 'expo';

import { attempt } from '../outcome';
import type { Beacon, Beacons } from './types';

/** Written in OfficeBeaconsModule.swift, beside this file. */
interface OfficeBeacons {
  watch(offices: Beacon[]): Promise<void>;
  stop(): Promise<void>;
  addListener(event: 'onSeen', listener: (beacon: Beacon) => void): { remove(): void };
}

export const beacons: Beacons = {
  watch: (offices, onSeen) =>
    attempt(async () => {
      // Looked up only on a call, so that importing this file does not need the native module.
      const phone = requireNativeModule<OfficeBeacons>('OfficeBeacons');
      await phone.watch(offices);
      const subscription = phone.addListener('onSeen', onSeen);
      return () => {
        subscription.remove();
        void attempt(() => phone.stop());
      };
    }),
};
