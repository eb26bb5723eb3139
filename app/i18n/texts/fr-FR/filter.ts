export const filter = {
  'filter.attendees.options.any_amount': 'Peu importe',
  'filter.button.no_spaces': 'Aucune correspondance exacte',
  'filter.button.view_space': 'Afficher {0} lieu',
  'filter.button.view_spaces': 'Afficher {0} lieux',
  'filter.keywords.placeholder': 'Chercher des lieux par mot-clé',
  'filter.title.amenities': 'Équipements',
  'filter.title.attendees': 'Participants',
  'filter.title.interior_spaces': 'Espaces intérieurs',
  'filter.title.outdoor_spaces': 'Espaces extérieurs',
  'filter.title.space_type': 'Type de lieu',
  'filter.title.style': 'Style',
}
