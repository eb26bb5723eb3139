import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { typography } from 'app/theme/typography'
import { ReadMoreButton } from './ReadMoreButton'
import { useReadMore } from './useReadMore'

type Properties = {
  children: string
  lines?: number
  style?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<TextStyle>
  /** Called when the user opens the text, not when it is closed again. */
  onExpand?: () => void
  testID?: string
}

/** A text that shows its first lines until the user wants the rest. */
export function ReadMoreText({
  children,
  lines,
  style,
  buttonStyle,
  onExpand,
  testID,
}: Properties) {
  const textStyle = StyleSheet.flatten([typography.body2, style])
  const { numberOfLines, textShown, showMoreButton, onLayout, toggleNumberOfLines } = useReadMore(
    lines,
    textStyle.lineHeight,
  )
  const toggle = () => {
    if (!textShown) onExpand?.()
    toggleNumberOfLines()
  }
  return (
    <>
      <Text numberOfLines={numberOfLines} onLayout={onLayout} style={textStyle} testID={testID}>
        {children}
      </Text>
      {showMoreButton && (
        <ReadMoreButton textShown={textShown} toggleNumberOfLines={toggle} style={buttonStyle} />
      )}
    </>
  )
}
