const { withAndroidStyles } = require('expo/config-plugins')

/** The native screens of the payment and identity services need a theme of this family. */
module.exports = (config) =>
  withAndroidStyles(config, (mod) => {
    for (const { $: style } of mod.modResults.resources.style ?? []) {
      style.parent = style.parent?.replace('Theme.AppCompat', 'Theme.MaterialComponents')
    }
    return mod
  })
