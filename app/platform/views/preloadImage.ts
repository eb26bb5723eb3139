import type { ImageSourcePropType } from 'react-native'

/** Phones have the app's own images already. */
export const preloadImage = async (_image: ImageSourcePropType) => true
