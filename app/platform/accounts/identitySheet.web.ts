import type { ImageRequireSource } from 'react-native'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { IdentitySheetStatus } from './identitySheetStatus'

/** The service has no sheet for browsers: a dialog plays it, with its three ends. */
export async function presentIdentitySheet(
  _sessionId: string,
  _ephemeralKeySecret: string,
  _logo: ImageRequireSource,
): Promise<IdentitySheetStatus> {
  const completed = localized('screens.verify_identity.verify_button')
  const failed = localized('manage_booking.booking_details.payment_statuses.failed')
  const canceled = localized('common.actions.alerts.cancel')
  const pressed = await showDialog('Stripe Identity', '', [
    { text: completed },
    { text: failed, style: 'destructive' },
    { text: canceled, style: 'cancel' },
  ])
  if (pressed === completed) return 'FlowCompleted'
  return pressed === failed ? 'FlowFailed' : 'FlowCanceled'
}
