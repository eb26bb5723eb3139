import { launchImageLibrary } from 'react-native-image-picker'

/** What the platform tells of a picked photo. */
export type PickedPhoto = {
  uri?: string
  fileName?: string
  /** In bytes. */
  fileSize?: number
  /** The MIME type. */
  type?: string
}

/** Lets the user pick one photo, scaled down to fit a square of `maxSize`. Nothing when cancelled. */
export async function pickPhoto(maxSize: number): Promise<PickedPhoto | undefined> {
  const { assets, errorCode, errorMessage } = await launchImageLibrary({
    mediaType: 'photo',
    maxWidth: maxSize,
    maxHeight: maxSize,
  })
  if (errorCode) throw new Error(errorMessage ?? errorCode)
  return assets?.[0]
}
