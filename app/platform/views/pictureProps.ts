import type { ImageStyle, StyleProp } from 'react-native'

export type PictureProps = {
  source: { uri?: string; cache?: 'force-cache' }
  style?: StyleProp<ImageStyle>
  /** For files far larger than their box, which Android otherwise keeps in memory whole. */
  resizeMethod?: 'resize'
  testID?: string
}
