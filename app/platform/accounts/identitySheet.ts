import type * as Identity from '@stripe/stripe-identity-react-native'
import { Image, NativeModules, type ImageRequireSource } from 'react-native'
import { arePaymentsMocked } from 'app/platform/payments/paymentService'
import type { IdentitySheetStatus } from './identitySheetStatus'
import { mockIdentitySheet } from './mockIdentitySheet'

/** Checked here, because the package reports a missing native module only on first use. */
const sdk = NativeModules.StripeIdentityReactNative
  ? (require('@stripe/stripe-identity-react-native') as typeof Identity)
  : undefined

/** Lets the user photograph their ID. The status says whether they finished, not whether they passed. */
export async function presentIdentitySheet(
  sessionId: string,
  ephemeralKeySecret: string,
  logo: ImageRequireSource,
): Promise<IdentitySheetStatus> {
  if (arePaymentsMocked()) return mockIdentitySheet()
  if (!sdk) return 'FlowFailed'
  const brandLogo = Image.resolveAssetSource(logo)
  const { status } = await sdk.presentIdentityVerificationSheet({
    sessionId,
    ephemeralKeySecret,
    brandLogo,
  })
  return status
}
