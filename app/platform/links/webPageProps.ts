import type { StyleProp, ViewStyle } from 'react-native'

export type WebPageProps = {
  url: string
  /** The page leads to another address. */
  onLeave?: () => void
  style?: StyleProp<ViewStyle>
}
