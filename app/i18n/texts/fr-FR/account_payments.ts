export const accountPayments = {
  'account_payments.add_card_form.labels.card_holder_name': 'Titulaire de la carte',
  'account_payments.add_card_form.labels.cvc': 'CVV',
  'account_payments.add_card_form.labels.expiration': 'MM/AA',
  'account_payments.add_card_form.labels.klarna_hint':
    'Pour finaliser votre paiement Klarna, nous avons besoin d’une carte bancaire pour les éventuels suppléments, comme un dépassement d’horaire ou des dommages. Elle ne sera débitée que si des frais supplémentaires s’appliquent.',
  'account_payments.add_card_form.labels.number': 'Numéro de carte',
  'account_payments.add_card_form.labels.zip_code': 'CP',
  'account_payments.add_card_form.sca.failure_message':
    'Impossible d’ajouter votre carte bancaire pour le moment.',
  'account_payments.add_card_form.sca.success_message': 'Votre carte bancaire a bien été ajoutée !',
}
