import type { StyleProp, ViewStyle } from 'react-native'

export type PdfViewProps = {
  url: string
  onLoad: () => void
  onError: () => void
  style?: StyleProp<ViewStyle>
}
