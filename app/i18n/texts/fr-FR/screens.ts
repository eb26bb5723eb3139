export const screens = {
  'screens.event_details.event_descriptions.event': 'événement',
  'screens.event_details.event_descriptions.production': 'production média',
}
