import BleManager, { BleScanMode, BleState } from 'react-native-ble-manager';

import { bluetooth } from '../bluetooth';
import { attempt } from '../outcome';
import { beaconMark, readAdvertisement } from './advertisement';
import type { Beacon, Beacons } from './types';

const scan = () =>
  BleManager.scan({
    scanMode: BleScanMode.Balanced,
    // With a filter the phone goes on when its screen is off.
    manufacturerData: {
      manufacturerId: beaconMark.company,
      manufacturerData: beaconMark.bytes,
      manufacturerDataMask: [0xff, 0xff],
    },
  });

/** In milliseconds. Up to Android 12, a search that takes half an hour finds nothing more until it begins anew. */
const TIME_TO_SEARCH = 25 * 60_000;

async function watch(onSeen: (beacon: Beacon) => void) {
  let isScanning = false;
  const subscriptions = [
    BleManager.onDiscoverPeripheral(({ advertising }) => {
      const beacon = readAdvertisement(advertising.manufacturerData?.['004c']?.bytes ?? []);
      if (beacon) onSeen(beacon);
    }),
    // The user may switch Bluetooth on later. While it is off, a scan would never answer.
    BleManager.onDidUpdateState(({ state }) => {
      const isOn = state === BleState.On;
      if (isOn && !isScanning) void attempt(scan);
      isScanning = isOn;
    }),
  ];
  const renewal = setInterval(() => isScanning && void attempt(scan), TIME_TO_SEARCH);
  // Lets the phone report its state, by which the scan begins.
  await bluetooth.isOn();
  return () => {
    clearInterval(renewal);
    subscriptions.forEach((subscription) => subscription.remove());
    void attempt(() => BleManager.stopScan());
  };
}

export const beacons: Beacons = {
  watch: (_offices, onSeen) => attempt(() => watch(onSeen)),
};
