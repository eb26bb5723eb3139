export const formPlaceholders = {
  'form_placeholders.dates.dates_flexible': 'Ich bin zeitlich flexibel',
  'form_placeholders.field_labels.planning_activity': 'Was planst du?',
  'form_placeholders.field_placeholders.email': 'E-\u2060Mail',
  'form_placeholders.field_placeholders.sign_in.password': 'Passwort',
  'form_placeholders.field_placeholders.sign_up.password': 'Passwort erstellen',
  'form_placeholders.field_placeholders.yourself_intro_prof': 'Berufsbezeichnung',
  'form_placeholders.response_messages.message_sending_error':
    'Nachricht konnte nicht gesendet werden',
}
