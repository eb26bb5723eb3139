export const manageBooking = {
  'manage_booking.booking_details.accept_booking': 'Accept booking',
  'manage_booking.booking_details.accept_offer': 'Accept offer',
  'manage_booking.booking_details.accept_update': 'Accept update',
  'manage_booking.booking_details.add_ons': 'Add-ons',
  'manage_booking.booking_details.add_ons_bottom_sheet.max': 'max',
  'manage_booking.booking_details.add_ons_bottom_sheet.taxes_fees': 'Taxes and fees',
  'manage_booking.booking_details.add_ons_bottom_sheet.title': 'Add-on details',
  'manage_booking.booking_details.add_ons_total': 'Add-ons total',
  'manage_booking.booking_details.attendees': 'Attendees',
  'manage_booking.booking_details.booking_id': 'Booking ID: {0}',
  'manage_booking.booking_details.checkbox_error': 'Please accept the host rules to continue.',
  'manage_booking.booking_details.checkbox_label': 'I have read and accept the host rules.',
  'manage_booking.booking_details.cleaning': 'Cleaning fee',
  'manage_booking.booking_details.current_total': 'Current total',
  'manage_booking.booking_details.decline': 'Decline',
  'manage_booking.booking_details.fees': 'Fees',
  'manage_booking.booking_details.first_payment': 'First payment',
  'manage_booking.booking_details.guest.summary_title': 'Payment summary',
  'manage_booking.booking_details.guest.title': 'Receipt',
  'manage_booking.booking_details.guest_paid.expiration': 'exp.',
  'manage_booking.booking_details.guest_paid.processed': 'Processed payments',
  'manage_booking.booking_details.guest_paid.scheduled': 'Amount scheduled',
  'manage_booking.booking_details.guest_paid.upcoming': 'Upcoming payments',
  'manage_booking.booking_details.host.summary_title': 'Payout summary',
  'manage_booking.booking_details.host_note': 'Note from your host',
  'manage_booking.booking_details.host_rules_subtitle':
    'Please review the rules of this space before you accept.',
  'manage_booking.booking_details.host_rules_title': 'Host rules',
  'manage_booking.booking_details.instead_of': 'Instead of {0}',
  'manage_booking.booking_details.last_updated': 'Last updated {0}',
  'manage_booking.booking_details.overtime': 'Overtime',
  'manage_booking.booking_details.payment_statuses.authorized': 'Authorized',
  'manage_booking.booking_details.payment_statuses.canceled': 'Cancelled',
  'manage_booking.booking_details.payment_statuses.captured': 'Paid',
  'manage_booking.booking_details.payment_statuses.failed': 'Failed',
  'manage_booking.booking_details.payment_statuses.held': 'Held',
  'manage_booking.booking_details.payment_statuses.released': 'Released',
  'manage_booking.booking_details.payment_statuses.releasing': 'Releasing',
  'manage_booking.booking_details.payment_statuses.scheduled': 'Scheduled',
  'manage_booking.booking_details.payout': 'Payout',
  'manage_booking.booking_details.payout_change': 'Payout change',
  'manage_booking.booking_details.receipt': 'Receipt #{0}',
  'manage_booking.booking_details.receipt_total': 'Total',
  'manage_booking.booking_details.second_payment': 'Second payment',
  'manage_booking.booking_details.service_fee': 'Service fee',
  'manage_booking.booking_details.service_fee_bottom_sheet.description':
    'This fee lets Corvantia promote your space and provide insurance and support for your bookings.',
  'manage_booking.booking_details.service_fee_bottom_sheet.title': 'Service fee',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_five': ' and the ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_four':
    'Community Guidelines',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_one':
    'By accepting this booking, I agree to ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_seven':
    ', and I acknowledge that Corvantia is not responsible for incidents caused by the guest or an attendee.',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_six':
    'Cancellation and Refund Policy',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_three':
    ', which includes the ',
  'manage_booking.booking_details.social_event_policy.checkbox.confirmation.text_two':
    'Corvantia’s Services Agreement',
  'manage_booking.booking_details.social_event_policy.confirmation.text_one':
    'Guest insurance is required under ',
  'manage_booking.booking_details.social_event_policy.confirmation.text_three':
    '. You may ask your guest for proof, and the booking will be cancelled without it.',
  'manage_booking.booking_details.social_event_policy.confirmation.text_two':
    'Corvantia’s Services Agreement',
  'manage_booking.booking_details.social_event_policy.is_appropriate':
    'Consider whether this guest and their activity are a good fit for your space.',
  'manage_booking.booking_details.social_event_policy.sensitive_items':
    'Remove or secure any sensitive items.',
  'manage_booking.booking_details.social_event_policy.subtitle':
    'Please go through this checklist before you accept the booking.',
  'manage_booking.booking_details.social_event_policy.supervise':
    'Have someone on-site to supervise the event.',
  'manage_booking.booking_details.social_event_policy.title':
    'You are responsible for the safety of your space and its bookings',
  'manage_booking.booking_details.subtotal': 'Subtotal',
  'manage_booking.booking_details.taxes': 'Taxes',
  'manage_booking.booking_details.total': 'Total',
  'manage_booking.booking_details.venue_booking_total': 'Venue booking total',
  'manage_booking.booking_info_card.booking_details': 'Booking details',
  'manage_booking.booking_info_card.booking_details.offer_submitted': 'Offer details',
  'manage_booking.booking_info_card.booking_details_pending': 'Updated booking details',
  'manage_booking.calendar_updated.button': 'View on calendar',
  'manage_booking.calendar_updated.caption': 'Unavailable date and time',
  'manage_booking.calendar_updated.close': 'Close',
  'manage_booking.calendar_updated.description':
    'We’ve updated your calendar to mark this time as unavailable.',
  'manage_booking.calendar_updated.more_days.many': '+ {0} more days',
  'manage_booking.calendar_updated.more_days.one': '+ {0} more day',
  'manage_booking.calendar_updated.title': 'Calendar updated',
  'manage_booking.cancellation_details.activity_card.space': 'Space',
  'manage_booking.cancellation_details.activity_card.title': 'Activity details',
  'manage_booking.cancellation_details.breakdown.credit_bonus': 'Credit bonus',
  'manage_booking.cancellation_details.breakdown.new_payout': 'New payout',
  'manage_booking.cancellation_details.breakdown.no_refund': 'no refund',
  'manage_booking.cancellation_details.breakdown.service_fee': 'Service fee',
  'manage_booking.cancellation_details.cancellation_reason.title': 'Reason for cancellation',
  'manage_booking.cancellation_details.summary_title.payout': 'Payout summary',
  'manage_booking.cancellation_details.summary_title.refund': 'Refund summary',
  'manage_booking.cancellation_details.title': 'Cancellation details',
  'manage_booking.contact_support.team': 'Support team',
  'manage_booking.custom_offer.booking.current_label': 'Current',
  'manage_booking.custom_offer.booking.gratuity': 'Staff gratuity',
  'manage_booking.custom_offer.booking.min_spend_amount': 'Minimum spend',
  'manage_booking.custom_offer.booking.new_label': 'New',
  'manage_booking.custom_offer.booking.space_rental_label': 'Space rental',
  'manage_booking.custom_offer.checkout.guest_payout': 'Guest will pay',
  'manage_booking.custom_offer.checkout.textarea.placeholder':
    'Tell your guest about this offer...',
  'manage_booking.custom_offer.checkout.textarea.title': 'Message to your guest',
  'manage_booking.custom_offer.checkout.title': 'Review your offer',
  'manage_booking.custom_offer.checkout.whats_next': 'What’s next?',
  'manage_booking.custom_offer.checkout.whats_next.invitation':
    'Your guest has 7 days to respond before this offer expires, or until the booking starts if that is sooner.',
  'manage_booking.custom_offer.checkout.whats_next.message':
    'Your guest has 7 days to respond before this offer expires, or until the booking starts if that is sooner. If it expires or is declined, the original booking details will stay in place.',
  'manage_booking.custom_offer.checkout.your_payout': 'Your payout',
  'manage_booking.decline_booking.decline_reason.decline_on_behalf':
    'Guest asked me to decline on their behalf',
  'manage_booking.decline_booking.decline_reason.incorrect_price':
    'The price of the request is incorrect',
  'manage_booking.decline_booking.decline_reason.minimum_hours':
    'The request does not meet our minimum number of hours',
  'manage_booking.decline_booking.decline_reason.not_a_fit':
    "This activity doesn't fit with our space",
  'manage_booking.decline_booking.decline_reason.outside_op_hours':
    'This request is outside our operating hours',
  'manage_booking.decline_booking.decline_reason.space_unavailable':
    'The space is not available at that time',
  'manage_booking.decline_booking.decline_reason.too_many_people':
    "The space can't hold that many people",
  'manage_booking.decline_booking.subtitle': 'Please tell us why you are declining this request.',
  'manage_booking.decline_booking.title': 'Decline booking',
  'manage_booking.decline_update_request.after_decline':
    'After you decline, your original booking with {0} will remain confirmed.',
  'manage_booking.decline_update_request.subtitle':
    'Please tell your guest why you are declining this update.',
  'manage_booking.decline_update_request.subtitle_variant':
    'Please tell your host why you are declining.',
  'manage_booking.decline_update_request.title': 'Decline update',
  'manage_booking.decline_update_request.title_variant': 'Decline offer',
  'manage_booking.gone': 'This booking no longer exists, or it belongs to another account.',
  'manage_booking.guest_status.accepted_accepted': 'Accepted',
  'manage_booking.guest_status.accepted_heading': 'Your booking is confirmed',
  'manage_booking.guest_status.cancelled_guest_content_1':
    'It looks like this didn’t work out. You can contact our support team about this booking, or look for other spaces.',
  'manage_booking.guest_status.cancelled_guest_heading': 'You cancelled your booking',
  'manage_booking.guest_status.cancelled_host_cancellations':
    'Host cancellations are rare. You have received a full refund, and our support team will help you find a new space.',
  'manage_booking.guest_status.cancelled_host_heading': '{0} cancelled your booking',
  'manage_booking.guest_status.declined_content':
    'It looks like this didn’t work out. You can message your host, adjust and resend your booking request, or look for other spaces. Your credit card has not been charged.',
  'manage_booking.guest_status.declined_heading': '{0} declined your booking request',
  'manage_booking.guest_status.executed_content':
    'Your feedback is valuable! Please review your experience in {0}’s space. If you have private feedback, you can send it to our support team.',
  'manage_booking.guest_status.executed_heading': 'Review your experience in {0}’s space',
  'manage_booking.guest_status.expired_content':
    'Sometimes hosts aren’t able to respond in time. You can adjust and resend your booking request, or look for other spaces. Your credit card has not been charged.',
  'manage_booking.guest_status.expired_heading': 'Your booking request has expired',
  'manage_booking.guest_status.inquired_inquiry': 'Inquiry',
  'manage_booking.guest_status.inquiry_content':
    'Let {0} know what you need. Your space is not confirmed yet, and other guests may book it first.',
  'manage_booking.guest_status.invite_to_book.declined.subtitle':
    'You can ask {0} to send another offer or send another booking request. Your credit card has not been charged.',
  'manage_booking.guest_status.invite_to_book.declined.title': "You declined {0}'s offer",
  'manage_booking.guest_status.invite_to_book.expired.subtitle':
    'You did not respond in time, so the offer expired. You can ask {0} to send another offer or send another booking request. Your credit card has not been charged.',
  'manage_booking.guest_status.invite_to_book.expired.title': "{0}'s offer has expired",
  'manage_booking.guest_status.invite_to_book.request.subtitle':
    'You have up to 7 days to review the offer before it expires. Until you accept, the offer will not be applied. If you would like changes made to the offer you can message the host below.',
  'manage_booking.guest_status.invite_to_book.request.title': '{0} invited you to book.',
  'manage_booking.guest_status.invite_to_book.withdrawn.subtitle':
    'You can ask {0} to send another offer or send another booking request. Your credit card has not been charged.',
  'manage_booking.guest_status.invite_to_book.withdrawn.title': '{0} withdrew their offer.',
  'manage_booking.guest_status.offer_declined': 'Offer Declined',
  'manage_booking.guest_status.offer_expired': 'Offer Expired',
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
    'Your host has 2 business days to respond, or until the booking starts if that is sooner (but most respond much faster than that).',
  'manage_booking.guest_status.requested_heading': "You requested to book {0}'s space",
  'manage_booking.guest_status.update_requested_guest_content':
    '{0} has 2 business days to review the update, or until the booking starts if that is sooner. If they accept, the changes will take effect. If they decline or you withdraw it, you can request another update.',
  'manage_booking.guest_status.update_requested_guest_heading':
    'You requested to update this booking',
  'manage_booking.guest_status.view_offer': 'View Offer',
  'manage_booking.guest_status.view_update_request': 'View Update Request',
  'manage_booking.guest_status.withdrawn_content':
    "It looks like this didn't work out. You can adjust and resend your booking request, or look for other spaces. Your credit card has not been charged.",
  'manage_booking.guest_status.withdrawn_heading': 'You withdrew your booking request',
  'manage_booking.guest_update.checkout.submit': 'Request to update',
  'manage_booking.has_changed': 'This booking has changed in the meantime: {0}',
  'manage_booking.host_status.accepted_heading': 'Your booking is confirmed',
  'manage_booking.host_status.cancel_booking': 'Cancel Booking',
  'manage_booking.host_status.cancelled_guest_heading': '{0} cancelled this booking',
  'manage_booking.host_status.cancelled_host_content_1':
    'The Corvantia team will review this cancellation. Instant Book cancellations are penalty-free under certain circumstances.',
  'manage_booking.host_status.cancelled_host_content_2': 'Learn More',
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
    "You did not respond in time, so the request expired. Letting requests expire may hurt your space's visibility. You can ask {0} to send another request or offer them a custom price.",
  'manage_booking.host_status.expired_heading': "{0}'s booking request has expired",
  'manage_booking.host_status.expires_in_hours.many': 'Expires in {0} hrs',
  'manage_booking.host_status.expires_in_hours.one': 'Expires in {0} hr',
  'manage_booking.host_status.expires_in_minutes.many': 'Expires in {0} mins',
  'manage_booking.host_status.expires_in_minutes.one': 'Expires in {0} min',
  'manage_booking.host_status.inquired_heading': '{0} inquired about your space',
  'manage_booking.host_status.invite_to_book': 'Invite to book',
  'manage_booking.host_status.invite_to_book.declined.subtitle': 'Offer Declined',
  'manage_booking.host_status.invite_to_book.declined.title': '{0} declined your offer',
  'manage_booking.host_status.invite_to_book.expired.subtitle':
    '{0} did not respond in time, so the offer expired. You can offer {0} a new price or send a message to continue the conversation.',
  'manage_booking.host_status.invite_to_book.expired.title': 'Your offer has expired',
  'manage_booking.host_status.invite_to_book.request.subtitle':
    '{0} has up to 7 days to review the offer. If they accept, the booking will be confirmed. If they decline or you withdraw it, you can create a new offer.',
  'manage_booking.host_status.invite_to_book.request.title': 'You invited {0} to book',
  'manage_booking.host_status.invite_to_book.withdrawn.subtitle':
    "It looks like this didn't work out. You can send {0} a new offer or send a message to continue the conversation.",
  'manage_booking.host_status.invite_to_book.withdrawn.title': 'You withdrew your offer',
  'manage_booking.host_status.leave_review': 'Leave a Review',
  'manage_booking.host_status.offer_requested_host_content':
    '{0} has up to 7 days to review and accept this offer. If they accept, the changes will take effect. If they decline or you withdraw, you can create a new offer.',
  'manage_booking.host_status.overdue_content':
    'A payment for this booking is overdue. We have asked {0} to update their payment method.',
  'manage_booking.host_status.overdue_heading': '{0} has an outstanding balance',
  'manage_booking.host_status.payment_refused':
    'The payment could not be completed, so nothing is confirmed yet. We have asked {0} to update their payment method.',
  'manage_booking.host_status.requested.decline_booking_btn': 'Decline',
  'manage_booking.host_status.requested_heading': '{0} requested to book your space',
  'manage_booking.host_status.review_booking_request': 'Review Booking Request',
  'manage_booking.host_status.review_custom_offer': 'Review custom offer',
  'manage_booking.host_status.review_update_request': 'Review Update Request',
  'manage_booking.host_status.send_new_offer': 'Send new offer',
  'manage_booking.host_status.update_booking': 'Update Booking',
  'manage_booking.host_status.update_booking_additional_payment': 'Additional Payment',
  'manage_booking.host_status.update_booking_amount_paid': 'Amount paid',
  'manage_booking.host_status.update_booking_due_now': 'Due Now',
  'manage_booking.host_status.update_booking_new_total': 'New Total',
  'manage_booking.host_status.update_booking_potential_refund': 'Potential Refund',
  'manage_booking.host_status.update_requested_guest_content':
    'You have 2 business days to review the update before it expires, or until the booking starts if that is sooner. Until you accept, the updates will not be applied.',
  'manage_booking.host_status.update_requested_guest_heading':
    '{0} requested to update this booking',
  'manage_booking.host_status.update_requested_host_heading':
    'You requested to update this booking',
  'manage_booking.host_status.view_booking_details': 'View Booking Details',
  'manage_booking.host_status.view_receipt': 'View Receipt',
  'manage_booking.host_status.withdraw_booking': 'Withdraw Booking',
  'manage_booking.host_status.withdraw_offer': 'Withdraw Offer',
  'manage_booking.host_status.withdraw_update': 'Withdraw Update',
  'manage_booking.host_status.withdrawn_content':
    "It looks like this didn't work out. If {0} needs a special rate, you can offer them a custom price.",
  'manage_booking.host_status.withdrawn_heading': '{0} withdrew their booking request',
  'manage_booking.manage_payments.manage_link': 'Manage',
  'manage_booking.manage_payments.menu_link': 'View and Manage Payments',
  'manage_booking.manage_payments.page_title': 'Payments',
  'manage_booking.manage_payments.receipt_link': 'View Receipt',
  'manage_booking.update_accepted': 'The update has been accepted and applies now.',
  'manage_booking.update_dropped':
    'The update no longer stands. The original booking remains confirmed.',
  'manage_booking.update_booking.attendees.empty_error_message':
    'Please enter the number of attendees.',
  'manage_booking.update_booking.attendees.max_error_message.many':
    'This space allows up to {0} attendees.',
  'manage_booking.update_booking.attendees.max_error_message.one':
    'This space allows up to {0} attendee.',
  'manage_booking.update_booking.booking_details.date_time_title': 'Date & Time',
  'manage_booking.update_booking.booking_details.subtitle':
    'Your host will review any changes before they take effect.',
  'manage_booking.update_booking.booking_details.title': 'Update your booking',
  'manage_booking.update_booking.error.withdraw_offer': 'Failed to withdraw offer',
  'manage_booking.update_booking.error.withdraw_update': 'Failed to withdraw update',
  'manage_booking.update_booking.price_card.new_price': 'New price',
  'manage_booking.update_booking.price_card.original_price': 'Original price',
  'manage_booking.update_booking.price_card.price_difference': 'Price difference',
  'manage_booking.update_payment.page_subtitle':
    'Edit your payment method for your scheduled payment of {0} on {1}.',
  'manage_booking.update_payment.page_title': 'Update Payment Method',
  'manage_booking.update_payment.save_button': 'Save Payment Method',
  'manage_booking.update_payment.saving_payment': 'Saving Your Payment Method',
}
