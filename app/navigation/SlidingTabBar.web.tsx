import { useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

type Props = ViewProps & { isShown: boolean }

/** Slides the tab bar in and out with a CSS transition. Once rendered, it stays mounted. */
export function SlidingTabBar({ isShown, style, ...props }: Props) {
  const [isRendered, setIsRendered] = useState(isShown)
  if (isShown && !isRendered) setIsRendered(true)
  return isRendered && <View {...props} style={[style, styles.bar, !isShown && styles.hidden]} />
}

const styles = StyleSheet.create({
  // The bar becomes invisible at the end of the transition, so that no key press reaches it.
  bar: { transitionProperty: 'transform, visibility', transitionDuration: '300ms' } as object,
  hidden: { transform: [{ translateY: '100%' }], visibility: 'hidden' } as object,
})
