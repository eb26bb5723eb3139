import { maskScreenForSentry, unmaskScreenForSentry } from 'app/components/layout/privacyMask'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { askForCamera, checkCamera } from 'app/platform/photos/camera'
import { pickPhoto, pickPhotos } from 'app/platform/photos/photoLibrary'
import type { PickedPhoto } from 'app/platform/photos/pickedMedia'
import { showDialog } from 'app/platform/views/dialog'

const MAX_SIZE = 1024
const allowedImageTypes = ['image/jpg', 'image/png', 'image/jpeg', 'image/webp']

const showImageError = (reason: TextKey) =>
  void showDialog(localized('common.exceptions.something_went_wrong_2'), localized(reason))

/** The picker shows the user's own photos, which session replays must not record. */
async function pickMasked<T>(pick: () => Promise<T>) {
  maskScreenForSentry()
  try {
    return await pick()
  } finally {
    unmaskScreenForSentry()
  }
}

/** Lets the user pick a photo for a profile or an add-on. Returns null if there is no usable one. */
export async function selectImage() {
  const photo = await pickMasked(() => pickPhoto(MAX_SIZE))
  if (!photo) return null
  const { uri, fileName, fileSize, type = '' } = photo
  if (typeof fileSize !== 'number' || !uri) showImageError('common.exceptions.image_uploading')
  else if (!allowedImageTypes.includes(type)) {
    showImageError('common.exceptions.image_uploading.wrong_file_type')
  } else if (fileName) return { uri, fileName }
  return null
}

const MAX_FILES = 10

/** Lets the user pick up to ten files. Shows a message if there were more. */
export async function pickTen<File>(pick: (maxFiles: number) => Promise<File[]>) {
  const picked = await pick(MAX_FILES)
  if (picked.length > MAX_FILES) {
    NotifyUser(localizedWithArgs('common.exceptions.too_many_files', MAX_FILES), 'warning')
  }
  return picked.slice(0, MAX_FILES)
}

/** Returns the usable files of the picked ones. If some are left out, a message says why. */
export function keepUsable<File>(picked: PickedPhoto[], usable: File[]) {
  if (usable.length < picked.length) {
    const unreadable = picked.filter(({ uri }) => !uri)
    const arePhotos = unreadable.every(({ type }) => type?.startsWith('image/'))
    const reason: TextKey = !unreadable.length
      ? 'common.exceptions.image_uploading.wrong_file_type'
      : arePhotos
        ? 'common.exceptions.image_uploading'
        : 'common.exceptions.file_uploading'
    NotifyUser(localized(reason), 'warning')
  }
  return usable
}

const isUsable = ({ uri, fileName, fileSize, type = '' }: PickedPhoto) =>
  Boolean(uri && fileName) && fileSize != null && allowedImageTypes.includes(type)

/** Lets the user pick up to ten photos. */
export async function selectImages() {
  const photos = await pickMasked(() => pickTen(pickPhotos))
  return keepUsable(photos, photos.filter(isUsable))
}

/** Whether the camera may be used. Asks the user for the permission if that is still possible. */
export async function requestCameraPermission() {
  try {
    const permission = await checkCamera()
    return permission === 'granted' || (permission === 'denied' && (await askForCamera()))
  } catch {
    return false
  }
}
