export const languages = {
  'languages.supported.de-DE': 'Alemán Alemania',
  'languages.supported.en-AU': 'Inglés Australia',
  'languages.supported.en-CA': 'Inglés Canadá',
  'languages.supported.en-GB': 'Inglés Reino Unido',
  'languages.supported.en-US': 'Inglés Estados Unidos',
  'languages.supported.es-ES': 'Español España',
  'languages.supported.fr-CA': 'Francés Canadá',
  'languages.supported.fr-FR': 'Francés Francia',
}
