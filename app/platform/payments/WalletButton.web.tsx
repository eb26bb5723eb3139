export { PlayedWalletButton as WalletButton } from './PlayedWalletButton'
