export const referralsScreen = {
  'referrals_screen.content.bottom_text':
    'Teile deinen Link und schenke Freunden 50 $ Rabatt. Wenn sie ihren ersten Raum buchen, erhältst du 50 $ Guthaben.',
  'referrals_screen.earnings.credits.title': 'Verdientes Guthaben',
  'referrals_screen.earnings.referrals.title': 'Empfehlungen',
  'referrals_screen.earnings.title': 'Verdienst',
  'referrals_screen.link_generation.message': 'Gilt nur für neue Nutzer und Buchungen über 150 $.',
  'referrals_screen.link_generation.title': 'Dein Empfehlungslink',
  'referrals_screen.shares.block_descriptions.1':
    'Sende ihn an Freunde und Kollegen oder poste ihn, wo du möchtest.',
  'referrals_screen.shares.block_descriptions.2':
    'Erhalte 50 $ Guthaben für jeden Freund, der seinen ersten Raum bucht.',
  'referrals_screen.shares.block_descriptions.3':
    'Löse dein Guthaben bei jeder Buchung in den USA ein. Es verfällt nie.',
  'referrals_screen.shares.block_titles.1': 'Teile deinen Link überall',
  'referrals_screen.shares.block_titles.2': 'Verdiene bis zu 5.000 $',
  'referrals_screen.shares.block_titles.3': 'Guthaben für jede Buchung',
  'referrals_screen.terms.block_description':
    'Dein Verdienst wird als Corvantia-Guthaben ausgezahlt, gilt nur in den USA und ist auf 5.000 $ begrenzt.',
  'referrals_screen.terms.view_link': 'Bedingungen ansehen',
  'referrals_screen.title': 'Empfehlungen',
}
