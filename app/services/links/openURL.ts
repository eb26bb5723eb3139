import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { canOpenAddress, openAddress } from 'app/platform/links/openAddress'
import { showDialog } from 'app/platform/views/dialog'

/** Opens an external URL with the given function, and shows an error dialog if that fails. */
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
 * The longest time between the taps of a double tap, in milliseconds. Buttons are locked while their work runs, but
 * this work ends before the other app has come to the front.
 */
const DOUBLE_TAP = 500

let last = { address: '', time: -DOUBLE_TAP }

/** Opens an external URL, and ignores the second tap of a double tap. Does nothing if the phone has no app for it. */
export async function openURL(address: string) {
  const time = performance.now()
  if (address === last.address && time - last.time < DOUBLE_TAP) return
  last = { address, time }
  await openOrShowError(address, async () => {
    if (address && (await canOpenAddress(address))) await openAddress(address)
  })
}
