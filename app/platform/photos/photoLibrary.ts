import {
  launchCamera,
  launchImageLibrary,
  type ImageLibraryOptions,
  type ImagePickerResponse,
} from 'react-native-image-picker'
import type { PickedMedia, PickedPhoto } from './pickedMedia'

function read({ assets, errorCode, errorMessage }: ImagePickerResponse): PickedMedia[] {
  if (errorCode) throw new Error(errorMessage ?? errorCode)
  return assets ?? []
}

const pick = async (options: ImageLibraryOptions) => read(await launchImageLibrary(options))

/** Lets the user pick one photo, scaled down to fit a square of `maxSize`. Nothing when cancelled. */
export async function pickPhoto(maxSize: number): Promise<PickedPhoto | undefined> {
  const photos = await pick({ mediaType: 'photo', maxWidth: maxSize, maxHeight: maxSize })
  return photos[0]
}

/** Lets the user pick up to `most` photos, each as it is; a browser, any number. None when cancelled. */
export const pickPhotos = (most: number): Promise<PickedPhoto[]> =>
  pick({ mediaType: 'photo', selectionLimit: most })

/** The same for photos and videos. */
export const pickMedia = (most: number): Promise<PickedMedia[]> =>
  pick({ mediaType: 'mixed', selectionLimit: most })

/** Lets the user take a photo or a video. None when cancelled. */
export const captureMedia = async (): Promise<PickedMedia[]> =>
  read(await launchCamera({ mediaType: 'mixed', cameraType: 'back' }))
