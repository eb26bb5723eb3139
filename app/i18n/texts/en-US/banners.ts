export const banners = {
  'banners.referrals.earnings.title': 'Give {0}. Get {1}.',
}
