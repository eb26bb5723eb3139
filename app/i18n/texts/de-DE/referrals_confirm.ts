export const referralsConfirm = {
  'referrals_confirm.body.text':
    'Löse dein Guthaben von 50 $ bei deiner ersten Buchung über 150 $ ein.',
  'referrals_confirm.button.text': 'Raum finden',
  'referrals_confirm.footer.text': 'Dieses Angebot gilt nur in den USA.',
  'referrals_confirm.title.text': 'Du hast 50 $ erhalten!',
}
