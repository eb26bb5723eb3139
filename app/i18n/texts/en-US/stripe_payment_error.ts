export const stripePaymentError = {
  'stripe_payment_error.account_closed':
    'The bank account has been closed. Use a different payment method.',
  'stripe_payment_error.account_country_invalid_address':
    'The address doesn’t match the country of the account. Check the address and try again.',
  'stripe_payment_error.account_invalid':
    'This account is invalid. Please contact our support team.',
  'stripe_payment_error.account_number_invalid':
    'The bank account number is invalid. Check the number and try again.',
  'stripe_payment_error.amount_too_large':
    'The amount is too large for this payment method. Use a different payment method.',
  'stripe_payment_error.amount_too_small':
    'The amount is too small for this payment method. Use a different payment method.',
  'stripe_payment_error.api_key_expired':
    'We are unable to process payments at this time. Please try again later.',
  'stripe_payment_error.authentication_required':
    'This payment needs your confirmation. Try again and confirm the payment when asked to.',
  'stripe_payment_error.balance_insufficient':
    'There are insufficient funds to complete the payment. Use an alternative payment method.',
  'stripe_payment_error.bank_account_declined':
    'The bank account was declined. Use a different payment method.',
  'stripe_payment_error.bank_account_exists': 'This bank account has already been added.',
  'stripe_payment_error.bank_account_restricted':
    'This bank account can’t be used for payments. Use a different payment method.',
  'stripe_payment_error.bank_account_unusable':
    'This bank account can’t be used. Use a different bank account.',
  'stripe_payment_error.bank_account_unverified':
    'This bank account has not been verified yet. Verify it or use a different payment method.',
  'stripe_payment_error.bank_account_verification_failed':
    'This bank account could not be verified. Check the details and try again.',
  'stripe_payment_error.billing_invalid_mandate':
    'The authorization for this payment method is no longer valid. Add it again or use a different one.',
  'stripe_payment_error.card_decline_rate_limit_exceeded':
    'This card has been declined too many times. Try again in 24 hours or use a different card.',
  'stripe_payment_error.card_declined':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_approve_with_id':
    'The payment could not be authorized. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_authentication_required':
    'This payment needs your confirmation. Try again and confirm the payment when asked to.',
  'stripe_payment_error.card_declined_call_issuer':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_card_not_supported':
    'The card does not support this type of purchase. Use a different card.',
  'stripe_payment_error.card_declined_card_velocity_exceeded':
    'You have exceeded the balance or credit limit available on your card. Contact your card issuer for more information.',
  'stripe_payment_error.card_declined_currency_not_supported':
    'The card does not support this currency. Use a different card.',
  'stripe_payment_error.card_declined_do_not_honor':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_do_not_try_again':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_duplicate_transaction':
    'A payment with the same amount was submitted very recently. Check your recent payments before you try again.',
  'stripe_payment_error.card_declined_expired_card':
    'The card has expired. Check the expiration date or use a different card.',
  'stripe_payment_error.card_declined_fraudulent':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_generic_decline':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_incorrect_cvc':
    'The card’s security code is incorrect. Check the card’s security code or use a different card.',
  'stripe_payment_error.card_declined_incorrect_number':
    'The card number is incorrect. Check the card’s number or use a different card.',
  'stripe_payment_error.card_declined_incorrect_pin':
    'The PIN is incorrect. Try again or use a different card.',
  'stripe_payment_error.card_declined_incorrect_zip':
    'The card’s postal code is incorrect. Check the postal code or use a different card.',
  'stripe_payment_error.card_declined_insufficient_funds':
    'The card has insufficient funds to complete the purchase. Use an alternative payment method.',
  'stripe_payment_error.card_declined_invalid_account':
    'The card, or the account it belongs to, is invalid. Contact your card issuer or use a different card.',
  'stripe_payment_error.card_declined_invalid_amount':
    'The payment amount is invalid or exceeds the amount allowed. Contact your card issuer for more information.',
  'stripe_payment_error.card_declined_invalid_cvc':
    'The card’s security code is incorrect. Check the card’s security code or use a different card.',
  'stripe_payment_error.card_declined_invalid_expiry_month':
    'The card’s expiration month is invalid. Check the expiration date or use a different card.',
  'stripe_payment_error.card_declined_invalid_expiry_year':
    'The card’s expiration year is invalid. Check the expiration date or use a different card.',
  'stripe_payment_error.card_declined_invalid_number':
    'The card number is incorrect. Check the card’s number or use a different card.',
  'stripe_payment_error.card_declined_invalid_pin':
    'The PIN is incorrect. Try again or use a different card.',
  'stripe_payment_error.card_declined_issuer_not_available':
    'The card issuer could not be reached. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_lost_card':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_merchant_blacklist':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_new_account_information_available':
    'The card, or the account it belongs to, is invalid. Contact your card issuer for more information.',
  'stripe_payment_error.card_declined_no_action_taken':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_not_permitted':
    'The payment is not permitted. Contact your card issuer for more information.',
  'stripe_payment_error.card_declined_offline_pin_required':
    'The card requires a PIN. Use a different card.',
  'stripe_payment_error.card_declined_online_or_offline_pin_required':
    'The card requires a PIN. Use a different card.',
  'stripe_payment_error.card_declined_pickup_card':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_pin_try_exceeded':
    'The PIN was entered incorrectly too many times. Use a different card.',
  'stripe_payment_error.card_declined_processing_error':
    'An error occurred while processing the card. Check the card details are correct or use a different card.',
  'stripe_payment_error.card_declined_reenter_transaction':
    'The payment could not be processed by your card issuer. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_restricted_card':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_revocation_of_all_authorizations':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_revocation_of_authorization':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_security_violation':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_service_not_allowed':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_stolen_card':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_stop_payment_order':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_testmode_decline':
    'A test card was used. Use a genuine card to make a payment.',
  'stripe_payment_error.card_declined_transaction_not_allowed':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_try_again_later':
    'The card was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.card_declined_withdrawal_count_limit_exceeded':
    'You have exceeded the balance or credit limit available on your card. Use an alternative payment method.',
  'stripe_payment_error.card_velocity_exceeded':
    'You have exceeded the balance or credit limit available on your card. Contact your card issuer for more information.',
  'stripe_payment_error.charge_already_captured': 'This payment has already been completed.',
  'stripe_payment_error.charge_already_refunded': 'This payment has already been refunded.',
  'stripe_payment_error.charge_disputed':
    'This payment has been disputed. Please contact our support team.',
  'stripe_payment_error.charge_exceeds_source_limit':
    'This payment exceeds the limit of your payment method. Use a different payment method.',
  'stripe_payment_error.charge_expired_for_capture':
    'The hold on your card has expired. Please submit your payment again.',
  'stripe_payment_error.charge_invalid_parameter':
    'The payment could not be processed. Check your payment details and try again.',
  'stripe_payment_error.country_unsupported':
    'This country is not supported. Use a payment method from a different country.',
  'stripe_payment_error.coupon_expired': 'This coupon has expired.',
  'stripe_payment_error.customer_max_payment_methods':
    'You have reached the maximum number of payment methods. Remove one before you add another.',
  'stripe_payment_error.customer_max_subscriptions':
    'You have reached the maximum number of payments at this time.',
  'stripe_payment_error.customer_tax_location_invalid':
    'We couldn’t recognize your billing address. Check the address and try again.',
  'stripe_payment_error.debit_not_authorized':
    'Your bank did not authorize this payment. Use a different payment method.',
  'stripe_payment_error.email_invalid':
    'The email address is invalid. Check the address and try again.',
  'stripe_payment_error.expired_card':
    'The card has expired. Check the expiration date or use a different card.',
  'stripe_payment_error.incorrect_address':
    'The card’s address is incorrect. Check the billing address or use a different card.',
  'stripe_payment_error.incorrect_cvc':
    'The card’s security code is incorrect. Check the card’s security code or use a different card.',
  'stripe_payment_error.incorrect_number':
    'The card number is incorrect. Check the card’s number or use a different card.',
  'stripe_payment_error.incorrect_zip':
    'The card’s postal code is incorrect. Check the postal code or use a different card.',
  'stripe_payment_error.insufficient_funds':
    'The card has insufficient funds to complete the purchase. Use an alternative payment method.',
  'stripe_payment_error.intent_invalid_state':
    'This payment can no longer be changed. Please start a new payment.',
  'stripe_payment_error.intent_verification_method_missing':
    'This payment method could not be verified. Use a different payment method.',
  'stripe_payment_error.invalid_card_type':
    'This type of card is not supported. Use a different card.',
  'stripe_payment_error.invalid_characters':
    'Some of the payment details contain characters that are not allowed. Check them and try again.',
  'stripe_payment_error.invalid_charge_amount':
    'The payment amount is invalid. Please contact our support team.',
  'stripe_payment_error.invalid_cvc':
    'The card’s security code is invalid. Check the card’s security code or use a different card.',
  'stripe_payment_error.invalid_expiry_month':
    'The card’s expiration month is invalid. Check the expiration date or use a different card.',
  'stripe_payment_error.invalid_expiry_year':
    'The card’s expiration year is invalid. Check the expiration date or use a different card.',
  'stripe_payment_error.invalid_number':
    'The card number is invalid. Check the card’s number or use a different card.',
  'stripe_payment_error.invalid_source_usage':
    'This payment method can’t be used for this payment. Use a different payment method.',
  'stripe_payment_error.livemode_mismatch':
    'We are unable to process payments at this time. Please try again later.',
  'stripe_payment_error.lock_timeout':
    'Your payment is already being processed. Please wait a moment before you try again.',
  'stripe_payment_error.not_allowed_on_standard_account':
    'This payment is not allowed. Please contact our support team.',
  'stripe_payment_error.parameter_invalid_empty':
    'Some payment details are missing. Check them and try again.',
  'stripe_payment_error.parameter_missing':
    'Some payment details are missing. Check them and try again.',
  'stripe_payment_error.payment_declined':
    'The payment was declined for an unknown reason. Try again or contact your card issuer for more information.',
  'stripe_payment_error.payment_intent_action_required':
    'This payment needs your confirmation. Try again and confirm the payment when asked to.',
  'stripe_payment_error.payment_intent_authentication_failure':
    'We were unable to confirm your payment. Try again or use a different payment method.',
  'stripe_payment_error.payment_intent_incompatible_payment_method':
    'This payment method can’t be used for this payment. Use a different payment method.',
  'stripe_payment_error.payment_intent_payment_attempt_expired':
    'Your payment was not confirmed in time. Please try again.',
  'stripe_payment_error.payment_intent_payment_attempt_failed':
    'Your payment could not be completed. Try again or use a different payment method.',
  'stripe_payment_error.payment_intent_unexpected_state':
    'This payment can no longer be changed. Please start a new payment.',
  'stripe_payment_error.payment_method_bank_account_blocked':
    'This bank account can’t be used for payments. Use a different payment method.',
  'stripe_payment_error.payment_method_currency_mismatch':
    'This payment method does not support the currency of this payment. Use a different payment method.',
  'stripe_payment_error.payment_method_customer_decline':
    'The payment was cancelled. Try again or use a different payment method.',
  'stripe_payment_error.payment_method_invalid_parameter':
    'Some details of your payment method are invalid. Check them and try again.',
  'stripe_payment_error.payment_method_not_available':
    'This payment method is not available right now. Try again later or use a different payment method.',
  'stripe_payment_error.payment_method_provider_decline':
    'The payment was declined by the provider. Use a different payment method.',
  'stripe_payment_error.payment_method_provider_timeout':
    'The payment provider did not respond in time. Please try again.',
  'stripe_payment_error.payment_method_unactivated':
    'This payment method has not been activated. Use a different payment method.',
  'stripe_payment_error.payment_method_unexpected_state':
    'This payment method can’t be used right now. Use a different payment method.',
  'stripe_payment_error.postal_code_invalid':
    'The postal code is invalid. Check the postal code and try again.',
  'stripe_payment_error.processing_error':
    'An error occurred while processing the card. Check the card details are correct or use a different card.',
  'stripe_payment_error.rate_limit':
    'Too many requests were sent. Please wait a moment before you try again.',
  'stripe_payment_error.resource_missing':
    'We couldn’t find this payment. Please start a new payment.',
  'stripe_payment_error.routing_number_invalid':
    'The bank routing number is invalid. Check the number and try again.',
  'stripe_payment_error.setup_attempt_failed':
    'Your payment method could not be saved. Try again or use a different payment method.',
  'stripe_payment_error.setup_intent_authentication_failure':
    'We were unable to confirm your payment method. Try again or use a different one.',
  'stripe_payment_error.setup_intent_setup_attempt_expired':
    'Your payment method was not confirmed in time. Please try again.',
  'stripe_payment_error.token_already_used':
    'These card details have already been submitted. Enter them again to retry.',
  'stripe_payment_error.token_card_network_invalid':
    'This card network is not supported. Use a different card.',
  'stripe_payment_error.token_in_use':
    'Your payment is already being processed. Please wait a moment before you try again.',
}
