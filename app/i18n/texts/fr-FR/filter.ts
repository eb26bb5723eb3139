export const filter = {
  'filter.button.no_spaces': 'Aucune correspondance exacte',
  'filter.button.view_space': 'Afficher {0} lieu',
  'filter.button.view_spaces': 'Afficher {0} lieux',
}
