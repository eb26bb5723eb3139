export const hostMessages = {
  'host_messages.activity.label': 'Selecciona tu actividad',
  'host_messages.booking_progress_view.label': 'Escribir a',
  'host_messages.buttons.continue_messaging': 'Seguir escribiendo',
  'host_messages.buttons.send_message': 'Enviar mensaje',
  'host_messages.dates.add_new': 'Añade fecha y hora',
  'host_messages.placeholders.extend_day': 'Añadir otro día',
  'host_messages.placeholders.message': 'Escribir a ',
  'host_messages.placeholders.responds': 'Suele responder ',
  'host_messages.sections.labels.inbox': 'Mensajes',
  'host_messages.sections.labels.priority': 'Prioritarios',
  'host_messages.sections.labels.required_details': '*datos obligatorios',
  'host_messages.sections.labels.times.yesterday': 'Ayer',
  'host_messages.submission_screen.message_host.label': 'Mensaje para tu anfitrión*',
  'host_messages.submission_screen.message_host.placeholder':
    'Preséntate, describe tu actividad y cómo piensas usar el espacio, y haz todas las preguntas que tengas.',
  'host_messages.submission_screen.organization.placeholder': 'Nombre de la organización',
  'host_messages.submission_screen.title': 'Preséntate y describe tu actividad',
}
