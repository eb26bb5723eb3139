import { useEffect, useState } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const SLIDE_MS = 300

/**
 * Slides the tab bar in and out of the screen's lower edge. The animations for views that go away copy
 * them and measure the page, which would hold up every screen that opens over the bar.
 */
export function useTabBarSlide(isShown: boolean) {
  const [isDrawn, setIsDrawn] = useState(isShown)
  if (isShown && !isDrawn) setIsDrawn(true)

  const away = useSharedValue(1)
  useEffect(() => {
    away.set(
      withTiming(isShown ? 0 : 1, { duration: SLIDE_MS }, (isOver) => {
        if (isOver && !isShown) scheduleOnRN(setIsDrawn, false)
      }),
    )
  }, [away, isShown])

  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: `${100 * away.get()}%` }],
  }))
  return { isDrawn, slideStyle }
}
