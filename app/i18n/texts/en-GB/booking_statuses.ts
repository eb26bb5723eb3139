export const bookingStatuses = {
  'booking_statuses.authorize_payment': 'Authorise payment',
  'booking_statuses.cancel': 'Cancel pending',
  'booking_statuses.custom_offer': 'Custom offer',
  'booking_statuses.fix_credit_card': 'Fix credit card',
  'booking_statuses.inquired': 'Enquiry',
  'booking_statuses.new_request': 'New request',
  'booking_statuses.outstanding_balance': 'Outstanding balance',
  'booking_statuses.payment_pending': 'Payment pending',
  'booking_statuses.review_needed': 'Review needed',
}
