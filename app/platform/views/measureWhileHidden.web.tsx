import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'

/**
 * Comes first in a pre-rendered screen. The navigator hides that by `display: none`, which leaves it without
 * a size. This overrides it, so that the screen is measured before it opens, and not while it opens.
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
