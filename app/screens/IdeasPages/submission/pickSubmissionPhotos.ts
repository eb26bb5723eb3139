import { selectImages } from 'app/components/photos/selectImage'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { SubmissionPhoto } from 'app/screens/IdeasPages/ideasRecords'

/** Up to ten photos. Empty if the guest cancels, or if the library can't be opened. */
export async function pickSubmissionPhotos(): Promise<SubmissionPhoto[]> {
  try {
    const photos = await selectImages()
    return photos.map(({ uri = '', fileName = '', fileSize }) => ({ uri, fileName, fileSize }))
  } catch {
    void showDialog(
      localized('common.exceptions.something_went_wrong_2'),
      localized('common.exceptions.something_went_wrong'),
    )
    return []
  }
}
