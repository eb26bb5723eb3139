export const formPlaceholders = {
  'form_placeholders.dates.dates_flexible': 'Mis fechas son flexibles',
  'form_placeholders.field_labels.planning_activity': '¿Qué vas a organizar?',
  'form_placeholders.field_placeholders.email': 'Correo electrónico',
  'form_placeholders.field_placeholders.sign_in.password': 'Contraseña',
  'form_placeholders.field_placeholders.sign_up.password': 'Crea una contraseña',
  'form_placeholders.field_placeholders.yourself_intro_prof': 'Cargo',
  'form_placeholders.response_messages.message_sending_error': 'No se ha podido enviar el mensaje',
}
