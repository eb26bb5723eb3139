import { useRef, useState } from 'react'
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'

/** Text that shrinks to fit into `numberOfLines`, by default one. */
export function FittedText(props: TextProps) {
  // The key remounts it for another text, which starts again at the full size.
  return <ShrinkingText key={String(props.children)} {...props} />
}

// A word that is too long shrinks the text instead of being broken.
const wholeWords = { wordWrap: 'normal' } as TextStyle

/** The factor by which a text is too large for its lines. */
function getExcess(element: HTMLElement, lines: number) {
  const { clientWidth, scrollWidth, clientHeight, scrollHeight } = element
  // Browsers round both widths: without the extra pixel, a text that is a fraction too wide would be cut off.
  const width = scrollWidth > clientWidth ? (scrollWidth + 1) / clientWidth : 1
  if (lines === 1) return width
  // Characters may overflow their lines a little, so only whole extra lines count. The square root, since a smaller
  // font makes lines lower and also fits more text into each.
  const needed = Math.round((scrollHeight / clientHeight) * lines)
  return Math.max(width, Math.sqrt(needed / lines))
}

/** Browsers have no `adjustsFontSizeToFit`. */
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
