/*
 * Asks for storage permission, then downloads the menu and shares it, while the returned state
 * tells the caller whether a download is running and how far it has come.
 */
import { useState } from 'react'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized, textsUnder } from 'app/i18n/localized'
import { downloadAndShareFile, requestStoragePermission } from 'app/platform/links/shareFile'
import { showDialog } from 'app/platform/views/dialog'

type Menu = { menuUrl: string; isPdf: boolean }

/** Downloads a venue's menu and opens the share dialog. */
export function useDownloadAndShare({ menuUrl, isPdf }: Menu) {
  const [isDownloading, setIsDownloading] = useState(false)
  const [progress, setProgress] = useState(0)

  async function downloadAndShare() {
    // A refusal ends here with a dialog, before the download state is touched.
    if (!(await requestStoragePermission())) {
      const text = textsUnder('common.errors.write_permissions')
      return void showDialog(text('title'), text('subtitle'))
    }
    // Clears the progress left by an earlier download.
    setProgress(0)
    setIsDownloading(true)
    try {
      // The name is the last part of the path: "menus/lunch.pdf?v=2" gives "lunch.pdf". If the
      // address ends in a slash, that part is empty and "menu" is used.
      await downloadAndShareFile({
        url: menuUrl,
        name:
          menuUrl
            .replace(/[?#].*/, '')
            .split('/')
            .at(-1) || 'menu',
        mimeType: isPdf ? 'application/pdf' : 'image/*',
        onProgress: setProgress,
      })
    } catch (error) {
      const message = reportFailure('downloadAndShareFSVMenu', error)
      void showDialog(localized('common.errors.download_failed'), message)
    }
    // Reached after a failure as well, because the catch block doesn't rethrow.
    setIsDownloading(false)
  }
  return { downloadAndShare, isDownloading, progress }
}
