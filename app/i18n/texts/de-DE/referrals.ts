export const referrals = {
  'referrals.buttons.get_link_btn': 'Empfehlungslink holen',
}
