const {withMainActivity} = require('expo/config-plugins')

/** What comes before which line of the Android app's main file. */
const ADDED = {
  '  override fun onCreate(': `  override fun onNewIntent(intent: android.content.Intent) {
    // The script doesn't run yet, so it won't hear of this link. It will ask for the first.
    if (reactHost?.currentReactContext == null) setIntent(intent)
    super.onNewIntent(intent)
  }

`,
  '    super.onCreate(null)': `    // Opened again from the list of apps: the link was followed then.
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
