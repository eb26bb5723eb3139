import { launchImageLibrary, type ImageLibraryOptions } from 'react-native-image-picker'

/** What the platform tells of a picked photo. */
export type PickedPhoto = {
  uri?: string
  fileName?: string
  /** In bytes. */
  fileSize?: number
  /** The MIME type. */
  type?: string
}

async function pick(options: ImageLibraryOptions): Promise<PickedPhoto[]> {
  const { assets, errorCode, errorMessage } = await launchImageLibrary(options)
  if (errorCode) throw new Error(errorMessage ?? errorCode)
  return assets ?? []
}

/** Lets the user pick one photo, scaled down to fit a square of `maxSize`. Nothing when cancelled. */
export async function pickPhoto(maxSize: number): Promise<PickedPhoto | undefined> {
  const photos = await pick({ mediaType: 'photo', maxWidth: maxSize, maxHeight: maxSize })
  return photos[0]
}

/** Lets the user pick up to `most` photos, each as it is. None when cancelled. */
export const pickPhotos = (most: number): Promise<PickedPhoto[]> =>
  pick({ mediaType: 'photo', selectionLimit: most })
