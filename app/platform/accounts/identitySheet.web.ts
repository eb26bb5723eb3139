import type { ImageRequireSource } from 'react-native'
import { arePaymentsMocked } from 'app/platform/payments/paymentService'
import { getAppNeededText } from 'app/platform/payments/unavailablePayments'
import { showDialog } from 'app/platform/views/dialog'
import type { IdentitySheetStatus } from './identitySheetStatus'
import { mockIdentitySheet } from './mockIdentitySheet'

/** The service has no sheet for browsers. */
export async function presentIdentitySheet(
  _sessionId: string,
  _ephemeralKeySecret: string,
  _logo: ImageRequireSource,
): Promise<IdentitySheetStatus> {
  if (arePaymentsMocked()) return mockIdentitySheet()
  await showDialog('', getAppNeededText())
  return 'FlowCanceled'
}
