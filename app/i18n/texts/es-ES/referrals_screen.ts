export const referralsScreen = {
  'referrals_screen.content.bottom_text':
    'Comparte tu enlace para regalar 50 US$ de descuento a tus amigos. Cuando reserven su primer espacio, recibirás un crédito de 50 US$.',
  'referrals_screen.earnings.credits.title': 'Crédito ganado',
  'referrals_screen.earnings.referrals.title': 'Recomendaciones',
  'referrals_screen.earnings.title': 'Ganancias',
  'referrals_screen.link_generation.message':
    'Válido solo para usuarios nuevos, en reservas de más de 150 US$.',
  'referrals_screen.link_generation.title': 'Tu enlace de recomendación',
  'referrals_screen.shares.block_descriptions.1':
    'Envíaselo a amigos y compañeros, o publícalo donde quieras.',
  'referrals_screen.shares.block_descriptions.2':
    'Recibe un crédito de 50 US$ por cada amigo que reserve su primer espacio.',
  'referrals_screen.shares.block_descriptions.3':
    'Usa tus créditos en cualquier reserva en Estados Unidos. No caducan.',
  'referrals_screen.shares.block_titles.1': 'Comparte tu enlace donde quieras',
  'referrals_screen.shares.block_titles.2': 'Gana hasta 5000 US$',
  'referrals_screen.shares.block_titles.3': 'Créditos para cualquier reserva',
  'referrals_screen.terms.block_description':
    'Las ganancias se abonan en Créditos Corvantia, solo se pueden usar en Estados Unidos y tienen un límite de 5000 US$.',
  'referrals_screen.terms.view_link': 'Ver términos y condiciones',
  'referrals_screen.title': 'Recomendaciones',
}
