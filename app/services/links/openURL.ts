import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { canOpenUrl, openExternalUrl } from 'app/platform/links/openExternalUrl'
import { showDialog } from 'app/platform/views/dialog'

/** Opens an external URL with the given function, and shows an error dialog if that fails. */
export async function openOrShowError(url: string, open: (url: string) => Promise<void>) {
  try {
    await open(url)
  } catch (error) {
    reportFailure('openURL', error)
    void showDialog(
      localized('common.linking.error_alert.title'),
      localized('common.linking.error_alert.message') + url,
    )
  }
}

/**
 * The longest time between the taps of a double tap, in milliseconds. Buttons are locked while their work runs, but
 * this work ends before the other app has come to the front.
 */
const DOUBLE_TAP = 500

let last = { url: '', time: -DOUBLE_TAP }

/** Opens an external URL, and ignores the second tap of a double tap. Does nothing if the phone has no app for it. */
export async function openURL(url: string) {
  const time = performance.now()
  if (url === last.url && time - last.time < DOUBLE_TAP) return
  last = { url, time }
  await openOrShowError(url, async () => {
    if (url && (await canOpenUrl(url))) await openExternalUrl(url)
  })
}
