/*
 * Browsers get the mock button while payments are mocked, and no wallet button otherwise.
 */
import { MockWalletButton } from './MockWalletButton'
import type { WalletButtonProps } from './payments'
import { arePaymentsMocked } from './paymentService'

export const WalletButton = (props: WalletButtonProps) =>
  arePaymentsMocked() ? <MockWalletButton {...props} /> : null
