export const banners = {
  'banners.referrals.earnings.title': 'Regala {0}. Gana {1}.',
}
