export const languages = {
  'languages.supported.en-GB': 'English United Kingdom',
  'languages.supported.fr-FR': 'Français France',
}
