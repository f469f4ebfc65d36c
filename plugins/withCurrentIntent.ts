import { withMainActivity } from 'expo/config-plugins';
import type { ConfigPlugin } from 'expo/config-plugins';

const additions: [place: RegExp, text: string][] = [
  [/^import android\.os\.Build$/m, 'import android.content.Intent\n$&'],
  [
    /^ *super\.onCreate\(.*\)$/m,
    `    // What once opened the application is no news to whoever comes back to it.
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))
$&`,
  ],
  [
    /\}\s*$/,
    `
  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    // It may come before JavaScript runs, which asks for it later.
    setIntent(intent)
  }
}
`,
  ],
];

/**
 * An application that Android has ended starts again with the intent that once opened it, and hears of no newer one: it
 * would follow an old link again, and miss the one by which the customer comes back from the sign-in page.
 */
const withCurrentIntent: ConfigPlugin = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    let { contents } = modResults;
    for (const [place, text] of additions) {
      if (!place.test(contents)) throw new Error(`MainActivity has no place for: ${text}`);
      contents = contents.replace(place, text);
    }
    return { ...rest, modResults: { ...modResults, contents } };
  });

export = withCurrentIntent;
