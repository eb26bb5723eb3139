export const rules = {
  'rules.navigation_header.navigation_title': 'Normas del anfitrión',
  'rules.rules_faq.learn_more': 'Más información',
  'rules.rules_faq.prohibited_by_corvantia':
    'Los dispositivos de grabación en baños o vestuarios están prohibidos por el ',
}
