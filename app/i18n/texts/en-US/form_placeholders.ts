export const formPlaceholders = {
  'form_placeholders.dates.dates_flexible': 'My dates are flexible',
  'form_placeholders.field_labels.planning_activity': 'What are you planning?',
  'form_placeholders.field_placeholders.email': 'Email',
  'form_placeholders.field_placeholders.sign_in.password': 'Password',
  'form_placeholders.field_placeholders.sign_up.password': 'Create a password',
  'form_placeholders.field_placeholders.yourself_intro_prof': 'Job title',
  'form_placeholders.response_messages.message_sending_error': 'Failed to send message',
}
