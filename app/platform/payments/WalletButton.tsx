/*
 * Shows Stripe's wallet button once the native module is present and a key has arrived. Until then
 * development builds get the mock, and other builds get nothing.
 */
import { StyleSheet } from 'react-native'
import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { radiusTokens } from 'app/theme/radiusTokens'
import { MockWalletButton } from './MockWalletButton'
import type { WalletButtonProps } from './payments'
import { stripe, useHasStripe } from './stripePayments'

/** The button for Apple Pay and Google Pay, which prescribe its look. */
export function WalletButton(props: WalletButtonProps) {
  // Subscribes to the key's arrival, so a button mounted before `startStripe` has finished is
  // rendered again.
  const hasStripe = useHasStripe()
  if (!stripe || !hasStripe) return isDevBuild() ? <MockWalletButton {...props} /> : null
  return (
    <stripe.PlatformPayButton
      type={stripe.PlatformPay.ButtonType.Pay}
      appearance={stripe.PlatformPay.ButtonStyle.Black}
      borderRadius={radiusTokens.rounded4}
      disabled={props.disabled}
      onPress={() => void props.onPress()}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({ button: { width: '100%', height: 48 } })
