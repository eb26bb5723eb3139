export const referralsConfirm = {
  'referrals_confirm.body.text': 'Use your £50 credit on your first booking of over £150.',
  'referrals_confirm.title.text': 'You’ve got £50!',
}
