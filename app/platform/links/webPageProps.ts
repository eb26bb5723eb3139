import type { StyleProp, ViewStyle } from 'react-native'

export type WebPageProps = {
  url: string
  /** The page navigates to another URL. */
  onLeave?: () => void
  style?: StyleProp<ViewStyle>
}
