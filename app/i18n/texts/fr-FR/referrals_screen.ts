export const referralsScreen = {
  'referrals_screen.content.bottom_text':
    'Partagez votre lien pour offrir 50 $US de remise à vos amis. Quand ils réserveront leur premier lieu, vous recevrez un crédit de 50 $US.',
  'referrals_screen.earnings.credits.title': 'Crédit gagné',
  'referrals_screen.earnings.referrals.title': 'Parrainages',
  'referrals_screen.earnings.title': 'Gains',
  'referrals_screen.link_generation.message':
    'Valable uniquement pour les nouveaux utilisateurs, sur les réservations de plus de 150 $US.',
  'referrals_screen.link_generation.title': 'Votre lien de parrainage',
  'referrals_screen.shares.block_descriptions.1':
    'Envoyez-le à vos amis et collègues, ou publiez-le où vous voulez.',
  'referrals_screen.shares.block_descriptions.2':
    'Recevez un crédit de 50 $US pour chaque ami qui réserve son premier lieu.',
  'referrals_screen.shares.block_descriptions.3':
    'Utilisez vos crédits pour toute réservation aux États-Unis. Ils n’expirent jamais.',
  'referrals_screen.shares.block_titles.1': 'Partagez votre lien partout',
  'referrals_screen.shares.block_titles.2': 'Gagnez jusqu’à 5 000 $US',
  'referrals_screen.shares.block_titles.3': 'Des crédits pour toute réservation',
  'referrals_screen.terms.block_description':
    'Les gains sont versés sous forme de Crédits Corvantia, utilisables uniquement aux États-Unis et plafonnés à 5 000 $US.',
  'referrals_screen.terms.view_link': 'Voir les conditions générales',
  'referrals_screen.title': 'Parrainages',
}
