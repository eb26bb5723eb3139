export const banners = {
  'banners.referrals.earnings.title': 'Offrez {0}. Recevez {1}.',
}
