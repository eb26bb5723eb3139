import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { Payments } from './payments'

export const getAppNeededText = () => localized('components.payments.app_needed')

const refused = async () => ({ error: { message: 'Missing in browsers' } })

/** The server still charges saved cards; whatever else the payment service does takes the phone's app. */
export const absentPayments: Payments = {
  setUpPaymentSheet: async () => ({}),
  async presentPaymentSheet() {
    await showDialog('', getAppNeededText())
    return refused()
  },
  confirmPaymentSheet: refused,
  isWalletSupported: async () => false,
  hasSheet: false,
  createWalletMethod: refused,
  createCardToken: refused,
  confirmCardSetup: refused,
  confirmCardPayment: refused,
}
