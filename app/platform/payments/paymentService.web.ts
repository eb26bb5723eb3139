import type { PaymentSettings } from './payments'
import { offerWallet, playedPayments } from './playedPayments'

export async function startPayments({ publishableKey }: PaymentSettings) {
  offerWallet(!publishableKey)
}

/** A browser always plays them: a bank's questions about saved cards are all that it needs. */
export const payments = () => playedPayments
