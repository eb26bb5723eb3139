import { useRef, useState } from 'react'
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'

/** Text on one line or so many, in a smaller font when it does not fit there. */
export function FittedText(props: TextProps) {
  // Another text starts again at the full size.
  return <ShrinkingText key={String(props.children)} {...props} />
}

// A word that is too long makes the text smaller and is not broken.
const wholeWords = { wordWrap: 'normal' } as TextStyle

/** How many times too large a text is for its lines. */
function getExcess(element: HTMLElement, lines: number) {
  const { clientWidth, scrollWidth, clientHeight, scrollHeight } = element
  // Browsers round both, and would cut off a text that is too wide by a fraction.
  const width = scrollWidth > clientWidth ? (scrollWidth + 1) / clientWidth : 1
  if (lines === 1) return width
  // A font may reach a little beyond its lines; only whole lines too many count. Smaller letters
  // make shorter lines and more of them.
  const needed = Math.round((scrollHeight / clientHeight) * lines)
  return Math.max(width, Math.sqrt(needed / lines))
}

/** Browsers can't shrink a text by themselves. */
function ShrinkingText({ style, numberOfLines = 1, ...props }: TextProps) {
  const ref = useRef<Text>(null)
  const [scale, setScale] = useState(1)
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {}
  const fit = () => {
    const excess = getExcess(ref.current as unknown as HTMLElement, numberOfLines)
    if (excess > 1) setScale(scale / excess)
  }
  const size = { fontSize: fontSize * scale, ...(lineHeight && { lineHeight: lineHeight * scale }) }
  return (
    <Text
      {...props}
      ref={ref}
      numberOfLines={numberOfLines}
      onLayout={fit}
      style={[style, size, wholeWords]}
    />
  )
}
