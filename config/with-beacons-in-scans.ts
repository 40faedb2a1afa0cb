import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Android keeps beacons from apps that promise to learn no location from what they scan, and
 * react-native-ble-manager promises it for the whole app. This takes the promise back.
 */
const withBeaconsInScans: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(android.modResults);
    const scan = {
      'android:name': 'android.permission.BLUETOOTH_SCAN',
      'tools:remove': 'android:usesPermissionFlags',
    };
    const others = manifest['uses-permission']?.filter(
      ({ $ }) => $['android:name'] !== scan['android:name'],
    );
    manifest['uses-permission'] = [...(others ?? []), { $: scan }];
    return android;
  });

export default withBeaconsInScans;
