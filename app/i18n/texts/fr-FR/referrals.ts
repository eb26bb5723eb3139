export const referrals = {
  'referrals.buttons.get_link_btn': 'Obtenir le lien de parrainage',
}
