export const filter = {
  'filter.attendees.options.any_amount': 'Any amount',
  'filter.button.no_spaces': 'No exact matches',
  'filter.button.view_space': 'View {0} space',
  'filter.button.view_spaces': 'View {0} spaces',
  'filter.keywords.placeholder': 'Find spaces by keyword',
  'filter.title.amenities': 'Amenities',
  'filter.title.attendees': 'Attendees',
  'filter.title.interior_spaces': 'Interior spaces',
  'filter.title.outdoor_spaces': 'Outdoor spaces',
  'filter.title.space_type': 'Space type',
  'filter.title.style': 'Style',
}
