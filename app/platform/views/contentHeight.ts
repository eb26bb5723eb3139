import type { TextInputProps } from 'react-native'

/** The events of a field of several lines that tell how high its text is. */
export const contentHeightEvents = (report: (height: number) => void): TextInputProps => ({
  onContentSizeChange: ({ nativeEvent }) => report(nativeEvent.contentSize.height),
})
