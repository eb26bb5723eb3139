export const hostMessages = {
  'host_messages.activity.label': 'Sélectionnez votre activité',
  'host_messages.booking_progress_view.label': 'Message',
  'host_messages.buttons.continue_messaging': 'Continuer',
  'host_messages.buttons.send_message': 'Envoyer le message',
  'host_messages.dates.add_new': 'Ajoutez une date et une heure',
  'host_messages.placeholders.extend_day': 'Ajouter une journée',
  'host_messages.placeholders.message': 'Écrire à ',
  'host_messages.placeholders.responds': 'Répond en général ',
  'host_messages.sections.labels.inbox': 'Messages',
  'host_messages.sections.labels.priority': 'Priorité',
  'host_messages.sections.labels.required_details': '*détails requis',
  'host_messages.sections.labels.times.yesterday': 'Hier',
  'host_messages.submission_screen.message_host.label': 'Message pour l’hôte*',
  'host_messages.submission_screen.message_host.placeholder':
    'Parlez-nous de vous, décrivez votre activité et l’usage que vous ferez du lieu, et posez toutes vos questions.',
  'host_messages.submission_screen.organization.placeholder': 'Nom de l’entreprise',
  'host_messages.submission_screen.title': 'Présentez-vous, ainsi que votre activité',
}
