export const checkoutScreen = {
  'checkout_screen.alcohol_consumed.label': 'Consumo de alcohol',
  'checkout_screen.billing.checkout': 'Añadir método de pago',
  'checkout_screen.billing.select_province_message':
    'Selecciona tu provincia o territorio para continuar.',
  'checkout_screen.corvantia_credits.applied': 'Has usado',
  'checkout_screen.corvantia_credits.apply': 'Usar',
  'checkout_screen.corvantia_credits.disabled':
    'Puedes usar los Créditos Corvantia si pagas ahora el importe completo.',
  'checkout_screen.corvantia_credits.to_booking': 'en esta reserva',
  'checkout_screen.cv_credits.apply_credits': 'Usar créditos',
  'checkout_screen.cv_credits.remove': 'Quitar',
  'checkout_screen.error.booking':
    'No hemos podido autorizar tu tarjeta, así que tu reserva no se ha enviado. Comprueba tu método de pago e inténtalo de nuevo.',
  'checkout_screen.error.fraud_no_auth':
    'No hemos podido autorizar tu pago. Contacta con nuestro equipo de soporte para completar la reserva.',
  'checkout_screen.errors.amount_changed':
    'El importe ha cambiado entretanto y no se ha enviado nada. Compruébalo e inténtalo de nuevo.',
  'checkout_screen.errors.booking_changed':
    'La reserva ha cambiado entretanto y no se ha enviado nada. Compruébala e inténtalo de nuevo.',
  'checkout_screen.errors.failed_to_book_request':
    'No se ha podido enviar tu solicitud de reserva. Inténtalo de nuevo.',
  'checkout_screen.errors.unable_to_process_request':
    'No podemos tramitar tu solicitud en este momento. Inténtalo más tarde.',
}
