import { withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

const onCreate = '    super.onCreate()\n';
const firstImport = 'import android.content.res.Configuration\n';

/**
 * The app is always light. For a phone in dark mode, Android would still draw a dark strip behind the buttons below
 * each screen, and web pages would choose their dark colours. iPhones are told by `UIUserInterfaceStyle`.
 */
const withLightLook: ConfigPlugin = (config) =>
  withMainApplication(config, (android) => {
    const { contents } = android.modResults;
    // The projects may be there already.
    if (contents.includes('setDefaultNightMode')) return android;
    if (!contents.includes(onCreate) || !contents.includes(firstImport))
      throw new Error('MainApplication has another onCreate');
    android.modResults.contents = contents
      .replace(
        onCreate,
        `${onCreate}    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)\n`,
      )
      .replace(firstImport, `${firstImport}import androidx.appcompat.app.AppCompatDelegate\n`);
    return android;
  });

export default withLightLook;
