/*
 * Lets the user pick a photo and returns its uri and file name, or null after a cancelled pick or
 * a refusal. The privacy mask goes on before the picker opens and comes off in finally, so a pick
 * that throws removes it too.
 */
import { localized } from 'app/i18n/localized'
import { maskScreenForSentry, unmaskScreenForSentry } from 'app/navigation/privacyMask'
import { showDialog } from 'app/platform/views/dialog'
import { pickPhoto } from 'app/platform/photos/photoLibrary'

const MAX_SIZE = 1024
export const allowedImageTypes = ['image/jpg', 'image/png', 'image/jpeg']

const refuse = (reason: string) =>
  void showDialog(localized('common.exceptions.something_went_wrong_2'), localized(reason), [
    { text: localized('common.actions.alerts.ok') },
  ])

/** Lets the user pick a photo for a profile or an add-on; null when there is none to use. */
export async function selectImage() {
  maskScreenForSentry()
  try {
    const photo = await pickPhoto(MAX_SIZE)
    if (!photo) return null
    // A missing type becomes an empty string, which the list doesn't contain, so the photo is
    // refused.
    const { uri, fileName, fileSize, type = '' } = photo
    if (typeof fileSize !== 'number') refuse('common.exceptions.image_uploading')
    else if (!allowedImageTypes.includes(type)) {
      refuse('common.exceptions.image_uploading.wrong_file_type')
    } else if (uri && fileName) return { uri, fileName }
    return null
  } finally {
    unmaskScreenForSentry()
  }
}
