const { localeFacts } = require('../../app/i18n/locale')

/** Takes the place of the app's own, which lets a test wait for the language. */
exports.loadLanguage = (locale) =>
  localeFacts[locale]?.load && require(`../../app/i18n/texts/${locale}`)
