/**
 * Holds the en-US checkout text, from buttons and errors to payment hints. Slots are numbered per
 * string, so the same number can mean different things: with a fee, $60, $5, $50 and Friday give
 * 'Pay $60 today (includes $5 fee), then $50 on Friday.', while the version without a fee has the
 * later amount in {1} and the day in {2}. The t&c pieces are stored alphabetically but read one,
 * two, three, four; the trailing spaces in one and three keep the joined words apart. Klarna's
 * label key is also the prefix of its description key, which works only because the map is flat.
 */
export const screensCheckout = {
  'screens.checkout.button.confirm_and_pay': 'Confirm and pay',
  'screens.checkout.button.pay_with': 'Pay with',
  'screens.checkout.button.request_to_book': 'Request to book',
  'screens.checkout.cancellation_policy.title': 'Cancellation policy',
  'screens.checkout.cancellation_policy_bottom_sheet.title': 'Cancellation Policy',
  'screens.checkout.errors.booking_duplicated.button.go_inbox': 'Go to inbox',
  'screens.checkout.errors.booking_duplicated.button.got_it': 'Got it',
  'screens.checkout.errors.booking_duplicated.description':
    'Please check your Corvantia inbox for details.',
  'screens.checkout.errors.booking_duplicated.title': 'Your booking has already been submitted.',
  'screens.checkout.errors.full_billing_address': 'Please add billing address',
  'screens.checkout.hint.pay_today_new': 'Pay {0} today (includes {1} fee), then {2} on {3}.',
  'screens.checkout.hint.pay_today_new_without_fee': 'Pay {0} today, then {1} on {2}.',
  'screens.checkout.label.add_billing_province': 'Add billing province',
  'screens.checkout.label.choose_how_to_pay': 'Choose how to pay',
  'screens.checkout.label.pay_in_full_amount': 'Pay {0} now',
  'screens.checkout.label.pay_part_now': 'Pay part now, part later',
  'screens.checkout.label.pay_part_now_line_item': 'Part now, part later fee',
  'screens.checkout.label.pay_with_klarna': 'Pay with Klarna',
  'screens.checkout.label.pay_with_klarna.description':
    'Pay over time with Klarna. Interest may apply',
  'screens.checkout.split_payment.hint.instant_booking':
    'After payment, your booking will be instantly confirmed.',
  'screens.checkout.split_payment.hint.request_to_book':
    'By requesting to book {0}’s space, a hold will be placed on your card. If {1} accepts, your booking will be confirmed and your card will be charged.',
  'screens.checkout.split_payment.hint.request_to_book_for_credits':
    'Your credits pay for this booking. If {0} accepts, it will be confirmed; otherwise you get them back.',
  'screens.checkout.split_payment.hint.request_to_book_with_klarna':
    'You pay for this booking with Klarna. If {0} accepts, it will be confirmed; otherwise you won’t be charged.',
  'screens.checkout.t&c.text_four': 'Cancellation & Refund Policy.',
  'screens.checkout.t&c.text_one': 'I understand and accept ',
  'screens.checkout.t&c.text_three': ', which includes the ',
  'screens.checkout.t&c.text_two': 'Corvantia’s Service Agreement',
  'screens.checkout.title.billing.country': 'Billing country',
  'screens.checkout.title.billing_province': 'Billing province',
  'screens.checkout.title.corvantia_credits': 'Corvantia credits',
}
