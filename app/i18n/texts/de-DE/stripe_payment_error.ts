export const stripePaymentError = {
  'stripe_payment_error.account_closed':
    'Das Bankkonto wurde geschlossen. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.account_country_invalid_address':
    'Die Adresse passt nicht zum Land des Kontos. Prüfe die Adresse und versuche es erneut.',
  'stripe_payment_error.account_invalid':
    'Dieses Konto ist ungültig. Bitte kontaktiere unser Support-Team.',
  'stripe_payment_error.account_number_invalid':
    'Die Kontonummer ist ungültig. Prüfe die Nummer und versuche es erneut.',
  'stripe_payment_error.amount_too_large':
    'Der Betrag ist für diese Zahlungsmethode zu hoch. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.amount_too_small':
    'Der Betrag ist für diese Zahlungsmethode zu niedrig. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.api_key_expired':
    'Wir können gerade keine Zahlungen verarbeiten. Bitte versuche es später erneut.',
  'stripe_payment_error.authentication_required':
    'Du musst diese Zahlung bestätigen. Versuche es erneut und bestätige die Zahlung, wenn du dazu aufgefordert wirst.',
  'stripe_payment_error.balance_insufficient':
    'Das Konto ist für diese Zahlung nicht ausreichend gedeckt. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.bank_account_declined':
    'Das Bankkonto wurde abgelehnt. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.bank_account_exists': 'Dieses Bankkonto wurde bereits hinzugefügt.',
  'stripe_payment_error.bank_account_restricted':
    'Dieses Bankkonto kann nicht für Zahlungen verwendet werden. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.bank_account_unusable':
    'Dieses Bankkonto kann nicht verwendet werden. Verwende ein anderes Bankkonto.',
  'stripe_payment_error.bank_account_unverified':
    'Dieses Bankkonto wurde noch nicht bestätigt. Bestätige es oder verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.bank_account_verification_failed':
    'Dieses Bankkonto konnte nicht bestätigt werden. Prüfe die Angaben und versuche es erneut.',
  'stripe_payment_error.billing_invalid_mandate':
    'Die Ermächtigung für diese Zahlungsmethode ist nicht mehr gültig. Füge sie erneut hinzu oder verwende eine andere.',
  'stripe_payment_error.card_decline_rate_limit_exceeded':
    'Diese Karte wurde zu oft abgelehnt. Versuche es in 24 Stunden erneut oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_approve_with_id':
    'Die Zahlung konnte nicht autorisiert werden. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_authentication_required':
    'Du musst diese Zahlung bestätigen. Versuche es erneut und bestätige die Zahlung, wenn du dazu aufgefordert wirst.',
  'stripe_payment_error.card_declined_call_issuer':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_card_not_supported':
    'Die Karte unterstützt diese Art von Kauf nicht. Verwende eine andere Karte.',
  'stripe_payment_error.card_declined_card_velocity_exceeded':
    'Du hast das Guthaben oder Kreditlimit deiner Karte überschritten. Frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_currency_not_supported':
    'Die Karte unterstützt diese Währung nicht. Verwende eine andere Karte.',
  'stripe_payment_error.card_declined_do_not_honor':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_do_not_try_again':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_duplicate_transaction':
    'Gerade erst wurde eine Zahlung über denselben Betrag gesendet. Prüfe deine letzten Zahlungen, bevor du es erneut versuchst.',
  'stripe_payment_error.card_declined_expired_card':
    'Die Karte ist abgelaufen. Prüfe das Ablaufdatum oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_fraudulent':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_generic_decline':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_incorrect_cvc':
    'Der Sicherheitscode der Karte ist falsch. Prüfe den Sicherheitscode oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_incorrect_number':
    'Die Kartennummer ist falsch. Prüfe die Kartennummer oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_incorrect_pin':
    'Die PIN ist falsch. Versuche es erneut oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_incorrect_zip':
    'Die Postleitzahl der Karte ist falsch. Prüfe die Postleitzahl oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_insufficient_funds':
    'Die Karte ist für diesen Kauf nicht ausreichend gedeckt. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.card_declined_invalid_account':
    'Die Karte oder das zugehörige Konto ist ungültig. Frage beim Kartenaussteller nach oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_invalid_amount':
    'Der Zahlungsbetrag ist ungültig oder zu hoch. Frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_invalid_cvc':
    'Der Sicherheitscode der Karte ist falsch. Prüfe den Sicherheitscode oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_invalid_expiry_month':
    'Der Ablaufmonat der Karte ist ungültig. Prüfe das Ablaufdatum oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_invalid_expiry_year':
    'Das Ablaufjahr der Karte ist ungültig. Prüfe das Ablaufdatum oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_invalid_number':
    'Die Kartennummer ist falsch. Prüfe die Kartennummer oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_invalid_pin':
    'Die PIN ist falsch. Versuche es erneut oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_issuer_not_available':
    'Der Kartenaussteller war nicht erreichbar. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_lost_card':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_merchant_blacklist':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_new_account_information_available':
    'Die Karte oder das zugehörige Konto ist ungültig. Frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_no_action_taken':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_not_permitted':
    'Die Zahlung ist nicht zulässig. Frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_offline_pin_required':
    'Die Karte erfordert eine PIN. Verwende eine andere Karte.',
  'stripe_payment_error.card_declined_online_or_offline_pin_required':
    'Die Karte erfordert eine PIN. Verwende eine andere Karte.',
  'stripe_payment_error.card_declined_pickup_card':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_pin_try_exceeded':
    'Die PIN wurde zu oft falsch eingegeben. Verwende eine andere Karte.',
  'stripe_payment_error.card_declined_processing_error':
    'Beim Verarbeiten der Karte ist ein Fehler aufgetreten. Prüfe die Kartendaten oder verwende eine andere Karte.',
  'stripe_payment_error.card_declined_reenter_transaction':
    'Die Zahlung konnte vom Kartenaussteller nicht verarbeitet werden. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_restricted_card':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_revocation_of_all_authorizations':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_revocation_of_authorization':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_security_violation':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_service_not_allowed':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_stolen_card':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_stop_payment_order':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_testmode_decline':
    'Es wurde eine Testkarte verwendet. Verwende für die Zahlung eine echte Karte.',
  'stripe_payment_error.card_declined_transaction_not_allowed':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_try_again_later':
    'Die Karte wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.card_declined_withdrawal_count_limit_exceeded':
    'Du hast das Guthaben oder Kreditlimit deiner Karte überschritten. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.card_velocity_exceeded':
    'Du hast das Guthaben oder Kreditlimit deiner Karte überschritten. Frage beim Kartenaussteller nach.',
  'stripe_payment_error.charge_already_captured': 'Diese Zahlung wurde bereits abgeschlossen.',
  'stripe_payment_error.charge_already_refunded': 'Diese Zahlung wurde bereits erstattet.',
  'stripe_payment_error.charge_disputed':
    'Diese Zahlung wurde angefochten. Bitte kontaktiere unser Support-Team.',
  'stripe_payment_error.charge_exceeds_source_limit':
    'Diese Zahlung überschreitet das Limit deiner Zahlungsmethode. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.charge_expired_for_capture':
    'Die Reservierung auf deiner Karte ist abgelaufen. Bitte sende deine Zahlung erneut.',
  'stripe_payment_error.charge_invalid_parameter':
    'Die Zahlung konnte nicht verarbeitet werden. Prüfe deine Zahlungsdaten und versuche es erneut.',
  'stripe_payment_error.country_unsupported':
    'Dieses Land wird nicht unterstützt. Verwende eine Zahlungsmethode aus einem anderen Land.',
  'stripe_payment_error.coupon_expired': 'Dieser Gutschein ist abgelaufen.',
  'stripe_payment_error.customer_max_payment_methods':
    'Du hast die Höchstzahl an Zahlungsmethoden erreicht. Entferne eine, bevor du eine neue hinzufügst.',
  'stripe_payment_error.customer_max_subscriptions':
    'Du hast derzeit die Höchstzahl an Zahlungen erreicht.',
  'stripe_payment_error.customer_tax_location_invalid':
    'Wir konnten deine Rechnungsadresse nicht erkennen. Prüfe die Adresse und versuche es erneut.',
  'stripe_payment_error.debit_not_authorized':
    'Deine Bank hat diese Zahlung nicht autorisiert. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.email_invalid':
    'Die E-\u2060Mail-Adresse ist ungültig. Prüfe die Adresse und versuche es erneut.',
  'stripe_payment_error.expired_card':
    'Die Karte ist abgelaufen. Prüfe das Ablaufdatum oder verwende eine andere Karte.',
  'stripe_payment_error.incorrect_address':
    'Die Adresse der Karte ist falsch. Prüfe die Rechnungsadresse oder verwende eine andere Karte.',
  'stripe_payment_error.incorrect_cvc':
    'Der Sicherheitscode der Karte ist falsch. Prüfe den Sicherheitscode oder verwende eine andere Karte.',
  'stripe_payment_error.incorrect_number':
    'Die Kartennummer ist falsch. Prüfe die Kartennummer oder verwende eine andere Karte.',
  'stripe_payment_error.incorrect_zip':
    'Die Postleitzahl der Karte ist falsch. Prüfe die Postleitzahl oder verwende eine andere Karte.',
  'stripe_payment_error.insufficient_funds':
    'Die Karte ist für diesen Kauf nicht ausreichend gedeckt. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.intent_invalid_state':
    'Diese Zahlung kann nicht mehr geändert werden. Bitte starte eine neue Zahlung.',
  'stripe_payment_error.intent_verification_method_missing':
    'Diese Zahlungsmethode konnte nicht bestätigt werden. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.invalid_card_type':
    'Diese Kartenart wird nicht unterstützt. Verwende eine andere Karte.',
  'stripe_payment_error.invalid_characters':
    'Einige Zahlungsdaten enthalten unzulässige Zeichen. Prüfe sie und versuche es erneut.',
  'stripe_payment_error.invalid_charge_amount':
    'Der Zahlungsbetrag ist ungültig. Bitte kontaktiere unser Support-Team.',
  'stripe_payment_error.invalid_cvc':
    'Der Sicherheitscode der Karte ist ungültig. Prüfe den Sicherheitscode oder verwende eine andere Karte.',
  'stripe_payment_error.invalid_expiry_month':
    'Der Ablaufmonat der Karte ist ungültig. Prüfe das Ablaufdatum oder verwende eine andere Karte.',
  'stripe_payment_error.invalid_expiry_year':
    'Das Ablaufjahr der Karte ist ungültig. Prüfe das Ablaufdatum oder verwende eine andere Karte.',
  'stripe_payment_error.invalid_number':
    'Die Kartennummer ist ungültig. Prüfe die Kartennummer oder verwende eine andere Karte.',
  'stripe_payment_error.invalid_source_usage':
    'Diese Zahlungsmethode kann für diese Zahlung nicht verwendet werden. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.livemode_mismatch':
    'Wir können gerade keine Zahlungen verarbeiten. Bitte versuche es später erneut.',
  'stripe_payment_error.lock_timeout':
    'Deine Zahlung wird bereits verarbeitet. Bitte warte einen Moment, bevor du es erneut versuchst.',
  'stripe_payment_error.not_allowed_on_standard_account':
    'Diese Zahlung ist nicht zulässig. Bitte kontaktiere unser Support-Team.',
  'stripe_payment_error.parameter_invalid_empty':
    'Einige Zahlungsdaten fehlen. Prüfe sie und versuche es erneut.',
  'stripe_payment_error.parameter_missing':
    'Einige Zahlungsdaten fehlen. Prüfe sie und versuche es erneut.',
  'stripe_payment_error.payment_declined':
    'Die Zahlung wurde aus unbekanntem Grund abgelehnt. Versuche es erneut oder frage beim Kartenaussteller nach.',
  'stripe_payment_error.payment_intent_action_required':
    'Du musst diese Zahlung bestätigen. Versuche es erneut und bestätige die Zahlung, wenn du dazu aufgefordert wirst.',
  'stripe_payment_error.payment_intent_authentication_failure':
    'Wir konnten deine Zahlung nicht bestätigen. Versuche es erneut oder verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_intent_incompatible_payment_method':
    'Diese Zahlungsmethode kann für diese Zahlung nicht verwendet werden. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_intent_payment_attempt_expired':
    'Deine Zahlung wurde nicht rechtzeitig bestätigt. Bitte versuche es erneut.',
  'stripe_payment_error.payment_intent_payment_attempt_failed':
    'Deine Zahlung konnte nicht abgeschlossen werden. Versuche es erneut oder verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_intent_unexpected_state':
    'Diese Zahlung kann nicht mehr geändert werden. Bitte starte eine neue Zahlung.',
  'stripe_payment_error.payment_method_bank_account_blocked':
    'Dieses Bankkonto kann nicht für Zahlungen verwendet werden. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_method_currency_mismatch':
    'Diese Zahlungsmethode unterstützt die Währung dieser Zahlung nicht. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_method_customer_decline':
    'Die Zahlung wurde abgebrochen. Versuche es erneut oder verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_method_invalid_parameter':
    'Einige Angaben zu deiner Zahlungsmethode sind ungültig. Prüfe sie und versuche es erneut.',
  'stripe_payment_error.payment_method_not_available':
    'Diese Zahlungsmethode ist gerade nicht verfügbar. Versuche es später erneut oder verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_method_provider_decline':
    'Die Zahlung wurde vom Anbieter abgelehnt. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_method_provider_timeout':
    'Der Zahlungsanbieter hat nicht rechtzeitig geantwortet. Bitte versuche es erneut.',
  'stripe_payment_error.payment_method_unactivated':
    'Diese Zahlungsmethode wurde nicht aktiviert. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.payment_method_unexpected_state':
    'Diese Zahlungsmethode kann gerade nicht verwendet werden. Verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.postal_code_invalid':
    'Die Postleitzahl ist ungültig. Prüfe die Postleitzahl und versuche es erneut.',
  'stripe_payment_error.processing_error':
    'Beim Verarbeiten der Karte ist ein Fehler aufgetreten. Prüfe die Kartendaten oder verwende eine andere Karte.',
  'stripe_payment_error.rate_limit':
    'Es wurden zu viele Anfragen gesendet. Bitte warte einen Moment, bevor du es erneut versuchst.',
  'stripe_payment_error.resource_missing':
    'Wir konnten diese Zahlung nicht finden. Bitte starte eine neue Zahlung.',
  'stripe_payment_error.routing_number_invalid':
    'Die Bankleitzahl ist ungültig. Prüfe die Nummer und versuche es erneut.',
  'stripe_payment_error.setup_attempt_failed':
    'Deine Zahlungsmethode konnte nicht gespeichert werden. Versuche es erneut oder verwende eine andere Zahlungsmethode.',
  'stripe_payment_error.setup_intent_authentication_failure':
    'Wir konnten deine Zahlungsmethode nicht bestätigen. Versuche es erneut oder verwende eine andere.',
  'stripe_payment_error.setup_intent_setup_attempt_expired':
    'Deine Zahlungsmethode wurde nicht rechtzeitig bestätigt. Bitte versuche es erneut.',
  'stripe_payment_error.token_already_used':
    'Diese Kartendaten wurden bereits gesendet. Gib sie erneut ein, um es noch einmal zu versuchen.',
  'stripe_payment_error.token_card_network_invalid':
    'Dieses Kartennetzwerk wird nicht unterstützt. Verwende eine andere Karte.',
  'stripe_payment_error.token_in_use':
    'Deine Zahlung wird bereits verarbeitet. Bitte warte einen Moment, bevor du es erneut versuchst.',
}
