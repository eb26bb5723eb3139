import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { IdentitySheetStatus } from './identitySheetStatus'

/** Mocks Stripe's identity sheet by a dialog with its three outcomes. */
export async function mockIdentitySheet(): Promise<IdentitySheetStatus> {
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
