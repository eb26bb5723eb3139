export const accountEdit = {
  'account_edit.billing_form.city': 'Ciudad',
  'account_edit.billing_form.city.placeholder': 'Ciudad',
  'account_edit.billing_form.country': 'País',
  'account_edit.billing_form.country.placeholder': 'País',
  'account_edit.billing_form.state': 'Provincia',
  'account_edit.billing_form.state.placeholder': 'Provincia',
  'account_edit.billing_form.street': 'Dirección',
  'account_edit.billing_form.street.placeholder': 'Dirección',
  'account_edit.billing_form.title': 'Dirección de facturación',
  'account_edit.billing_form.unit': 'Dirección (línea 2)',
  'account_edit.billing_form.unit.placeholder': 'Dirección',
  'account_edit.billing_form.zip': 'Código postal',
  'account_edit.billing_form.zip.placeholder': 'Código postal',
  'account_edit.billing_form_errors.enter_area': 'Introduce una zona',
  'account_edit.billing_form_errors.enter_city': 'Introduce una ciudad',
  'account_edit.billing_form_errors.enter_city_town': 'Introduce una ciudad o localidad',
  'account_edit.billing_form_errors.enter_city_ward_town_village':
    'Introduce una ciudad, un distrito o una localidad',
  'account_edit.billing_form_errors.enter_district': 'Introduce un distrito',
  'account_edit.billing_form_errors.enter_street_address': 'Introduce una dirección',
  'account_edit.billing_form_errors.enter_suburb': 'Introduce un barrio',
  'account_edit.billing_form_errors.enter_valid_pin_code': 'Introduce un código postal válido',
  'account_edit.billing_form_errors.enter_valid_post_code': 'Introduce un código postal válido',
  'account_edit.billing_form_errors.enter_valid_postal_code': 'Introduce un código postal válido',
  'account_edit.billing_form_errors.enter_valid_zip_code': 'Introduce un código postal válido',
  'account_edit.billing_form_errors.enter_ward': 'Introduce un distrito',
  'account_edit.billing_form_errors.select_country': 'Selecciona un país',
  'account_edit.billing_form_errors.select_county': 'Selecciona un condado',
  'account_edit.billing_form_errors.select_emirate': 'Selecciona un emirato',
  'account_edit.billing_form_errors.select_governorate': 'Selecciona una gobernación',
  'account_edit.billing_form_errors.select_prefecture': 'Selecciona una prefectura',
  'account_edit.billing_form_errors.select_province': 'Selecciona una provincia',
  'account_edit.billing_form_errors.select_region': 'Selecciona una región',
  'account_edit.billing_form_errors.select_state': 'Selecciona un estado',
  'account_edit.billing_form_errors.select_state_territory': 'Selecciona un estado o territorio',
  'account_edit.payments.billing_create_error': 'No se ha podido crear la dirección de facturación',
  'account_edit.payments.billing_fetch_error':
    'No se ha podido obtener la dirección de facturación',
  'account_edit.payments.billing_update_error':
    'No se ha podido actualizar la dirección de facturación',
  'account_edit.payments.billing_update_successfull':
    'Tu dirección de facturación se ha actualizado.',
  'account_edit.payments.cards.exceptions.api_connection_error':
    'No se puede completar la operación de Stripe por un error de conexión.',
  'account_edit.payments.cards.exceptions.api_error':
    'No se puede completar la operación de Stripe por un error del servicio.',
  'account_edit.payments.cards.exceptions.authentication_error':
    'No se puede completar la operación de Stripe por un error de autenticación.',
  'account_edit.payments.cards.exceptions.cannot_add_new_card':
    'No se puede añadir la tarjeta en este momento.',
  'account_edit.payments.cards.exceptions.card_error':
    'No se puede completar la operación de Stripe por un error en los datos de la tarjeta.',
  'account_edit.payments.cards.exceptions.idempotency_error':
    'No se puede completar la operación de Stripe por un error del servicio.',
  'account_edit.payments.cards.exceptions.invalid_request_error':
    'No se puede completar la operación de Stripe porque la solicitud tiene parámetros no válidos.',
  'account_edit.payments.cards.exceptions.rate_limit_error':
    'No se puede completar la operación de Stripe porque hay demasiadas solicitudes.',
  'account_edit.payments.checkout.error_message': 'Selecciona un método de pago.',
  'account_edit.payments.credits.add_credit_card': 'Añadir tarjeta de crédito',
  'account_edit.payments.credits.add_credit_card.confirm_button_title':
    'Guardar tarjeta de crédito',
  'account_edit.payments.credits.add_credit_card_add_failed':
    'No se puede guardar la tarjeta de crédito',
  'account_edit.payments.credits.billing_add_text': 'Añadir dirección de facturación',
  'account_edit.payments.credits.billing_description': 'Se usan para tramitar cobros y pagos.',
  'account_edit.payments.credits.billing_title': 'Datos de facturación',
  'account_edit.payments.credits.navigation_title_checkout': 'Elige un método de pago',
  'account_edit.payments.credits.title': 'Pagos',
  'account_edit.payments.credits_list.description':
    'Los créditos son válidos para reservas en Estados Unidos.',
  'account_edit.payments.credits_list.header': 'Créditos',
  'account_edit.payments.credits_list.title': 'Créditos Corvantia',
  'account_edit.payments.payment_methods.title': 'Métodos de pago',
  'account_edit.payments.space_country_fetch_error': 'No se ha podido obtener el país del espacio',
}
