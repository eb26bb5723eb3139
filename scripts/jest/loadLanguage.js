const { localeFacts } = require('../../app/i18n/locale')

/** Replaces the app's own loadLanguage.ts, and loads the language synchronously. */
exports.loadLanguage = (locale) =>
  localeFacts[locale]?.load && require(`../../app/i18n/texts/${locale}`)
