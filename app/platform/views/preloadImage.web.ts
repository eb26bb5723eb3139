import { Image, type ImageSourcePropType } from 'react-native'

/** Loads one of the app's own images before it is rendered. Returns false if that fails. */
export const preloadImage = (image: ImageSourcePropType) =>
  Image.prefetch((image as { uri: string }).uri).then(
    () => true,
    () => false,
  )
