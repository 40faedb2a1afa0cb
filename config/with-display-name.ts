import { AndroidConfig, withStringsXml, type ConfigPlugin } from 'expo/config-plugins';

/** What Android writes below the app's icon. Without this it is `name`, which names the projects. */
const withDisplayName: ConfigPlugin<string> = (config, displayName) =>
  withStringsXml(config, (android) => {
    const item = AndroidConfig.Resources.buildResourceItem({
      name: 'app_name',
      value: displayName,
    });
    android.modResults = AndroidConfig.Strings.setStringItem([item], android.modResults);
    return android;
  });

export default withDisplayName;
