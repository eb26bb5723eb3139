export const screensCheckout = {
  'screens.checkout.cancellation_policy.title': 'Política de cancelación',
  'screens.checkout.errors.booking_duplicated.button.got_it': 'Entendido',
  'screens.checkout.label.pay_part_now_line_item': 'Recargo por pago fraccionado',
}
