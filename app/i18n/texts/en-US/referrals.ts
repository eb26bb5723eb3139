/**
 * Holds the en-US referral link button label and the new-users-only notice.
 */
export const referrals = {
  'referrals.buttons.get_link_btn': 'Get Referral Link',
  'referrals.new_users_only': 'This gift is for new users only.',
}
