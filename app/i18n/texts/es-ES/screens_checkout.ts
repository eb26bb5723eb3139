export const screensCheckout = {
  'screens.checkout.button.confirm_and_pay': 'Confirmar y pagar',
  'screens.checkout.button.pay_with': 'Pagar con',
  'screens.checkout.button.request_to_book': 'Solicitar reserva',
  'screens.checkout.cancellation_policy.title': 'Política de cancelación',
  'screens.checkout.cancellation_policy_bottom_sheet.title': 'Política de cancelación',
  'screens.checkout.errors.booking_duplicated.button.go_inbox': 'Ir a Mensajes',
  'screens.checkout.errors.booking_duplicated.button.got_it': 'Entendido',
  'screens.checkout.errors.booking_duplicated.description':
    'Consulta los detalles en tus mensajes de Corvantia.',
  'screens.checkout.errors.booking_duplicated.title': 'Tu reserva ya se ha enviado.',
  'screens.checkout.errors.full_billing_address': 'Añade la dirección de facturación',
  'screens.checkout.hint.pay_today_new':
    'Paga {0} hoy (incluye un recargo de {1}) y después {2} el {3}.',
  'screens.checkout.hint.pay_today_new_without_fee': 'Paga {0} hoy y después {1} el {2}.',
  'screens.checkout.label.add_billing_province': 'Añade la provincia de facturación',
  'screens.checkout.label.choose_how_to_pay': 'Elige cómo pagar',
  'screens.checkout.label.pay_in_full_amount': 'Pagar {0} ahora',
  'screens.checkout.label.pay_part_now': 'Pagar una parte ahora y otra después',
  'screens.checkout.label.pay_part_now_line_item': 'Recargo por pago fraccionado',
  'screens.checkout.label.pay_with_klarna': 'Pagar con Klarna',
  'screens.checkout.label.pay_with_klarna.description':
    'Paga a plazos con Klarna. Pueden aplicarse intereses',
  'screens.checkout.split_payment.hint.instant_booking':
    'Después del pago, tu reserva se confirmará al instante.',
  'screens.checkout.split_payment.hint.request_to_book':
    'Al solicitar el espacio de {0}, se hará una retención en tu tarjeta. Si {1} acepta, tu reserva se confirmará y se hará el cargo en tu tarjeta.',
  'screens.checkout.split_payment.hint.request_to_book_for_credits':
    'Pagas esta reserva con tus créditos. Si {0} acepta, se confirmará; si no, los recuperarás.',
  'screens.checkout.split_payment.hint.request_to_book_with_klarna':
    'Pagas esta reserva con Klarna. Si {0} acepta, se confirmará; si no, no pagarás nada.',
  'screens.checkout.t&c.text_four': 'Política de cancelación y reembolso.',
  'screens.checkout.t&c.text_one': 'Entiendo y acepto ',
  'screens.checkout.t&c.text_three': ', que incluye la ',
  'screens.checkout.t&c.text_two': 'el Contrato de servicios de Corvantia',
  'screens.checkout.title.billing.country': 'País de facturación',
  'screens.checkout.title.billing_province': 'Provincia de facturación',
  'screens.checkout.title.corvantia_credits': 'Créditos Corvantia',
}
