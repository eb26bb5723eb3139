/**
 * Holds the en-US titles and the terms link label for the referrals screen. 'Referrals' is stored
 * under two keys, the screen title and an earnings heading, so each can be reworded alone.
 */
export const referralsScreen = {
  'referrals_screen.earnings.credits.title': 'Credit earned',
  'referrals_screen.earnings.referrals.title': 'Referrals',
  'referrals_screen.earnings.title': 'Earnings',
  'referrals_screen.link_generation.title': 'Your referral link',
  'referrals_screen.terms.view_link': 'View Terms & Conditions',
  'referrals_screen.title': 'Referrals',
}
