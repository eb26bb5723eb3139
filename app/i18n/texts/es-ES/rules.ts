export const rules = {
  'rules.navigation_header.navigation_title': 'Normas del anfitrión',
}
