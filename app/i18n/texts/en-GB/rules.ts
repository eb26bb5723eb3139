export const rules = {
  'rules.navigation_header.navigation_title': 'Host rules',
  'rules.rules_faq.learn_more': 'Learn more',
}
