import type { StyleProp, ViewStyle } from 'react-native'

/** What every named icon accepts. Fixed drawings leave some of it unread. */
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
