export const banners = {
  'banners.referrals.earnings.title': 'Schenke {0}. Erhalte {1}.',
}
