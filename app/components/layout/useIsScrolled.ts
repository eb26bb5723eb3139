import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Whether a list has left its top, as the `AnimatedHeader` above it needs to know; up to the offset
 * `top` it counts as being there. Lay `scrollProps` on that list; reset the flag when the screen comes
 * back with its content at the top.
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
