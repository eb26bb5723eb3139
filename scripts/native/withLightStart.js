const { withMainApplication } = require('expo/config-plugins')

const START = /^ *super\.onCreate\(\)$/m

const LIGHT = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
        androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)`

/**
 * Expo sets the light look only once the window stands. On a phone that is set to dark, Android's three buttons would
 * then be white already, on a grey strip below the white app.
 */
module.exports = (config) =>
  withMainApplication(config, (mod) => {
    const file = mod.modResults
    if (!START.test(file.contents)) throw new Error(`${file.path} has no place for the light look`)
    if (!file.contents.includes(LIGHT)) {
      file.contents = file.contents.replace(START, (start) => `${start}\n${LIGHT}`)
    }
    return mod
  })
