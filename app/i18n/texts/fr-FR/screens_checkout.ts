export const screensCheckout = {
  'screens.checkout.button.confirm_and_pay': 'Confirmer et payer',
  'screens.checkout.button.pay_with': 'Payer avec',
  'screens.checkout.button.request_to_book': 'Demander à réserver',
  'screens.checkout.cancellation_policy.title': 'Conditions d’annulation',
  'screens.checkout.cancellation_policy_bottom_sheet.title': 'Conditions d’annulation',
  'screens.checkout.errors.booking_duplicated.button.go_inbox': 'Voir les messages',
  'screens.checkout.errors.booking_duplicated.button.got_it': 'Compris',
  'screens.checkout.errors.booking_duplicated.description':
    'Veuillez consulter votre messagerie Corvantia pour plus de détails.',
  'screens.checkout.errors.booking_duplicated.title': 'Votre réservation a déjà été envoyée.',
  'screens.checkout.errors.full_billing_address': 'Veuillez ajouter une adresse de facturation',
  'screens.checkout.hint.pay_today_new':
    'Payez {0} aujourd’hui (dont {1} de frais), puis {2} le {3}.',
  'screens.checkout.hint.pay_today_new_without_fee': 'Payez {0} aujourd’hui, puis {1} le {2}.',
  'screens.checkout.label.add_billing_province': 'Ajouter la province de facturation',
  'screens.checkout.label.choose_how_to_pay': 'Choisissez comment payer',
  'screens.checkout.label.pay_in_full_amount': 'Payer {0} maintenant',
  'screens.checkout.label.pay_part_now': 'Payer en deux fois',
  'screens.checkout.label.pay_part_now_line_item': 'Frais de paiement en deux fois',
  'screens.checkout.label.pay_with_klarna': 'Payer avec Klarna',
  'screens.checkout.label.pay_with_klarna.description':
    'Payez en plusieurs fois avec Klarna. Des intérêts peuvent s’appliquer',
  'screens.checkout.split_payment.hint.instant_booking':
    'Après le paiement, votre réservation sera immédiatement confirmée.',
  'screens.checkout.split_payment.hint.request_to_book':
    'Si vous demandez à réserver le lieu de {0}, le montant sera bloqué sur votre carte. Si {1} accepte, votre réservation sera confirmée et votre carte sera débitée.',
  'screens.checkout.split_payment.hint.request_to_book_for_credits':
    'Vous payez cette réservation avec vos crédits. Si {0} accepte, elle sera confirmée ; sinon, ils vous seront rendus.',
  'screens.checkout.split_payment.hint.request_to_book_with_klarna':
    'Vous payez cette réservation avec Klarna. Si {0} accepte, elle sera confirmée ; sinon, vous ne paierez rien.',
  'screens.checkout.t&c.text_four': 'les Conditions d’annulation et de remboursement.',
  'screens.checkout.t&c.text_one': 'Je comprends et j’accepte ',
  'screens.checkout.t&c.text_three': ', qui comprend ',
  'screens.checkout.t&c.text_two': 'le Contrat de service Corvantia',
  'screens.checkout.title.billing.country': 'Pays de facturation',
  'screens.checkout.title.billing_province': 'Province de facturation',
  'screens.checkout.title.corvantia_credits': 'Crédits Corvantia',
}
