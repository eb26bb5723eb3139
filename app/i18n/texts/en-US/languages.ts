import type { LocaleCode } from 'app/i18n/locale'

/** Each name is in its own language, so that users find theirs even if they can't read the app's. */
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
