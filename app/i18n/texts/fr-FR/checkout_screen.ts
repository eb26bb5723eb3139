export const checkoutScreen = {
  'checkout_screen.alcohol_consumed.label': 'Consommation d’alcool',
  'checkout_screen.billing.checkout': 'Ajouter un moyen de paiement',
  'checkout_screen.billing.select_province_message':
    'Veuillez sélectionner votre province ou territoire pour continuer.',
  'checkout_screen.corvantia_credits.applied': 'Vous avez utilisé',
  'checkout_screen.corvantia_credits.apply': 'Utiliser',
  'checkout_screen.corvantia_credits.disabled':
    'Vous pouvez utiliser les Crédits Corvantia si vous payez la totalité maintenant.',
  'checkout_screen.corvantia_credits.to_booking': 'pour cette réservation',
  'checkout_screen.cv_credits.apply_credits': 'Utiliser les crédits',
  'checkout_screen.cv_credits.remove': 'Retirer',
  'checkout_screen.error.booking':
    'Nous n’avons pas pu autoriser votre carte et votre réservation n’a pas été envoyée. Veuillez vérifier votre moyen de paiement et réessayer.',
  'checkout_screen.error.fraud_no_auth':
    'Nous n’avons pas pu autoriser votre paiement. Veuillez contacter notre assistance pour finaliser votre réservation.',
  'checkout_screen.errors.amount_changed':
    'Le montant a changé entre-temps et rien n’a été envoyé. Veuillez le vérifier et réessayer.',
  'checkout_screen.errors.booking_changed':
    'La réservation a changé entre-temps et rien n’a été envoyé. Veuillez la vérifier et réessayer.',
  'checkout_screen.errors.failed_to_book_request':
    'Votre demande de réservation n’a pas pu être envoyée. Veuillez réessayer.',
  'checkout_screen.errors.unable_to_process_request':
    'Nous ne pouvons pas traiter votre demande pour le moment. Veuillez réessayer plus tard.',
}
