import { Image } from 'react-native'
import type { PictureProps } from './pictureProps'

/** A picture that covers its box and says nothing to a screen reader. */
export const Picture = (picture: PictureProps) => <Image {...picture} />
