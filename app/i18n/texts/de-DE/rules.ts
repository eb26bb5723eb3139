export const rules = {
  'rules.navigation_header.navigation_title': 'Hausregeln',
  'rules.rules_faq.learn_more': 'Mehr erfahren',
  'rules.rules_faq.prohibited_by_corvantia':
    'Aufnahmegeräte in Badezimmern oder Umkleiden verstoßen gegen die ',
}
