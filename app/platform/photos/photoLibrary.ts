import { Platform } from 'react-native'
import {
  launchCamera,
  launchImageLibrary,
  type ImageLibraryOptions,
  type ImagePickerResponse,
} from 'react-native-image-picker'
import { textsUnder } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import type { PickedMedia, PickedPhoto } from './pickedMedia'
import { sanitizePickedFiles } from './sanitizePickedFiles'

async function read({ assets = [], errorCode, errorMessage }: ImagePickerResponse) {
  if (errorCode) throw new Error(errorMessage ?? errorCode)
  return sanitizePickedFiles(assets)
}

/**
 * iPhones store photos as HEIC, which few other devices can show, and would return them with a wrong file
 * name.
 */
const pick = async (options: ImageLibraryOptions) =>
  read(await launchImageLibrary({ ...options, assetRepresentationMode: 'compatible' }))

/** Lets the user pick one photo, scaled down to fit a square of `maxSize`. Undefined when cancelled. */
export async function pickPhoto(maxSize: number): Promise<PickedPhoto | undefined> {
  const [photo] = await pick({ mediaType: 'photo', maxWidth: maxSize, maxHeight: maxSize })
  // Android's picker converts HEIC photos to JPEG, but leaves a scaled one its former type.
  return photo && { ...photo, type: photo.type?.replace(/hei[cf]$/, 'jpeg') }
}

/** Lets the user pick up to `max` photos, in their own size; browsers have no limit. Empty when cancelled. */
export const pickPhotos = (max: number): Promise<PickedPhoto[]> =>
  pick({ mediaType: 'photo', selectionLimit: max })

/** Lets the user pick up to `max` photos and videos, as `pickPhotos` does. */
export const pickMedia = (max: number): Promise<PickedMedia[]> =>
  pick({ mediaType: 'mixed', selectionLimit: max })

/** Android's camera takes either photos or videos. Undefined when the user cancels. */
async function askWhatToCapture() {
  const text = textsUnder('messages_chat.attachment_picker')
  const video = text('record_video')
  const photo = text('take_photo')
  const buttons = [{ text: video }, { text: photo }]
  const answer = await showDialog(text('camera'), '', buttons, { cancelable: true })
  return answer && (answer === video ? 'video' : 'photo')
}

/** Lets the user take a photo or a video. Empty when cancelled. */
export async function captureMedia(): Promise<PickedMedia[]> {
  const mediaType = Platform.OS === 'android' ? await askWhatToCapture() : 'mixed'
  return mediaType ? read(await launchCamera({ mediaType, cameraType: 'back' })) : []
}
