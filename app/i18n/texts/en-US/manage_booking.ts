export const manageBooking = {
  'manage_booking.decline_booking.decline_reason.decline_on_behalf':
    'Guest asked me to decline on their behalf',
  'manage_booking.decline_booking.decline_reason.incorrect_price':
    'The price of the request is incorrect',
  'manage_booking.decline_booking.decline_reason.minimum_hours':
    'The request does not meet our minimum number of hours',
  'manage_booking.decline_booking.decline_reason.not_a_fit':
    "This activity doesn't fit with out space",
  'manage_booking.decline_booking.decline_reason.outside_op_hours':
    'This request is outside our operating hours',
  'manage_booking.decline_booking.decline_reason.space_unavailable':
    'The space is not available at that time',
  'manage_booking.decline_booking.decline_reason.too_many_people':
    "The space can't hold that many people",
  'manage_booking.guest_status.invite_to_book.declined.subtitle':
    'You can ask {0} to send another offer or send another booking request. Your credit card has not been charged.',
  'manage_booking.guest_status.invite_to_book.declined.title': "You declined {0}'s offer",
  'manage_booking.guest_status.invite_to_book.expired.title': "{0}'s offer has expired",
  'manage_booking.guest_status.invite_to_book.request.title': '{0} invited you to book.',
  'manage_booking.guest_status.invite_to_book.withdrawn.subtitle':
    'You can ask {0} to send another offer or send another booking request. Your credit card has not been charged.',
  'manage_booking.guest_status.invite_to_book.withdrawn.title': '{0} withdrew their offer.',
  'manage_booking.guest_status.offer_requested_guest_content':
    'You have up to 7 days to review the offer before it expires. Until you accept, the offer will not be applied. If you would like changes made to the offer you can message the host below.',
  'manage_booking.guest_status.offer_submitted_mobile_heading': 'Offer Pending',
  'manage_booking.guest_status.offer_submitted_review_button': 'Review and book',
  'manage_booking.guest_status.offer_withdrawn': 'Offer Withdrawn',
  'manage_booking.guest_status.overdue.update_payment': 'Update payment method',
  'manage_booking.guest_status.overdue_content':
    'A payment of {0} for your booking is overdue. To avoid cancellation, please update your payment method and settle the balance as soon as possible.',
  'manage_booking.guest_status.overdue_heading': 'You have an outstanding balance',
  'manage_booking.guest_status.requested_content':
    'Your host has 2 business days to respond (but most respond much faster than that).',
  'manage_booking.guest_status.requested_heading': "You requested to book {0}'s space",
  'manage_booking.guest_status.update_requested_guest_content':
    '{0} has 2 business days to review the update. If they accept, the changes will take effect. If they decline or you withdraw it, you can request another update.',
  'manage_booking.guest_status.update_requested_guest_heading':
    'You requested to update this booking',
  'manage_booking.guest_status.view_update_request': 'View Update Request',
  'manage_booking.guest_status.withdrawn_content':
    "It looks like this didn't work out. You can adjust and resend your booking request, or look for other spaces. Your credit card has not been charged.",
  'manage_booking.guest_status.withdrawn_heading': 'You withdrew your booking request',
  'manage_booking.host_status.accepted_heading': 'Your booking is confirmed',
  'manage_booking.host_status.cancel_booking': 'Cancel Booking',
  'manage_booking.host_status.cancelled_guest_heading': '{0} cancelled this booking',
  'manage_booking.host_status.cancelled_host_content_1':
    'The Corvantia team will review this cancellation. Instant Book cancellations are penalty-free under certain circumstances.',
  'manage_booking.host_status.cancelled_host_content_3':
    'Cancellations are very difficult for guests and may result in penalties to your account.',
  'manage_booking.host_status.cancelled_host_heading': "You cancelled {0}'s booking",
  'manage_booking.host_status.contact_support': 'Contact Corvantia Support',
  'manage_booking.host_status.create_offer': 'Send Custom Offer',
  'manage_booking.host_status.declined_content':
    "It looks like this didn't work out. If you need to update the details of the request or adjust the rate, you can offer {0} a custom price.",
  'manage_booking.host_status.declined_heading': "You declined {0}'s booking request",
  'manage_booking.host_status.edit_offer': 'Edit Offer',
  'manage_booking.host_status.executed_completed_heading': 'Your booking with {0} is complete',
  'manage_booking.host_status.expired_content':
    "You did not respond in 2 business days, so the request expired. Letting requests expire may hurt your space's visibility. You can ask {0} to send another request or offer them a custom price.",
  'manage_booking.host_status.expired_heading': "{0}'s booking request has expired",
  'manage_booking.host_status.expires_in': 'Expires in {0} {1}',
  'manage_booking.host_status.hours': 'hrs',
  'manage_booking.host_status.inquired_heading': '{0} inquired about your space',
  'manage_booking.host_status.invite_to_book': 'Invite to book',
  'manage_booking.host_status.invite_to_book.declined.subtitle': 'Offer Declined',
  'manage_booking.host_status.invite_to_book.declined.title': '{0} declined your offer',
  'manage_booking.host_status.invite_to_book.expired.subtitle':
    '{0} did not respond in 7 business days, so the offer expired. You can offer {0} a new price or send a message to continue the conversation.',
  'manage_booking.host_status.invite_to_book.expired.title': 'Your offer has expired',
  'manage_booking.host_status.invite_to_book.request.subtitle':
    '{0} has up to 7 days to review the offer. If they accept, the booking will be confirmed. If they decline or you withdraw it, you can create a new offer.',
  'manage_booking.host_status.invite_to_book.request.title': 'You invited {0} to book',
  'manage_booking.host_status.invite_to_book.withdrawn.subtitle':
    "It looks like this didn't work out. You can send {0} a new offer or send a message to continue the conversation.",
  'manage_booking.host_status.invite_to_book.withdrawn.title': 'You withdrew your offer',
  'manage_booking.host_status.leave_review': 'Leave a Review',
  'manage_booking.host_status.minutes': 'mins',
  'manage_booking.host_status.offer_requested_host_content':
    '{0} has up to 7 days to review and accept this offer. If they accept, the booking will be confirmed. If they decline or you withdraw, you can create a new offer.',
  'manage_booking.host_status.requested.decline_booking_btn': 'Decline',
  'manage_booking.host_status.requested_heading': '{0} requested to book your space',
  'manage_booking.host_status.review_booking_request': 'Review Booking Request',
  'manage_booking.host_status.review_update_request': 'Review Update Request',
  'manage_booking.host_status.send_new_offer': 'Send new offer',
  'manage_booking.host_status.update_booking': 'Update Booking',
  'manage_booking.host_status.update_booking_additional_payment': 'Additional Payment',
  'manage_booking.host_status.update_booking_due_now': 'Due Now',
  'manage_booking.host_status.update_booking_new_total': 'New Total',
  'manage_booking.host_status.update_booking_potential_refund': 'Potential Refund',
  'manage_booking.host_status.update_requested_guest_content':
    'You have 2 business days to review the update before it expires. Until you accept, the updates will not be applied.',
  'manage_booking.host_status.update_requested_guest_heading':
    '{0} requested to update this booking',
  'manage_booking.host_status.update_requested_host_heading':
    'You requested to update this booking',
  'manage_booking.host_status.view_booking_details': 'View Booking Details',
  'manage_booking.host_status.view_receipt': 'View Receipt',
  'manage_booking.host_status.withdraw_booking': 'Withdraw Booking',
  'manage_booking.host_status.withdraw_update': 'Withdraw Update',
  'manage_booking.host_status.withdrawn_content':
    "It looks like this didn't work out. If {0} needs a special rate, you can offer them a custom price.",
  'manage_booking.host_status.withdrawn_heading': '{0} withdrew their booking request',
  'manage_booking.manage_payments.manage_link': 'Manage',
  'manage_booking.manage_payments.menu_link': 'View and Manage Payments',
  'manage_booking.manage_payments.page_title': 'Payments',
  'manage_booking.manage_payments.receipt_link': 'View Receipt',
  'manage_booking.update_booking.booking_details.date_time_title': 'Date & Time',
  'manage_booking.update_booking.error.withdraw_update': 'Failed to withdraw update',
  'manage_booking.update_payment.page_subtitle':
    'Edit your payment method for your scheduled payment of {0} on {1}.',
  'manage_booking.update_payment.page_title': 'Update Payment Method',
  'manage_booking.update_payment.save_button': 'Save Payment Method',
  'manage_booking.update_payment.saving_payment': 'Saving Your Payment Method',
}
