import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'

/**
 * The first element of a pre-rendered screen. The navigator hides such a screen by `display: none`, which leaves
 * it without a size. This component overrides the style, so that the screen is measured before it opens.
 */
export function MeasureWhileHidden() {
  const marker = useRef<View & HTMLElement>(null)
  useLayoutEffect(() => {
    let card = marker.current!.parentElement
    while (card && card.style.display !== 'none') card = card.parentElement
    card?.style.setProperty('display', 'flex')
  }, [])
  return <View ref={marker} />
}
