/*
 * Edits the generated main activity so that an intent which carries a link loses its extras,
 * whether it starts the application in onCreate or arrives later in onNewIntent. The three
 * replacements belong together: the first imports the Intent class, the second adds the helper,
 * and the third calls that helper.
 */
import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { change } from './change';

const onNewIntent = `    super.onCreate(null)
  }

  override fun onNewIntent(intent: Intent) {
    // React Native reads the link from here when it has yet to start.
    setIntent(withoutForeignExtras(intent))
    super.onNewIntent(this.intent)
  }

  /** A web page's link can bring extras that pose as a tapped push. */
  private fun withoutForeignExtras(intent: Intent): Intent {
    val isLink = intent.data != null || intent.hasCategory(Intent.CATEGORY_BROWSABLE)
    return if (isLink) intent.replaceExtras(Bundle()) else intent
  }
`;

/** On Android no link can forge a push, and each link and push is followed once. */
const withHarmlessIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const activity = project.modResults;
    change(activity, 'import android.os.Build\n', 'import android.content.Intent\nimport android.os.Build\n');
    // The replacement begins with the matched text, so onCreate keeps its end and the new methods
    // follow it inside the class.
    change(activity, '    super.onCreate(null)\n  }\n', onNewIntent);
    // The lines go in ahead of super.onCreate, so whatever reads the intent from there on sees the
    // replaced one.
    change(
      activity,
      '  override fun onCreate(savedInstanceState: Bundle?) {\n',
      `  override fun onCreate(savedInstanceState: Bundle?) {
    // An application that the system had ended gets its old link or push once more when it is opened again.
    val isReturn = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    intent = if (isReturn) Intent(Intent.ACTION_MAIN) else withoutForeignExtras(intent)

`,
    );
    return project;
  });

export default withHarmlessIntents;
