export const hostMessages = {
  'host_messages.activity.label': 'Aktivität wählen',
  'host_messages.booking_progress_view.label': 'Nachricht an',
  'host_messages.buttons.continue_messaging': 'Weiter schreiben',
  'host_messages.buttons.send_message': 'Nachricht senden',
  'host_messages.dates.add_new': 'Datum und Uhrzeit hinzufügen',
  'host_messages.placeholders.extend_day': 'Weiteren Tag hinzufügen',
  'host_messages.placeholders.message': 'Nachricht an ',
  'host_messages.placeholders.responds': 'Antwortet meist ',
  'host_messages.sections.labels.inbox': 'Postfach',
  'host_messages.sections.labels.priority': 'Priorität',
  'host_messages.sections.labels.required_details': '*Pflichtangaben',
  'host_messages.sections.labels.times.yesterday': 'Gestern',
  'host_messages.submission_screen.message_host.label': 'Nachricht an deinen Gastgeber*',
  'host_messages.submission_screen.message_host.placeholder':
    'Erzähle etwas über dich, beschreibe deine Aktivität und wie du den Raum nutzen möchtest, und stelle deine Fragen.',
  'host_messages.submission_screen.organization.placeholder': 'Name des Unternehmens',
  'host_messages.submission_screen.title': 'Stell dich und deine Aktivität vor',
}
