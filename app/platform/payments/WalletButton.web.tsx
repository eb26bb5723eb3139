import type { WalletButtonProps } from './payments'
import { arePaymentsPlayed } from './paymentService'
import { PlayedWalletButton } from './PlayedWalletButton'

export const WalletButton = (props: WalletButtonProps) =>
  arePaymentsPlayed() ? <PlayedWalletButton {...props} /> : null
