const {withMainActivity} = require('expo/config-plugins')

/** What comes before which line of the Android app's main file. */
const ADDED = {
  '  override fun onCreate(': `  private var isScriptNew = false

  override fun onNewIntent(intent: android.content.Intent) {
    // A new script's question for the first link waits for the activity, and finds this one.
    // If it were told of it as well, it would follow it twice.
    val mayHaveAsked =
      !isScriptNew || reactHost?.currentReactContext?.hasCurrentActivity() == true
    if (mayHaveAsked || intent.data == null) super.onNewIntent(intent) else setIntent(intent)
  }

`,
  '    super.onCreate(null)': `    isScriptNew = reactHost?.currentReactContext == null
    // Opened again from the list of apps: the link was followed then.
    val isOpenedAgain = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isOpenedAgain) intent.data = null
`,
}

/**
 * Android remembers the link that first opened the app, also once it has ended the app: it would
 * be followed each time that the player comes back, and in place of a newer one. No script can
 * tell, so `npx expo prebuild` writes this into the app.
 */
module.exports = config =>
  withMainActivity(config, main => {
    for (const [line, added] of Object.entries(ADDED)) {
      const {contents} = main.modResults
      if (!contents.includes(line))
        throw new Error(`MainActivity lacks ${line}`)
      if (contents.includes(added)) continue
      main.modResults.contents = contents.replace(line, added + line)
    }
    return main
  })
