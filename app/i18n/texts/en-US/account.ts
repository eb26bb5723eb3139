export const account = {
  'account.auth.reminder.account_exists.description': 'Already have an account? ',
  'account.auth.reminder.account_exists.link': 'Log in',
  'account.help_page.acknowledgments.heading': 'Acknowledgments',
  'account.help_page.acknowledgments.system_action_text': 'See our licenses',
  'account.help_page.city_do_not_listed.heading': 'Not seeing your city?',
  'account.help_page.corvantia_questions.chat':
    'Need assistance? Click the chat icon in the bottom right corner to connect with our support team!',
  'account.help_page.corvantia_questions.description':
    'Head over to our {0}, where you will find helpful articles, FAQs, and more.',
  'account.help_page.corvantia_questions.hours.title': 'Hours:',
  'account.help_page.corvantia_questions.other_ways': 'Or click here for other ways to {0}.',
  'account.help_page.corvantia_questions.other_ways.link': 'reach us',
  'account.help_page.corvantia_questions.support_center': 'support center',
  'account.help_page.delete.button': 'Request Account Deletion',
  'account.help_page.delete.section_header': 'Need to delete your account?',
  'account.help_page.delete_alert.button': 'Delete',
  'account.help_page.delete_alert.confirmation_1':
    'Would you like to delete your Corvantia account?',
  'account.help_page.delete_alert.confirmation_2':
    'Are you sure? This is a permanent change and will be completed within 30 days of request',
  'account.help_page.delete_alert.title': 'Request Account Deletion',
  'account.help_page.phone.description.one':
    'When contacting our team, please provide your Corvantia account email along with detailed information about your request so we can provide a prompt response.',
  'account.help_page.phone.heading': 'Phone',
  'account.help_page.phone.hours': 'Monday-Friday, 8am-5pm PST',
  'account.help_page.privacy_policy.heading': 'Privacy Policy',
  'account.help_page.terms.heading': 'Terms of Service',
  'account.help_page.version.heading': 'Version Information',
  'account.profile.listings_plural_amount': '{0} listings',
  'account.profile.listings_single_amount': '{0} listing',
  'account.profile.spaces_plural_amount': '{0} spaces',
  'account.profile.spaces_row_subtitle': '{0} | {1}',
  'account.profile.spaces_single_amount': '{0} space',
  'account.sign_up.password_input.empty_password_error': 'Please enter your password.',
  'account.sign_up.password_input.invalid_password_error':
    'Your password needs to be at least 8 characters long and include a number.',
  'account.sign_up.referral_title': 'gave you $50!',
}
