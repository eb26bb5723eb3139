const { withMainActivity } = require('expo/config-plugins')

const START = /^ *super\.onCreate\(null\)$/m

const FORGET = `    val isFromHistory =
        intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null`

/** A link that opens such an app again comes only now, and the app asks for it when it has started. */
const REMEMBER = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`

/**
 * Android opens an app that it has closed in the meantime with the link that had first opened it. The
 * user would find an old conversation there, whenever they come back.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const file = mod.modResults
    if (!START.test(file.contents)) throw new Error(`${file.path} has no place to forget links`)
    if (!file.contents.includes(FORGET)) {
      file.contents = file.contents.replace(START, (start) => `${FORGET}\n${start}`)
    }
    // The service of short links remembers them, too.
    if (!file.contents.includes('fun onNewIntent')) {
      file.contents = file.contents.replace(
        /^class MainActivity.*$/m,
        (start) => `${start}\n${REMEMBER}`,
      )
    }
    return mod
  })
