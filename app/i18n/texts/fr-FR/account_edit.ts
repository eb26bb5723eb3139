export const accountEdit = {
  'account_edit.billing_form.city': 'Ville',
  'account_edit.billing_form.city.placeholder': 'Ville',
  'account_edit.billing_form.country': 'Pays',
  'account_edit.billing_form.country.placeholder': 'Pays',
  'account_edit.billing_form.state': 'État',
  'account_edit.billing_form.state.placeholder': 'État',
  'account_edit.billing_form.street': 'Rue',
  'account_edit.billing_form.street.placeholder': 'Adresse',
  'account_edit.billing_form.title': 'Adresse de facturation',
  'account_edit.billing_form.unit': 'Complément d’adresse',
  'account_edit.billing_form.unit.placeholder': 'Adresse',
  'account_edit.billing_form.zip': 'Code postal',
  'account_edit.billing_form.zip.placeholder': 'Code postal',
  'account_edit.billing_form_errors.enter_area': 'Veuillez saisir une zone',
  'account_edit.billing_form_errors.enter_city': 'Veuillez saisir une ville',
  'account_edit.billing_form_errors.enter_city_town': 'Veuillez saisir une ville ou une commune',
  'account_edit.billing_form_errors.enter_city_ward_town_village':
    'Veuillez saisir une ville, un quartier ou un village',
  'account_edit.billing_form_errors.enter_district': 'Veuillez saisir un district',
  'account_edit.billing_form_errors.enter_street_address': 'Veuillez saisir une adresse',
  'account_edit.billing_form_errors.enter_suburb': 'Veuillez saisir un quartier',
  'account_edit.billing_form_errors.enter_valid_pin_code': 'Veuillez saisir un code postal valide',
  'account_edit.billing_form_errors.enter_valid_post_code': 'Veuillez saisir un code postal valide',
  'account_edit.billing_form_errors.enter_valid_postal_code':
    'Veuillez saisir un code postal valide',
  'account_edit.billing_form_errors.enter_valid_zip_code': 'Veuillez saisir un code postal valide',
  'account_edit.billing_form_errors.enter_ward': 'Veuillez saisir un arrondissement',
  'account_edit.billing_form_errors.select_country': 'Veuillez sélectionner un pays',
  'account_edit.billing_form_errors.select_county': 'Veuillez sélectionner un comté',
  'account_edit.billing_form_errors.select_emirate': 'Veuillez sélectionner un émirat',
  'account_edit.billing_form_errors.select_governorate': 'Veuillez sélectionner un gouvernorat',
  'account_edit.billing_form_errors.select_prefecture': 'Veuillez sélectionner une préfecture',
  'account_edit.billing_form_errors.select_province': 'Veuillez sélectionner une province',
  'account_edit.billing_form_errors.select_region': 'Veuillez sélectionner une région',
  'account_edit.billing_form_errors.select_state': 'Veuillez sélectionner un État',
  'account_edit.billing_form_errors.select_state_territory':
    'Veuillez sélectionner un État ou un territoire',
  'account_edit.payments.billing_create_error': 'L’adresse de facturation n’a pas pu être créée',
  'account_edit.payments.billing_fetch_error': 'L’adresse de facturation n’a pas pu être récupérée',
  'account_edit.payments.billing_update_error':
    'L’adresse de facturation n’a pas pu être mise à jour',
  'account_edit.payments.billing_update_successfull': 'Votre adresse de facturation est à jour.',
  'account_edit.payments.cards.exceptions.api_connection_error':
    'Opération Stripe impossible en raison d’une erreur de connexion.',
  'account_edit.payments.cards.exceptions.api_error':
    'Opération Stripe impossible en raison d’une erreur du service.',
  'account_edit.payments.cards.exceptions.authentication_error':
    'Opération Stripe impossible en raison d’une erreur d’authentification.',
  'account_edit.payments.cards.exceptions.cannot_add_new_card':
    'Impossible d’ajouter une carte pour le moment.',
  'account_edit.payments.cards.exceptions.card_error':
    'Opération Stripe impossible en raison d’une erreur dans les données de la carte.',
  'account_edit.payments.cards.exceptions.idempotency_error':
    'Opération Stripe impossible en raison d’une erreur du service.',
  'account_edit.payments.cards.exceptions.invalid_request_error':
    'Opération Stripe impossible en raison de paramètres de requête non valides.',
  'account_edit.payments.cards.exceptions.rate_limit_error':
    'Opération Stripe impossible en raison d’un trop grand nombre de requêtes.',
  'account_edit.payments.checkout.error_message': 'Veuillez sélectionner un moyen de paiement.',
  'account_edit.payments.credits.add_credit_card': 'Ajouter une carte bancaire',
  'account_edit.payments.credits.add_credit_card.confirm_button_title': 'Enregistrer la carte',
  'account_edit.payments.credits.add_credit_card_add_failed':
    'La carte n’a pas pu être enregistrée',
  'account_edit.payments.credits.billing_add_text': 'Ajouter une adresse de facturation',
  'account_edit.payments.credits.billing_description':
    'Utilisées pour traiter les versements et les paiements.',
  'account_edit.payments.credits.billing_title': 'Informations de facturation',
  'account_edit.payments.credits.navigation_title_checkout': 'Moyen de paiement',
  'account_edit.payments.credits.title': 'Paiements',
  'account_edit.payments.credits_list.description':
    'Les crédits sont valables pour les réservations aux États-Unis.',
  'account_edit.payments.credits_list.header': 'Crédits',
  'account_edit.payments.credits_list.title': 'Crédits Corvantia',
  'account_edit.payments.payment_methods.title': 'Moyens de paiement',
  'account_edit.payments.space_country_fetch_error': 'Le pays du lieu n’a pas pu être récupéré',
}
