export const referralsScreen = {
  'referrals_screen.content.bottom_text':
    'Share your link to give friends £50 off. When they book their first space, you’ll earn a £50 credit.',
  'referrals_screen.link_generation.message': 'Valid for new users only, on bookings over £150.',
  'referrals_screen.shares.block_descriptions.2':
    'Get a £50 credit for each friend who books their first space.',
  'referrals_screen.shares.block_titles.2': 'Earn up to £5,000',
  'referrals_screen.terms.block_description':
    'Earnings are paid as Corvantia Credits, can only be used in the United States, and are capped at £5,000.',
}
