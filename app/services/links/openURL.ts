import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { canOpenAddress, openAddress } from 'app/platform/links/openAddress'
import { showDialog } from 'app/platform/views/dialog'

/** Opens an outside address in the given way, and says so if that fails. */
export async function openOrShowError(address: string, open: (address: string) => Promise<void>) {
  try {
    await open(address)
  } catch (error) {
    reportFailure('openURL', error)
    void showDialog(
      localized('common.linking.error_alert.title'),
      localized('common.linking.error_alert.message') + address,
    )
  }
}

/**
 * As long as somebody may take for a second press on the same link. Buttons lock themselves while their
 * work runs, but this work ends before the other app has come to the front.
 */
const DOUBLE_PRESS = 500

let last = { address: '', time: -DOUBLE_PRESS }

/**
 * Opens an outside address, a double press on its link only once. One that the phone has no app for
 * is passed over in silence.
 */
export async function openURL(address: string) {
  const time = performance.now()
  if (address === last.address && time - last.time < DOUBLE_PRESS) return
  last = { address, time }
  await openOrShowError(address, async () => {
    if (address && (await canOpenAddress(address))) await openAddress(address)
  })
}
