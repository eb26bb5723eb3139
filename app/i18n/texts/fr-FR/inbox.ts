export const inbox = {
  'inbox.bookings_insurance.learn_more': 'En savoir plus',
  'inbox.bookings_insurance.never_accept':
    'N’effectuez et n’acceptez jamais de paiement en dehors de Corvantia.',
  'inbox.bookings_insurance.protect_payments': 'Protégez vos paiements',
  'inbox.inbox_cta.cancellation_details': 'Détails de l’annulation',
  'inbox.prepare_discount_fields.max_amount': ' (jusqu’à {0})',
  'inbox.prepare_discount_fields.percent_off': '{0} % de remise',
  'inbox.prepare_discount_fields.value_off': '{0} de remise',
}
