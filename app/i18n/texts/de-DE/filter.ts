export const filter = {
  'filter.attendees.options.any_amount': 'Beliebig viele',
  'filter.button.no_spaces': 'Keine genauen Treffer',
  'filter.button.view_space': '{0} Raum anzeigen',
  'filter.button.view_spaces': '{0} Räume anzeigen',
  'filter.keywords.placeholder': 'Räume nach Stichwort finden',
  'filter.title.amenities': 'Ausstattung',
  'filter.title.attendees': 'Teilnehmer',
  'filter.title.interior_spaces': 'Innenräume',
  'filter.title.outdoor_spaces': 'Außenbereiche',
  'filter.title.space_type': 'Raumart',
  'filter.title.style': 'Stil',
}
