import { copyText } from 'app/platform/device/clipboard'
import { showDialog } from 'app/platform/views/dialog'

export type Shared = { title: string; url: string }

/** Copies the URL if the browser can't share. */
export async function openShareSheet({
  title,
  url,
}: Shared): Promise<{ activityType?: string | null }> {
  if (!('share' in navigator)) {
    try {
      await copyText(url)
      return { activityType: 'copy' }
    } catch {
      // The page can't copy either: the dialog shows the URL to the user.
      await showDialog(title, url)
      return {}
    }
  }
  try {
    await navigator.share({ title, url })
  } catch (error) {
    // The user closed the sheet.
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error
  }
  return {}
}
