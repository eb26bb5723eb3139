export const referrals = {
  'referrals.buttons.get_link_btn': 'Empfehlungslink holen',
  'referrals.new_users_only': 'Dieses Geschenk ist nur für neue Nutzer.',
}
