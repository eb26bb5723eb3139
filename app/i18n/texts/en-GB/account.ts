export const account = {
  'account.help_page.acknowledgments.heading': 'Acknowledgements',
  'account.help_page.acknowledgments.system_action_text': 'See our licences',
  'account.help_page.corvantia_questions.hours': 'Saturday-Sunday, 4pm-1am GMT',
  'account.help_page.corvantia_questions.support_center': 'support centre',
  'account.help_page.delete.button': 'Request account deletion',
  'account.help_page.delete_alert.title': 'Request account deletion',
  'account.help_page.phone.hours': 'Monday-Friday, 4pm-1am GMT',
  'account.help_page.version.heading': 'Version information',
}
