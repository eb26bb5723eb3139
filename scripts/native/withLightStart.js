const { withMainApplication } = require('expo/config-plugins')

const START = /^ *super\.onCreate\(\)$/m

const LIGHT = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
        androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO)`

/**
 * Sets light mode before the first window opens. Expo sets it only afterwards: on a phone in dark mode, Android's
 * three buttons would then already be white, on a grey bar below the white app.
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
