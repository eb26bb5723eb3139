import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { canOpenAddress, openAddress } from 'app/platform/links/openAddress'

/** Opens an outside address. One that the phone has no app for is passed over in silence. */
export async function openURL(address: string) {
  try {
    if (address && (await canOpenAddress(address))) await openAddress(address)
  } catch (error) {
    reportFailure('openURL', error)
    void showDialog(
      localized('common.linking.error_alert.title'),
      localized('common.linking.error_alert.message') + address,
      [{ text: localized('common.actions.alerts.ok') }],
      { cancelable: false },
    )
  }
}
