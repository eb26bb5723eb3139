export const rules = {
  'rules.navigation_header.navigation_title': 'Règles de l’hôte',
  'rules.rules_faq.learn_more': 'En savoir plus',
  'rules.rules_faq.prohibited_by_corvantia':
    'Les appareils d’enregistrement dans les toilettes ou les loges sont interdits par le ',
}
