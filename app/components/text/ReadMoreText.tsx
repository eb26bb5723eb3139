import { useState } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { typography } from 'app/theme/typography'
import { ReadMoreButton } from './ReadMoreButton'
import { useReadMore } from './useReadMore'

/** More characters than any screen shows on one line. */
const MAX_LINE = 500
/** An expanded text is rendered in chunks of this many characters: a very long one would block the UI. */
const CHUNK_SIZE = 20_000

type Props = {
  children: string
  lines?: number
  style?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<TextStyle>
  /** Called when the user opens the text, not when it is closed again. */
  onExpand?: () => void
  testID?: string
}

/** A text that is collapsed to its first lines until the user expands it. */
export function ReadMoreText({ children, lines, style, buttonStyle, onExpand, testID }: Props) {
  const textStyle = StyleSheet.flatten([typography.body2, style])
  const { numberOfLines, textShown, showMoreButton, onLayout, toggleNumberOfLines } = useReadMore(
    lines,
    textStyle.lineHeight,
  )
  const [chunkCount, setChunkCount] = useState(1)
  const length = numberOfLines ? numberOfLines * MAX_LINE : chunkCount * CHUNK_SIZE
  const hasMore = textShown && length < children.length

  const toggle = () => {
    if (hasMore) return setChunkCount(chunkCount + 1)
    if (!textShown) onExpand?.()
    setChunkCount(1)
    toggleNumberOfLines()
  }
  return (
    <>
      <Text numberOfLines={numberOfLines} onLayout={onLayout} style={textStyle} testID={testID}>
        {children.slice(0, length)}
      </Text>
      {showMoreButton && (
        <ReadMoreButton
          textShown={textShown && !hasMore}
          toggleNumberOfLines={toggle}
          style={buttonStyle}
        />
      )}
    </>
  )
}
