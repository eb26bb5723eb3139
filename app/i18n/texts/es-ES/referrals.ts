export const referrals = {
  'referrals.buttons.get_link_btn': 'Obtener enlace de recomendación',
  'referrals.new_users_only': 'Este regalo es solo para usuarios nuevos.',
}
