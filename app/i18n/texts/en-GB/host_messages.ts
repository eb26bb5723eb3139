export const hostMessages = {
  'host_messages.submission_screen.organization.placeholder': 'Organisation name',
}
