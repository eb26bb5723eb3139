export const rules = {
  'rules.navigation_header.navigation_title': 'Règles de l’hôte',
}
