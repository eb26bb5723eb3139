import { Image, type ImageSourcePropType } from 'react-native'

/** Loads one of the app's own images before it is rendered. */
export const preloadImage = (image: ImageSourcePropType) =>
  void Image.prefetch((image as { uri: string }).uri).catch(() => {})
