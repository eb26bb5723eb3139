export const screensCheckout = {
  'screens.checkout.cancellation_policy_bottom_sheet.title': 'Cancellation policy',
}
