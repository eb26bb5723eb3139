/**
 * Maps keys to the French search title and the prompts for an activity and a location.
 */
export const typeLocation = {
  'type_location.field.enter_your_activity': 'Saisissez votre activité',
  'type_location.field.enter_your_location': 'Saisissez votre emplacement',
  'type_location.field.header_title': 'Rechercher',
}
