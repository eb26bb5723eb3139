export const stripePaymentError = {
  'stripe_payment_error.account_closed':
    'La cuenta bancaria se ha cerrado. Usa otro método de pago.',
  'stripe_payment_error.account_country_invalid_address':
    'La dirección no coincide con el país de la cuenta. Comprueba la dirección e inténtalo de nuevo.',
  'stripe_payment_error.account_invalid':
    'Esta cuenta no es válida. Contacta con nuestro equipo de soporte.',
  'stripe_payment_error.account_number_invalid':
    'El número de cuenta bancaria no es válido. Compruébalo e inténtalo de nuevo.',
  'stripe_payment_error.amount_too_large':
    'El importe es demasiado alto para este método de pago. Usa otro método de pago.',
  'stripe_payment_error.amount_too_small':
    'El importe es demasiado bajo para este método de pago. Usa otro método de pago.',
  'stripe_payment_error.api_key_expired':
    'No podemos tramitar pagos en este momento. Inténtalo más tarde.',
  'stripe_payment_error.authentication_required':
    'Este pago necesita tu confirmación. Inténtalo de nuevo y confírmalo cuando se te pida.',
  'stripe_payment_error.balance_insufficient':
    'No hay fondos suficientes para completar el pago. Usa otro método de pago.',
  'stripe_payment_error.bank_account_declined':
    'La cuenta bancaria se ha rechazado. Usa otro método de pago.',
  'stripe_payment_error.bank_account_exists': 'Esta cuenta bancaria ya se ha añadido.',
  'stripe_payment_error.bank_account_restricted':
    'Esta cuenta bancaria no se puede usar para pagos. Usa otro método de pago.',
  'stripe_payment_error.bank_account_unusable':
    'Esta cuenta bancaria no se puede usar. Usa otra cuenta bancaria.',
  'stripe_payment_error.bank_account_unverified':
    'Esta cuenta bancaria aún no se ha verificado. Verifícala o usa otro método de pago.',
  'stripe_payment_error.bank_account_verification_failed':
    'No se ha podido verificar esta cuenta bancaria. Comprueba los datos e inténtalo de nuevo.',
  'stripe_payment_error.billing_invalid_mandate':
    'La autorización de este método de pago ya no es válida. Añádelo de nuevo o usa otro.',
  'stripe_payment_error.card_decline_rate_limit_exceeded':
    'Esta tarjeta se ha rechazado demasiadas veces. Inténtalo de nuevo dentro de 24 horas o usa otra tarjeta.',
  'stripe_payment_error.card_declined':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_approve_with_id':
    'No se ha podido autorizar el pago. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_authentication_required':
    'Este pago necesita tu confirmación. Inténtalo de nuevo y confírmalo cuando se te pida.',
  'stripe_payment_error.card_declined_call_issuer':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_card_not_supported':
    'La tarjeta no admite este tipo de compra. Usa otra tarjeta.',
  'stripe_payment_error.card_declined_card_velocity_exceeded':
    'Has superado el saldo o el límite de crédito de tu tarjeta. Contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_currency_not_supported':
    'La tarjeta no admite esta moneda. Usa otra tarjeta.',
  'stripe_payment_error.card_declined_do_not_honor':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_do_not_try_again':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_duplicate_transaction':
    'Hace muy poco se ha enviado un pago por el mismo importe. Comprueba tus pagos recientes antes de intentarlo de nuevo.',
  'stripe_payment_error.card_declined_expired_card':
    'La tarjeta ha caducado. Comprueba la fecha de caducidad o usa otra tarjeta.',
  'stripe_payment_error.card_declined_fraudulent':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_generic_decline':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_incorrect_cvc':
    'El código de seguridad de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_incorrect_number':
    'El número de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_incorrect_pin':
    'El PIN no es correcto. Inténtalo de nuevo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_incorrect_zip':
    'El código postal de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_insufficient_funds':
    'La tarjeta no tiene fondos suficientes para completar la compra. Usa otro método de pago.',
  'stripe_payment_error.card_declined_invalid_account':
    'La tarjeta, o la cuenta a la que pertenece, no es válida. Contacta con el emisor de tu tarjeta o usa otra tarjeta.',
  'stripe_payment_error.card_declined_invalid_amount':
    'El importe del pago no es válido o supera el permitido. Contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_invalid_cvc':
    'El código de seguridad de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_invalid_expiry_month':
    'El mes de caducidad de la tarjeta no es válido. Comprueba la fecha de caducidad o usa otra tarjeta.',
  'stripe_payment_error.card_declined_invalid_expiry_year':
    'El año de caducidad de la tarjeta no es válido. Comprueba la fecha de caducidad o usa otra tarjeta.',
  'stripe_payment_error.card_declined_invalid_number':
    'El número de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_invalid_pin':
    'El PIN no es correcto. Inténtalo de nuevo o usa otra tarjeta.',
  'stripe_payment_error.card_declined_issuer_not_available':
    'No se ha podido contactar con el emisor de la tarjeta. Inténtalo de nuevo o contacta con él para obtener más información.',
  'stripe_payment_error.card_declined_lost_card':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_merchant_blacklist':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_new_account_information_available':
    'La tarjeta, o la cuenta a la que pertenece, no es válida. Contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_no_action_taken':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_not_permitted':
    'El pago no está permitido. Contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_offline_pin_required':
    'La tarjeta requiere un PIN. Usa otra tarjeta.',
  'stripe_payment_error.card_declined_online_or_offline_pin_required':
    'La tarjeta requiere un PIN. Usa otra tarjeta.',
  'stripe_payment_error.card_declined_pickup_card':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_pin_try_exceeded':
    'El PIN se ha introducido mal demasiadas veces. Usa otra tarjeta.',
  'stripe_payment_error.card_declined_processing_error':
    'Se ha producido un error al procesar la tarjeta. Comprueba que los datos son correctos o usa otra tarjeta.',
  'stripe_payment_error.card_declined_reenter_transaction':
    'El emisor de tu tarjeta no ha podido procesar el pago. Inténtalo de nuevo o contacta con él para obtener más información.',
  'stripe_payment_error.card_declined_restricted_card':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_revocation_of_all_authorizations':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_revocation_of_authorization':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_security_violation':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_service_not_allowed':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_stolen_card':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_stop_payment_order':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_testmode_decline':
    'Se ha usado una tarjeta de prueba. Usa una tarjeta real para pagar.',
  'stripe_payment_error.card_declined_transaction_not_allowed':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_try_again_later':
    'La tarjeta se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.card_declined_withdrawal_count_limit_exceeded':
    'Has superado el saldo o el límite de crédito de tu tarjeta. Usa otro método de pago.',
  'stripe_payment_error.card_velocity_exceeded':
    'Has superado el saldo o el límite de crédito de tu tarjeta. Contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.charge_already_captured': 'Este pago ya se ha completado.',
  'stripe_payment_error.charge_already_refunded': 'Este pago ya se ha reembolsado.',
  'stripe_payment_error.charge_disputed':
    'Este pago está en disputa. Contacta con nuestro equipo de soporte.',
  'stripe_payment_error.charge_exceeds_source_limit':
    'Este pago supera el límite de tu método de pago. Usa otro método de pago.',
  'stripe_payment_error.charge_expired_for_capture':
    'La retención en tu tarjeta ha caducado. Envía el pago de nuevo.',
  'stripe_payment_error.charge_invalid_parameter':
    'No se ha podido procesar el pago. Comprueba los datos de pago e inténtalo de nuevo.',
  'stripe_payment_error.country_unsupported':
    'Este país no se admite. Usa un método de pago de otro país.',
  'stripe_payment_error.coupon_expired': 'Este cupón ha caducado.',
  'stripe_payment_error.customer_max_payment_methods':
    'Has llegado al número máximo de métodos de pago. Quita uno antes de añadir otro.',
  'stripe_payment_error.customer_max_subscriptions':
    'Has llegado al número máximo de pagos en este momento.',
  'stripe_payment_error.customer_tax_location_invalid':
    'No hemos podido reconocer tu dirección de facturación. Compruébala e inténtalo de nuevo.',
  'stripe_payment_error.debit_not_authorized':
    'Tu banco no ha autorizado este pago. Usa otro método de pago.',
  'stripe_payment_error.email_invalid':
    'El correo electrónico no es válido. Compruébalo e inténtalo de nuevo.',
  'stripe_payment_error.expired_card':
    'La tarjeta ha caducado. Comprueba la fecha de caducidad o usa otra tarjeta.',
  'stripe_payment_error.incorrect_address':
    'La dirección de la tarjeta no es correcta. Comprueba la dirección de facturación o usa otra tarjeta.',
  'stripe_payment_error.incorrect_cvc':
    'El código de seguridad de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.incorrect_number':
    'El número de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.incorrect_zip':
    'El código postal de la tarjeta no es correcto. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.insufficient_funds':
    'La tarjeta no tiene fondos suficientes para completar la compra. Usa otro método de pago.',
  'stripe_payment_error.intent_invalid_state':
    'Este pago ya no se puede cambiar. Empieza un pago nuevo.',
  'stripe_payment_error.intent_verification_method_missing':
    'No se ha podido verificar este método de pago. Usa otro método de pago.',
  'stripe_payment_error.invalid_card_type': 'Este tipo de tarjeta no se admite. Usa otra tarjeta.',
  'stripe_payment_error.invalid_characters':
    'Algunos datos de pago contienen caracteres no permitidos. Compruébalos e inténtalo de nuevo.',
  'stripe_payment_error.invalid_charge_amount':
    'El importe del pago no es válido. Contacta con nuestro equipo de soporte.',
  'stripe_payment_error.invalid_cvc':
    'El código de seguridad de la tarjeta no es válido. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.invalid_expiry_month':
    'El mes de caducidad de la tarjeta no es válido. Comprueba la fecha de caducidad o usa otra tarjeta.',
  'stripe_payment_error.invalid_expiry_year':
    'El año de caducidad de la tarjeta no es válido. Comprueba la fecha de caducidad o usa otra tarjeta.',
  'stripe_payment_error.invalid_number':
    'El número de la tarjeta no es válido. Compruébalo o usa otra tarjeta.',
  'stripe_payment_error.invalid_source_usage':
    'Este método de pago no se puede usar para este pago. Usa otro método de pago.',
  'stripe_payment_error.livemode_mismatch':
    'No podemos tramitar pagos en este momento. Inténtalo más tarde.',
  'stripe_payment_error.lock_timeout':
    'Tu pago ya se está procesando. Espera un momento antes de intentarlo de nuevo.',
  'stripe_payment_error.not_allowed_on_standard_account':
    'Este pago no está permitido. Contacta con nuestro equipo de soporte.',
  'stripe_payment_error.parameter_invalid_empty':
    'Faltan algunos datos de pago. Compruébalos e inténtalo de nuevo.',
  'stripe_payment_error.parameter_missing':
    'Faltan algunos datos de pago. Compruébalos e inténtalo de nuevo.',
  'stripe_payment_error.payment_declined':
    'El pago se ha rechazado por un motivo desconocido. Inténtalo de nuevo o contacta con el emisor de tu tarjeta para obtener más información.',
  'stripe_payment_error.payment_intent_action_required':
    'Este pago necesita tu confirmación. Inténtalo de nuevo y confírmalo cuando se te pida.',
  'stripe_payment_error.payment_intent_authentication_failure':
    'No hemos podido confirmar tu pago. Inténtalo de nuevo o usa otro método de pago.',
  'stripe_payment_error.payment_intent_incompatible_payment_method':
    'Este método de pago no se puede usar para este pago. Usa otro método de pago.',
  'stripe_payment_error.payment_intent_payment_attempt_expired':
    'Tu pago no se ha confirmado a tiempo. Inténtalo de nuevo.',
  'stripe_payment_error.payment_intent_payment_attempt_failed':
    'No se ha podido completar tu pago. Inténtalo de nuevo o usa otro método de pago.',
  'stripe_payment_error.payment_intent_unexpected_state':
    'Este pago ya no se puede cambiar. Empieza un pago nuevo.',
  'stripe_payment_error.payment_method_bank_account_blocked':
    'Esta cuenta bancaria no se puede usar para pagos. Usa otro método de pago.',
  'stripe_payment_error.payment_method_currency_mismatch':
    'Este método de pago no admite la moneda de este pago. Usa otro método de pago.',
  'stripe_payment_error.payment_method_customer_decline':
    'El pago se ha cancelado. Inténtalo de nuevo o usa otro método de pago.',
  'stripe_payment_error.payment_method_invalid_parameter':
    'Algunos datos de tu método de pago no son válidos. Compruébalos e inténtalo de nuevo.',
  'stripe_payment_error.payment_method_not_available':
    'Este método de pago no está disponible ahora. Inténtalo más tarde o usa otro método de pago.',
  'stripe_payment_error.payment_method_provider_decline':
    'El proveedor ha rechazado el pago. Usa otro método de pago.',
  'stripe_payment_error.payment_method_provider_timeout':
    'El proveedor de pago no ha respondido a tiempo. Inténtalo de nuevo.',
  'stripe_payment_error.payment_method_unactivated':
    'Este método de pago no se ha activado. Usa otro método de pago.',
  'stripe_payment_error.payment_method_unexpected_state':
    'Este método de pago no se puede usar ahora. Usa otro método de pago.',
  'stripe_payment_error.postal_code_invalid':
    'El código postal no es válido. Compruébalo e inténtalo de nuevo.',
  'stripe_payment_error.processing_error':
    'Se ha producido un error al procesar la tarjeta. Comprueba que los datos son correctos o usa otra tarjeta.',
  'stripe_payment_error.rate_limit':
    'Se han enviado demasiadas solicitudes. Espera un momento antes de intentarlo de nuevo.',
  'stripe_payment_error.resource_missing': 'No hemos encontrado este pago. Empieza un pago nuevo.',
  'stripe_payment_error.routing_number_invalid':
    'El código de identificación del banco no es válido. Compruébalo e inténtalo de nuevo.',
  'stripe_payment_error.setup_attempt_failed':
    'No se ha podido guardar tu método de pago. Inténtalo de nuevo o usa otro método de pago.',
  'stripe_payment_error.setup_intent_authentication_failure':
    'No hemos podido confirmar tu método de pago. Inténtalo de nuevo o usa otro.',
  'stripe_payment_error.setup_intent_setup_attempt_expired':
    'Tu método de pago no se ha confirmado a tiempo. Inténtalo de nuevo.',
  'stripe_payment_error.token_already_used':
    'Estos datos de tarjeta ya se han enviado. Introdúcelos de nuevo para volver a intentarlo.',
  'stripe_payment_error.token_card_network_invalid':
    'Esta red de tarjetas no se admite. Usa otra tarjeta.',
  'stripe_payment_error.token_in_use':
    'Tu pago ya se está procesando. Espera un momento antes de intentarlo de nuevo.',
}
