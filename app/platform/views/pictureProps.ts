import type { ImageStyle, StyleProp } from 'react-native'

export type PictureProps = {
  source: { uri?: string; cache?: 'force-cache' }
  style?: StyleProp<ImageStyle>
  testID?: string
}
