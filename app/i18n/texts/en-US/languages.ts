import type { LocaleCode } from 'app/i18n/locale'

/** Each in its own words, whatever the app speaks: who can't read it finds theirs. */
export const languages = {
  'languages.supported.de-DE': 'Deutsch Deutschland',
  'languages.supported.en-AU': 'English Australia',
  'languages.supported.en-CA': 'English Canada',
  'languages.supported.en-GB': 'English United Kingdom',
  'languages.supported.en-US': 'English United States',
  'languages.supported.es-ES': 'Español España',
  'languages.supported.fr-CA': 'Français Canada',
  'languages.supported.fr-FR': 'Français France',
} satisfies Record<`languages.supported.${LocaleCode}`, string> & Record<string, string>
