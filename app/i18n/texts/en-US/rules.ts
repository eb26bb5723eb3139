/**
 * Holds the en-US text for the host rules. The recording devices sentence ends in a space because
 * it stops mid-phrase and further text must follow it.
 */
export const rules = {
  'rules.navigation_header.navigation_title': 'Host Rules',
  'rules.rules_faq.learn_more': 'Learn More',
  'rules.rules_faq.prohibited_by_corvantia':
    'Recording devices in bathrooms or dressing rooms are prohibited by ',
}
