import { useState } from 'react'
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native'

/**
 * Clamps a text to some lines. Browsers don't tell a text's lines, so that its height counts them,
 * in lines that grow with the user's font size.
 */
export function useReadMore(lines = 4, lineHeight = 24) {
  const { fontScale } = useWindowDimensions()
  const [textShown, setTextShown] = useState(false)
  const [showMoreButton, setShowMoreButton] = useState(false)
  return {
    numberOfLines: textShown ? undefined : lines,
    textShown,
    showMoreButton,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const laidOut = Math.round(nativeEvent.layout.height / (lineHeight * fontScale))
      setShowMoreButton(laidOut >= lines)
    },
    toggleNumberOfLines: () => setTextShown(!textShown),
  }
}
