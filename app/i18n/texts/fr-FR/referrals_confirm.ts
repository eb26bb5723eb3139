export const referralsConfirm = {
  'referrals_confirm.body.text':
    'Utilisez votre crédit de 50 $US lors de votre première réservation de plus de 150 $US.',
  'referrals_confirm.button.text': 'Trouver un lieu',
  'referrals_confirm.footer.text': 'Cette offre n’est valable qu’aux États-Unis.',
  'referrals_confirm.title.text': 'Vous avez reçu 50 $US !',
}
