import { useEffect, useState } from 'react'
import type { ViewProps } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const SLIDE_MS = 300

type Props = ViewProps & { isShown: boolean }

/**
 * Slides the tab bar in and out at the bottom edge. Reanimated's exit animations copy the view and measure the page,
 * which would delay every screen that opens over the bar.
 */
export function SlidingTabBar({ isShown, style, ...props }: Props) {
  const [isRendered, setIsRendered] = useState(isShown)
  if (isShown && !isRendered) setIsRendered(true)

  const offset = useSharedValue(1)
  useEffect(() => {
    offset.set(
      withTiming(isShown ? 0 : 1, { duration: SLIDE_MS }, (isOver) => {
        if (isOver && !isShown) scheduleOnRN(setIsRendered, false)
      }),
    )
  }, [offset, isShown])

  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: `${100 * offset.get()}%` }],
  }))
  return isRendered && <Animated.View {...props} style={[style, sliding]} />
}
