import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'

/**
 * Stands first in a screen that is drawn ahead. The navigator takes the size from a hidden screen;
 * with it the screen is measured before it opens, and not in the middle of that.
 */
export function MeasureWhileHidden() {
  const mark = useRef<View & HTMLElement>(null)
  useLayoutEffect(() => {
    let card = mark.current!.parentElement
    while (card && card.style.display !== 'none') card = card.parentElement
    card?.style.setProperty('display', 'flex')
  }, [])
  return <View ref={mark} />
}
