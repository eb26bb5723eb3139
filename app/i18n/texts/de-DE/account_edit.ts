export const accountEdit = {
  'account_edit.billing_form.city': 'Stadt',
  'account_edit.billing_form.city.placeholder': 'Stadt',
  'account_edit.billing_form.country': 'Land',
  'account_edit.billing_form.country.placeholder': 'Land',
  'account_edit.billing_form.state': 'Bundesstaat',
  'account_edit.billing_form.state.placeholder': 'Bundesstaat',
  'account_edit.billing_form.street': 'Straße und Hausnummer',
  'account_edit.billing_form.street.placeholder': 'Adresse',
  'account_edit.billing_form.title': 'Rechnungsadresse',
  'account_edit.billing_form.unit': 'Adresszusatz',
  'account_edit.billing_form.unit.placeholder': 'Adresse',
  'account_edit.billing_form.zip': 'Postleitzahl',
  'account_edit.billing_form.zip.placeholder': 'PLZ',
  'account_edit.billing_form_errors.enter_area': 'Bitte gib ein Gebiet ein',
  'account_edit.billing_form_errors.enter_city': 'Bitte gib eine Stadt ein',
  'account_edit.billing_form_errors.enter_city_town': 'Bitte gib eine Stadt oder einen Ort ein',
  'account_edit.billing_form_errors.enter_city_ward_town_village':
    'Bitte gib eine Stadt, einen Bezirk, einen Ort oder ein Dorf ein',
  'account_edit.billing_form_errors.enter_district': 'Bitte gib einen Bezirk ein',
  'account_edit.billing_form_errors.enter_street_address': 'Bitte gib Straße und Hausnummer ein',
  'account_edit.billing_form_errors.enter_suburb': 'Bitte gib einen Vorort ein',
  'account_edit.billing_form_errors.enter_valid_pin_code':
    'Bitte gib eine gültige Postleitzahl ein',
  'account_edit.billing_form_errors.enter_valid_post_code':
    'Bitte gib eine gültige Postleitzahl ein',
  'account_edit.billing_form_errors.enter_valid_postal_code':
    'Bitte gib eine gültige Postleitzahl ein',
  'account_edit.billing_form_errors.enter_valid_zip_code':
    'Bitte gib eine gültige Postleitzahl ein',
  'account_edit.billing_form_errors.enter_ward': 'Bitte gib einen Stadtbezirk ein',
  'account_edit.billing_form_errors.select_country': 'Bitte wähle ein Land',
  'account_edit.billing_form_errors.select_county': 'Bitte wähle eine Grafschaft',
  'account_edit.billing_form_errors.select_emirate': 'Bitte wähle ein Emirat',
  'account_edit.billing_form_errors.select_governorate': 'Bitte wähle ein Gouvernement',
  'account_edit.billing_form_errors.select_prefecture': 'Bitte wähle eine Präfektur',
  'account_edit.billing_form_errors.select_province': 'Bitte wähle eine Provinz',
  'account_edit.billing_form_errors.select_region': 'Bitte wähle eine Region',
  'account_edit.billing_form_errors.select_state': 'Bitte wähle einen Bundesstaat',
  'account_edit.billing_form_errors.select_state_territory':
    'Bitte wähle einen Bundesstaat oder ein Territorium',
  'account_edit.payments.billing_create_error': 'Rechnungsadresse konnte nicht erstellt werden',
  'account_edit.payments.billing_fetch_error': 'Rechnungsadresse konnte nicht abgerufen werden',
  'account_edit.payments.billing_update_error': 'Rechnungsadresse konnte nicht geändert werden',
  'account_edit.payments.billing_update_successfull': 'Deine Rechnungsadresse wurde geändert.',
  'account_edit.payments.cards.exceptions.api_connection_error':
    'Stripe-Vorgang wegen eines Verbindungsfehlers nicht möglich.',
  'account_edit.payments.cards.exceptions.api_error':
    'Stripe-Vorgang wegen eines Dienstfehlers nicht möglich.',
  'account_edit.payments.cards.exceptions.authentication_error':
    'Stripe-Vorgang wegen eines Authentifizierungsfehlers nicht möglich.',
  'account_edit.payments.cards.exceptions.cannot_add_new_card':
    'Karte kann gerade nicht hinzugefügt werden.',
  'account_edit.payments.cards.exceptions.card_error':
    'Stripe-Vorgang wegen fehlerhafter Kartendaten nicht möglich.',
  'account_edit.payments.cards.exceptions.idempotency_error':
    'Stripe-Vorgang wegen eines Dienstfehlers nicht möglich.',
  'account_edit.payments.cards.exceptions.invalid_request_error':
    'Stripe-Vorgang wegen ungültiger Anfragedaten nicht möglich.',
  'account_edit.payments.cards.exceptions.rate_limit_error':
    'Stripe-Vorgang wegen zu vieler Anfragen nicht möglich.',
  'account_edit.payments.checkout.error_message': 'Bitte wähle eine Zahlungsmethode.',
  'account_edit.payments.credits.add_credit_card': 'Kreditkarte hinzufügen',
  'account_edit.payments.credits.add_credit_card.confirm_button_title': 'Kreditkarte speichern',
  'account_edit.payments.credits.add_credit_card_add_failed':
    'Kreditkarte kann nicht gespeichert werden',
  'account_edit.payments.credits.billing_add_text': 'Rechnungsadresse hinzufügen',
  'account_edit.payments.credits.billing_description':
    'Wird für Auszahlungen und Zahlungen verwendet.',
  'account_edit.payments.credits.billing_title': 'Rechnungsdaten',
  'account_edit.payments.credits.navigation_title_checkout': 'Zahlungsmethode wählen',
  'account_edit.payments.credits.title': 'Zahlungen',
  'account_edit.payments.credits_list.description': 'Guthaben gilt für Buchungen in den USA.',
  'account_edit.payments.credits_list.header': 'Guthaben',
  'account_edit.payments.credits_list.title': 'Corvantia-Guthaben',
  'account_edit.payments.payment_methods.title': 'Zahlungsmethoden',
  'account_edit.payments.space_country_fetch_error': 'Land des Raums konnte nicht abgerufen werden',
}
