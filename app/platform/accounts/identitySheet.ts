import { Image, NativeModules, type ImageRequireSource } from 'react-native'
import type { IdentitySheetStatus } from './identitySheetStatus'

/** A build with the package @stripe/stripe-identity-react-native holds this native module. */
type IdentityModule = {
  initIdentityVerificationSheet(options: {
    sessionId: string
    ephemeralKeySecret: string
    brandLogo: { uri: string }
  }): Promise<unknown>
  presentIdentityVerificationSheet(): Promise<{ status: IdentitySheetStatus }>
}

const sdk = NativeModules.StripeIdentityReactNative as IdentityModule | undefined

/** Lets the user photograph their papers. It tells how far they got, not whether they passed. */
export async function presentIdentitySheet(
  sessionId: string,
  ephemeralKeySecret: string,
  logo: ImageRequireSource,
): Promise<IdentitySheetStatus> {
  if (!sdk) return 'FlowFailed'
  const brandLogo = Image.resolveAssetSource(logo)
  await sdk.initIdentityVerificationSheet({ sessionId, ephemeralKeySecret, brandLogo })
  const { status } = await sdk.presentIdentityVerificationSheet()
  return status
}
