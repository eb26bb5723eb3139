export const stripePaymentError = {
  'stripe_payment_error.account_closed':
    'Ce compte bancaire a été clôturé. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.account_country_invalid_address':
    'L’adresse ne correspond pas au pays du compte. Vérifiez-la et réessayez.',
  'stripe_payment_error.account_invalid':
    'Ce compte n’est pas valide. Veuillez contacter notre assistance.',
  'stripe_payment_error.account_number_invalid':
    'Le numéro de compte bancaire n’est pas valide. Vérifiez-le et réessayez.',
  'stripe_payment_error.amount_too_large':
    'Le montant est trop élevé pour ce moyen de paiement. Utilisez-en un autre.',
  'stripe_payment_error.amount_too_small':
    'Le montant est trop faible pour ce moyen de paiement. Utilisez-en un autre.',
  'stripe_payment_error.api_key_expired':
    'Nous ne pouvons pas traiter les paiements pour le moment. Veuillez réessayer plus tard.',
  'stripe_payment_error.authentication_required':
    'Ce paiement nécessite votre confirmation. Réessayez et confirmez-le lorsque cela vous est demandé.',
  'stripe_payment_error.balance_insufficient':
    'Les fonds sont insuffisants pour effectuer le paiement. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.bank_account_declined':
    'Le compte bancaire a été refusé. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.bank_account_exists': 'Ce compte bancaire a déjà été ajouté.',
  'stripe_payment_error.bank_account_restricted':
    'Ce compte bancaire ne peut pas servir aux paiements. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.bank_account_unusable':
    'Ce compte bancaire ne peut pas être utilisé. Utilisez un autre compte bancaire.',
  'stripe_payment_error.bank_account_unverified':
    'Ce compte bancaire n’a pas encore été vérifié. Vérifiez-le ou utilisez un autre moyen de paiement.',
  'stripe_payment_error.bank_account_verification_failed':
    'Ce compte bancaire n’a pas pu être vérifié. Contrôlez les informations et réessayez.',
  'stripe_payment_error.billing_invalid_mandate':
    'L’autorisation de ce moyen de paiement n’est plus valable. Ajoutez-le à nouveau ou utilisez-en un autre.',
  'stripe_payment_error.card_decline_rate_limit_exceeded':
    'Cette carte a été refusée trop de fois. Réessayez dans 24 heures ou utilisez une autre carte.',
  'stripe_payment_error.card_declined':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_approve_with_id':
    'Le paiement n’a pas pu être autorisé. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_authentication_required':
    'Ce paiement nécessite votre confirmation. Réessayez et confirmez-le lorsque cela vous est demandé.',
  'stripe_payment_error.card_declined_call_issuer':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_card_not_supported':
    'La carte ne prend pas en charge ce type d’achat. Utilisez une autre carte.',
  'stripe_payment_error.card_declined_card_velocity_exceeded':
    'Vous avez dépassé le solde ou le plafond de votre carte. Contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_currency_not_supported':
    'La carte ne prend pas en charge cette devise. Utilisez une autre carte.',
  'stripe_payment_error.card_declined_do_not_honor':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_do_not_try_again':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_duplicate_transaction':
    'Un paiement du même montant a été envoyé très récemment. Vérifiez vos derniers paiements avant de réessayer.',
  'stripe_payment_error.card_declined_expired_card':
    'La carte a expiré. Vérifiez la date d’expiration ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_fraudulent':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_generic_decline':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_incorrect_cvc':
    'Le code de sécurité de la carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_incorrect_number':
    'Le numéro de carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_incorrect_pin':
    'Le code PIN est incorrect. Réessayez ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_incorrect_zip':
    'Le code postal de la carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_insufficient_funds':
    'Les fonds disponibles sur la carte sont insuffisants pour effectuer l’achat. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.card_declined_invalid_account':
    'La carte ou le compte associé n’est pas valide. Contactez l’émetteur de votre carte ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_invalid_amount':
    'Le montant du paiement n’est pas valide ou dépasse le montant autorisé. Contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_invalid_cvc':
    'Le code de sécurité de la carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_invalid_expiry_month':
    'Le mois d’expiration de la carte n’est pas valide. Vérifiez la date d’expiration ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_invalid_expiry_year':
    'L’année d’expiration de la carte n’est pas valide. Vérifiez la date d’expiration ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_invalid_number':
    'Le numéro de carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_invalid_pin':
    'Le code PIN est incorrect. Réessayez ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_issuer_not_available':
    'L’émetteur de la carte n’a pas pu être joint. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_lost_card':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_merchant_blacklist':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_new_account_information_available':
    'La carte ou le compte associé n’est pas valide. Contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_no_action_taken':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_not_permitted':
    'Le paiement n’est pas autorisé. Contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_offline_pin_required':
    'La carte nécessite un code PIN. Utilisez une autre carte.',
  'stripe_payment_error.card_declined_online_or_offline_pin_required':
    'La carte nécessite un code PIN. Utilisez une autre carte.',
  'stripe_payment_error.card_declined_pickup_card':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_pin_try_exceeded':
    'Le code PIN a été saisi de façon incorrecte trop de fois. Utilisez une autre carte.',
  'stripe_payment_error.card_declined_processing_error':
    'Une erreur s’est produite lors du traitement de la carte. Vérifiez les informations de la carte ou utilisez une autre carte.',
  'stripe_payment_error.card_declined_reenter_transaction':
    'Le paiement n’a pas pu être traité par l’émetteur de votre carte. Réessayez ou contactez-le pour en savoir plus.',
  'stripe_payment_error.card_declined_restricted_card':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_revocation_of_all_authorizations':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_revocation_of_authorization':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_security_violation':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_service_not_allowed':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_stolen_card':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_stop_payment_order':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_testmode_decline':
    'Une carte de test a été utilisée. Utilisez une véritable carte pour effectuer un paiement.',
  'stripe_payment_error.card_declined_transaction_not_allowed':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_try_again_later':
    'La carte a été refusée pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.card_declined_withdrawal_count_limit_exceeded':
    'Vous avez dépassé le solde ou le plafond de votre carte. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.card_velocity_exceeded':
    'Vous avez dépassé le solde ou le plafond de votre carte. Contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.charge_already_captured': 'Ce paiement a déjà été effectué.',
  'stripe_payment_error.charge_already_refunded': 'Ce paiement a déjà été remboursé.',
  'stripe_payment_error.charge_disputed':
    'Ce paiement a été contesté. Veuillez contacter notre assistance.',
  'stripe_payment_error.charge_exceeds_source_limit':
    'Ce paiement dépasse le plafond de votre moyen de paiement. Utilisez-en un autre.',
  'stripe_payment_error.charge_expired_for_capture':
    'Le blocage du montant sur votre carte a expiré. Veuillez envoyer à nouveau votre paiement.',
  'stripe_payment_error.charge_invalid_parameter':
    'Le paiement n’a pas pu être traité. Vérifiez vos informations de paiement et réessayez.',
  'stripe_payment_error.country_unsupported':
    'Ce pays n’est pas pris en charge. Utilisez un moyen de paiement d’un autre pays.',
  'stripe_payment_error.coupon_expired': 'Ce coupon a expiré.',
  'stripe_payment_error.customer_max_payment_methods':
    'Vous avez atteint le nombre maximum de moyens de paiement. Supprimez-en un avant d’en ajouter un autre.',
  'stripe_payment_error.customer_max_subscriptions':
    'Vous avez atteint le nombre maximum de paiements pour le moment.',
  'stripe_payment_error.customer_tax_location_invalid':
    'Nous n’avons pas reconnu votre adresse de facturation. Vérifiez-la et réessayez.',
  'stripe_payment_error.debit_not_authorized':
    'Votre banque n’a pas autorisé ce paiement. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.email_invalid':
    'L’adresse e-\u2060mail n’est pas valide. Vérifiez-la et réessayez.',
  'stripe_payment_error.expired_card':
    'La carte a expiré. Vérifiez la date d’expiration ou utilisez une autre carte.',
  'stripe_payment_error.incorrect_address':
    'L’adresse de la carte est incorrecte. Vérifiez l’adresse de facturation ou utilisez une autre carte.',
  'stripe_payment_error.incorrect_cvc':
    'Le code de sécurité de la carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.incorrect_number':
    'Le numéro de carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.incorrect_zip':
    'Le code postal de la carte est incorrect. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.insufficient_funds':
    'Les fonds disponibles sur la carte sont insuffisants pour effectuer l’achat. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.intent_invalid_state':
    'Ce paiement ne peut plus être modifié. Veuillez en commencer un nouveau.',
  'stripe_payment_error.intent_verification_method_missing':
    'Ce moyen de paiement n’a pas pu être vérifié. Utilisez-en un autre.',
  'stripe_payment_error.invalid_card_type':
    'Ce type de carte n’est pas pris en charge. Utilisez une autre carte.',
  'stripe_payment_error.invalid_characters':
    'Certaines informations de paiement contiennent des caractères non autorisés. Vérifiez-les et réessayez.',
  'stripe_payment_error.invalid_charge_amount':
    'Le montant du paiement n’est pas valide. Veuillez contacter notre assistance.',
  'stripe_payment_error.invalid_cvc':
    'Le code de sécurité de la carte n’est pas valide. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.invalid_expiry_month':
    'Le mois d’expiration de la carte n’est pas valide. Vérifiez la date d’expiration ou utilisez une autre carte.',
  'stripe_payment_error.invalid_expiry_year':
    'L’année d’expiration de la carte n’est pas valide. Vérifiez la date d’expiration ou utilisez une autre carte.',
  'stripe_payment_error.invalid_number':
    'Le numéro de carte n’est pas valide. Vérifiez-le ou utilisez une autre carte.',
  'stripe_payment_error.invalid_source_usage':
    'Ce moyen de paiement ne peut pas être utilisé pour ce paiement. Utilisez-en un autre.',
  'stripe_payment_error.livemode_mismatch':
    'Nous ne pouvons pas traiter les paiements pour le moment. Veuillez réessayer plus tard.',
  'stripe_payment_error.lock_timeout':
    'Votre paiement est déjà en cours de traitement. Veuillez patienter un instant avant de réessayer.',
  'stripe_payment_error.not_allowed_on_standard_account':
    'Ce paiement n’est pas autorisé. Veuillez contacter notre assistance.',
  'stripe_payment_error.parameter_invalid_empty':
    'Certaines informations de paiement sont manquantes. Vérifiez-les et réessayez.',
  'stripe_payment_error.parameter_missing':
    'Certaines informations de paiement sont manquantes. Vérifiez-les et réessayez.',
  'stripe_payment_error.payment_declined':
    'Le paiement a été refusé pour une raison inconnue. Réessayez ou contactez l’émetteur de votre carte pour en savoir plus.',
  'stripe_payment_error.payment_intent_action_required':
    'Ce paiement nécessite votre confirmation. Réessayez et confirmez-le lorsque cela vous est demandé.',
  'stripe_payment_error.payment_intent_authentication_failure':
    'Nous n’avons pas pu confirmer votre paiement. Réessayez ou utilisez un autre moyen de paiement.',
  'stripe_payment_error.payment_intent_incompatible_payment_method':
    'Ce moyen de paiement ne peut pas être utilisé pour ce paiement. Utilisez-en un autre.',
  'stripe_payment_error.payment_intent_payment_attempt_expired':
    'Votre paiement n’a pas été confirmé à temps. Veuillez réessayer.',
  'stripe_payment_error.payment_intent_payment_attempt_failed':
    'Votre paiement n’a pas pu être effectué. Réessayez ou utilisez un autre moyen de paiement.',
  'stripe_payment_error.payment_intent_unexpected_state':
    'Ce paiement ne peut plus être modifié. Veuillez en commencer un nouveau.',
  'stripe_payment_error.payment_method_bank_account_blocked':
    'Ce compte bancaire ne peut pas servir aux paiements. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.payment_method_currency_mismatch':
    'Ce moyen de paiement ne prend pas en charge la devise de ce paiement. Utilisez-en un autre.',
  'stripe_payment_error.payment_method_customer_decline':
    'Le paiement a été annulé. Réessayez ou utilisez un autre moyen de paiement.',
  'stripe_payment_error.payment_method_invalid_parameter':
    'Certaines informations de votre moyen de paiement ne sont pas valides. Vérifiez-les et réessayez.',
  'stripe_payment_error.payment_method_not_available':
    'Ce moyen de paiement n’est pas disponible actuellement. Réessayez plus tard ou utilisez-en un autre.',
  'stripe_payment_error.payment_method_provider_decline':
    'Le paiement a été refusé par le prestataire. Utilisez un autre moyen de paiement.',
  'stripe_payment_error.payment_method_provider_timeout':
    'Le prestataire de paiement n’a pas répondu à temps. Veuillez réessayer.',
  'stripe_payment_error.payment_method_unactivated':
    'Ce moyen de paiement n’a pas été activé. Utilisez-en un autre.',
  'stripe_payment_error.payment_method_unexpected_state':
    'Ce moyen de paiement ne peut pas être utilisé actuellement. Utilisez-en un autre.',
  'stripe_payment_error.postal_code_invalid':
    'Le code postal n’est pas valide. Vérifiez-le et réessayez.',
  'stripe_payment_error.processing_error':
    'Une erreur s’est produite lors du traitement de la carte. Vérifiez les informations de la carte ou utilisez une autre carte.',
  'stripe_payment_error.rate_limit':
    'Trop de requêtes ont été envoyées. Veuillez patienter un instant avant de réessayer.',
  'stripe_payment_error.resource_missing':
    'Nous n’avons pas trouvé ce paiement. Veuillez en commencer un nouveau.',
  'stripe_payment_error.routing_number_invalid':
    'Le code d’acheminement bancaire n’est pas valide. Vérifiez-le et réessayez.',
  'stripe_payment_error.setup_attempt_failed':
    'Votre moyen de paiement n’a pas pu être enregistré. Réessayez ou utilisez-en un autre.',
  'stripe_payment_error.setup_intent_authentication_failure':
    'Nous n’avons pas pu confirmer votre moyen de paiement. Réessayez ou utilisez-en un autre.',
  'stripe_payment_error.setup_intent_setup_attempt_expired':
    'Votre moyen de paiement n’a pas été confirmé à temps. Veuillez réessayer.',
  'stripe_payment_error.token_already_used':
    'Ces informations de carte ont déjà été envoyées. Saisissez-les à nouveau pour réessayer.',
  'stripe_payment_error.token_card_network_invalid':
    'Ce réseau de cartes n’est pas pris en charge. Utilisez une autre carte.',
  'stripe_payment_error.token_in_use':
    'Votre paiement est déjà en cours de traitement. Veuillez patienter un instant avant de réessayer.',
}
