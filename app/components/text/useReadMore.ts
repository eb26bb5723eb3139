import { useState } from 'react'
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native'

/**
 * Clamps a text to some lines. Browsers don't report how many lines a text has, so this is computed from its
 * height and the line height, which grows with the user's font size.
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
      const lineCount = Math.round(nativeEvent.layout.height / (lineHeight * fontScale))
      setShowMoreButton(lineCount >= lines)
    },
    toggleNumberOfLines: () => setTextShown(!textShown),
  }
}
