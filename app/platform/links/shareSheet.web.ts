import { copyText } from 'app/platform/device/clipboard'
import { showDialog } from 'app/platform/views/dialog'

export type Shared = { title: string; url: string }

/** Copies the address where the browser cannot share. */
export async function openShareSheet({
  title,
  url,
}: Shared): Promise<{ activityType?: string | null }> {
  if (!('share' in navigator)) {
    try {
      await copyText(url)
      return { activityType: 'copy' }
    } catch {
      // Not every page may copy: then the user does.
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
