const { withMainActivity } = require('expo/config-plugins')

const START = /^ *super\.onCreate\(null\)$/m

const FORGET = `    val isFromHistory =
        intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null`

/** A new link arrives here when the app is opened again, and the app reads it from the intent after its start. */
const REMEMBER = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`

/**
 * Removes the link from the intent when Android restores the app. Android restarts an app that it has closed in the
 * background with the link that first opened it, and the user would land in an old conversation each time.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const file = mod.modResults
    if (!START.test(file.contents)) throw new Error(`${file.path} has no place to forget links`)
    if (!file.contents.includes(FORGET)) {
      file.contents = file.contents.replace(START, (start) => `${FORGET}\n${start}`)
    }
    // With short links, withShortLinks.js has already added this method, which keeps the new link, too.
    if (!file.contents.includes('fun onNewIntent')) {
      file.contents = file.contents.replace(
        /^class MainActivity.*$/m,
        (start) => `${start}\n${REMEMBER}`,
      )
    }
    return mod
  })
