import { withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

const onCreate = '    super.onCreate(null)\n';
const endOfClass = /\}\s*$/;

/**
 * Android keeps what the app was started by, a link or a push message. It hands over the same again when the user
 * opens the app from the list of recent apps, and keeps the newer one to itself if it had to start the app for it.
 */
const withNewestLink: ConfigPlugin = (config) =>
  withMainActivity(config, (android) => {
    const { contents } = android.modResults;
    // The projects may be there already.
    if (contents.includes('onNewIntent')) return android;
    if (!contents.includes(onCreate)) throw new Error('MainActivity has another onCreate');
    android.modResults.contents = contents
      .replace(
        onCreate,
        `    val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)
${onCreate}`,
      )
      .replace(
        endOfClass,
        `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
}
`,
      )
      .replace(
        'import android.os.Build\n',
        'import android.content.Intent\nimport android.os.Build\n',
      );
    return android;
  });

export default withNewestLink;
