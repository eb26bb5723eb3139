export const languages = {
  'languages.supported.de-DE': 'Deutsch Deutschland',
  'languages.supported.en-AU': 'Englisch Australien',
  'languages.supported.en-CA': 'Englisch Kanada',
  'languages.supported.en-GB': 'Englisch Vereinigtes Königreich',
  'languages.supported.en-US': 'Englisch USA',
  'languages.supported.es-ES': 'Spanisch Spanien',
  'languages.supported.fr-CA': 'Französisch Kanada',
  'languages.supported.fr-FR': 'Französisch Frankreich',
}
