import { useRef, useState } from 'react'
import { StyleSheet, Text, type TextProps } from 'react-native'

/** One line of text, in a smaller font when it is too wide for its line. */
export function FittedText(props: TextProps) {
  // Another text starts again at the full size.
  return <ShrinkingText key={String(props.children)} {...props} />
}

/** Browsers can't shrink a text by themselves. */
function ShrinkingText({ style, ...props }: TextProps) {
  const ref = useRef<Text>(null)
  const [scale, setScale] = useState(1)
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {}
  const fit = () => {
    const { clientWidth, scrollWidth } = ref.current as unknown as HTMLElement
    if (scrollWidth > clientWidth) setScale((scale * clientWidth) / scrollWidth)
  }
  return (
    <Text
      {...props}
      ref={ref}
      numberOfLines={1}
      onLayout={fit}
      style={[style, { fontSize: fontSize * scale }]}
    />
  )
}
