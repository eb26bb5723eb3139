export const languages = {
  'languages.supported.de-DE': 'Allemand Allemagne',
  'languages.supported.en-AU': 'Anglais Australie',
  'languages.supported.en-CA': 'Anglais Canada',
  'languages.supported.en-GB': 'English United Kingdom',
  'languages.supported.en-US': 'Anglais États-Unis',
  'languages.supported.es-ES': 'Espagnol Espagne',
  'languages.supported.fr-CA': 'Français Canada',
  'languages.supported.fr-FR': 'Français France',
}
