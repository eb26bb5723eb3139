export const hostMessages = {
  'host_messages.placeholders.extend_day': 'Añadir otro día',
  'host_messages.sections.labels.inbox': 'Mensajes',
}
