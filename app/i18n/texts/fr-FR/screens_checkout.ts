export const screensCheckout = {
  'screens.checkout.cancellation_policy.title': 'Conditions d’annulation',
  'screens.checkout.errors.booking_duplicated.button.got_it': 'Compris',
  'screens.checkout.label.pay_part_now_line_item': 'Frais de paiement en deux fois',
  'screens.checkout.t&c.text_three': ', qui comprend ',
  'screens.checkout.t&c.text_two': 'le Contrat de service Corvantia',
}
