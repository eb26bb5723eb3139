import { Image } from 'react-native'
import type { PictureProps } from './pictureProps'

/** A decorative image that covers its box. Screen readers ignore it. */
export const Picture = (picture: PictureProps) => <Image {...picture} />
