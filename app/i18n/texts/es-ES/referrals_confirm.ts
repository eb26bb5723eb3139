export const referralsConfirm = {
  'referrals_confirm.body.text':
    'Usa tu crédito de 50 US$ en tu primera reserva de más de 150 US$.',
  'referrals_confirm.button.text': 'Buscar un espacio',
  'referrals_confirm.footer.text': 'Esta oferta solo es válida en Estados Unidos.',
  'referrals_confirm.title.text': '¡Tienes 50 US$!',
}
