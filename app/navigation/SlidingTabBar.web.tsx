import { useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useReducedMotion } from 'app/platform/device/reducedMotion'

type Props = ViewProps & { isShown: boolean }

/** Slides the tab bar in and out with a CSS transition. Once rendered, it stays mounted. */
export function SlidingTabBar({ isShown, style, ...props }: Props) {
  const isMotionReduced = useReducedMotion()
  const [isRendered, setIsRendered] = useState(isShown)
  if (isShown && !isRendered) setIsRendered(true)
  if (!isRendered) return null
  return (
    <View
      {...props}
      style={[style, !isMotionReduced && styles.sliding, !isShown && styles.hidden]}
    />
  )
}

const styles = StyleSheet.create({
  // The bar becomes invisible at the end of the transition, so that no key press reaches it.
  sliding: { transitionProperty: 'transform, visibility', transitionDuration: '300ms' } as object,
  hidden: { transform: [{ translateY: '100%' }], visibility: 'hidden' } as object,
})
