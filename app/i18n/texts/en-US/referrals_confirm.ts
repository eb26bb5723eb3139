/**
 * Holds the en-US text that confirms a referral credit. The $50 and $150 amounts are literal, and
 * $50 stands in both title and body, so a changed amount must be edited in each.
 */
export const referralsConfirm = {
  'referrals_confirm.body.text': 'Use your $50 credit on your first booking of over $150.',
  'referrals_confirm.button.text': 'Find a space',
  'referrals_confirm.footer.text': 'This offer is only valid in the United States.',
  'referrals_confirm.title.text': 'You’ve got $50!',
}
