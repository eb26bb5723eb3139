import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { Payments } from './payments'

export const getAppNeededText = () => localized('components.payments.app_needed')

const unavailable = async () => ({ error: { message: 'Missing in browsers' } })

/**
 * Where the payment service is unavailable, as in browsers: the server still charges saved cards, and
 * anything else needs the phone's app.
 */
export const unavailablePayments: Payments = {
  setUpPaymentSheet: async () => ({}),
  async presentPaymentSheet() {
    await showDialog('', getAppNeededText())
    return unavailable()
  },
  confirmPaymentSheet: unavailable,
  isWalletSupported: async () => false,
  hasSheet: false,
  createWalletMethod: unavailable,
  createCardToken: unavailable,
  confirmCardSetup: unavailable,
  confirmCardPayment: unavailable,
}
