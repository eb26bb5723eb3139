export const hostMessages = {
  'host_messages.activity.label': 'Select your activity',
  'host_messages.booking_progress_view.label': 'Message',
  'host_messages.buttons.continue_messaging': 'Continue messaging',
  'host_messages.buttons.send_message': 'Send message',
  'host_messages.dates.add_new': 'Add a date and time',
  'host_messages.placeholders.extend_day': 'Add another day',
  'host_messages.placeholders.message': 'Message ',
  'host_messages.placeholders.responds': 'Typically responds ',
  'host_messages.sections.labels.inbox': 'Inbox',
  'host_messages.sections.labels.priority': 'Priority',
  'host_messages.sections.labels.required_details': '*required details',
  'host_messages.sections.labels.times.yesterday': 'Yesterday',
  'host_messages.submission_screen.message_host.label': 'Message your host*',
  'host_messages.submission_screen.message_host.placeholder':
    'Tell us about yourself, describe your activity and how you plan to use the space, and ask any questions you have.',
  'host_messages.submission_screen.organization.placeholder': 'Organization name',
  'host_messages.submission_screen.title': 'Introduce yourself and your activity',
}
