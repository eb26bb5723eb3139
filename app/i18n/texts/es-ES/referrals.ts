export const referrals = {
  'referrals.buttons.get_link_btn': 'Obtener enlace de recomendación',
}
