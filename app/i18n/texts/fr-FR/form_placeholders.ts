export const formPlaceholders = {
  'form_placeholders.dates.dates_flexible': 'Mes dates sont flexibles',
  'form_placeholders.field_labels.planning_activity': 'Que préparez-vous ?',
  'form_placeholders.field_placeholders.email': 'E-\u2060mail',
  'form_placeholders.field_placeholders.sign_in.password': 'Mot de passe',
  'form_placeholders.field_placeholders.sign_up.password': 'Créez un mot de passe',
  'form_placeholders.field_placeholders.yourself_intro_prof': 'Intitulé du poste',
  'form_placeholders.response_messages.message_sending_error': 'Échec de l’envoi du message',
}
