export const booking = {
  'booking.payment.corvantia_credits': 'Crédits Corvantia',
  'booking.payment.title': 'Paiement',
  'booking.payment_v2.cc_placeholder': 'Carte de crédit ou de débit',
  'booking.payment_v2.title': 'Moyen de paiement',
  'booking.request_to_book.confirmation.&': ' & ',
  'booking.request_to_book.confirmation.and': 'et',
  'booking.request_to_book.confirmation.by_clicking_below': 'En cliquant ci-dessous, ',
  'booking.request_to_book.confirmation.by_tapping': 'En touchant « {0} », vous acceptez',
  'booking.request_to_book.confirmation.text_five': 'les Règles de la communauté',
  'booking.request_to_book.confirmation.text_four': ', qui comprend',
  'booking.request_to_book.confirmation.text_one': 'En touchant',
  'booking.request_to_book.confirmation.text_six':
    'les Conditions d’annulation et de remboursement.',
  'booking.request_to_book.confirmation.text_three': 'le Contrat de service Corvantia',
  'booking.request_to_book.confirmation.text_two': 'vous acceptez',
}
