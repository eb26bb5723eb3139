export const referrals = {
  'referrals.buttons.get_link_btn': 'Obtenir le lien de parrainage',
  'referrals.new_users_only': 'Ce cadeau est réservé aux nouveaux utilisateurs.',
}
