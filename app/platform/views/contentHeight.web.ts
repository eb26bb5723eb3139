import type { TextInputProps } from 'react-native'

/** A browser's field counts its own height in, and would never get lower again. */
export const contentHeightEvents = (report: (height: number) => void): TextInputProps => ({
  onChange({ nativeEvent }) {
    const field = nativeEvent.target as unknown as HTMLTextAreaElement
    const { height } = field.style
    field.style.height = '0px'
    const contentHeight = field.scrollHeight
    field.style.height = height
    report(contentHeight)
  },
})
