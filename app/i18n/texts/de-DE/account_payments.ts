export const accountPayments = {
  'account_payments.add_card_form.labels.card_holder_name': 'Name des Karteninhabers',
  'account_payments.add_card_form.labels.cvc': 'CVV',
  'account_payments.add_card_form.labels.expiration': 'MM/JJ',
  'account_payments.add_card_form.labels.klarna_hint':
    'Für deine Klarna-Zahlung brauchen wir eine Kreditkarte für mögliche Zusatzkosten wie zusätzliche Stunden oder Schäden. Deine Karte wird nur belastet, wenn zusätzliche Kosten anfallen.',
  'account_payments.add_card_form.labels.number': 'Kartennummer',
  'account_payments.add_card_form.labels.zip_code': 'PLZ',
  'account_payments.add_card_form.sca.failure_message':
    'Deine Kreditkarte kann gerade nicht hinzugefügt werden.',
  'account_payments.add_card_form.sca.success_message': 'Deine Kreditkarte wurde hinzugefügt!',
}
