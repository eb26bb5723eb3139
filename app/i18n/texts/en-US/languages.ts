export const languages = {
  'languages.supported.de-DE': 'German Germany',
  'languages.supported.en-AU': 'English Australia',
  'languages.supported.en-CA': 'English Canada',
  'languages.supported.en-GB': 'English United Kingdom',
  'languages.supported.en-US': 'English United States',
  'languages.supported.es-ES': 'Spanish Spain',
  'languages.supported.fr-CA': 'French Canada',
  'languages.supported.fr-FR': 'French France',
}
