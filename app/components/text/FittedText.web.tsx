import { useState } from 'react'
import { StyleSheet, Text, type LayoutChangeEvent, type TextProps } from 'react-native'

/** One line of text, in a smaller font when it is too wide for its line. */
export function FittedText(props: TextProps) {
  // Another text starts again at the full size.
  return <ShrinkingText key={String(props.children)} {...props} />
}

/** Browsers can't shrink a text by themselves. */
function ShrinkingText({ style, ...props }: TextProps) {
  const [scale, setScale] = useState(1)
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {}
  const fit = ({ nativeEvent }: LayoutChangeEvent) => {
    const { clientWidth, scrollWidth } = nativeEvent.target as unknown as HTMLElement
    if (scrollWidth > clientWidth) setScale((scale * clientWidth) / scrollWidth)
  }
  return (
    <Text
      {...props}
      numberOfLines={1}
      onLayout={fit}
      style={[style, { fontSize: fontSize * scale }]}
    />
  )
}
