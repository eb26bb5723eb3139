import type { StyleProp, ViewStyle } from 'react-native'

/** The props of every named icon. Those with a fixed drawing ignore some of them. */
export type IconProperties = {
  width?: number
  height?: number
  color?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  viewBox?: string
  /** The solid variant, where an icon has one. */
  filled?: boolean
}
