import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Whether a list is scrolled by more than `top`, for the `AnimatedHeader` above it. Spread `scrollProps` onto the
 * list. Reset the flag when the screen returns with its content at the top.
 */
export function useIsScrolled(top = 30) {
  const [isScrolled, setIsScrolled] = useState(false)
  return {
    isScrolled,
    setIsScrolled,
    scrollProps: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setIsScrolled(nativeEvent.contentOffset.y > top),
    },
  }
}
