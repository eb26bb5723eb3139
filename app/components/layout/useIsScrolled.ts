import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** The offset up to which content counts as being at its top. */
const TOP = 30

/**
 * What an `AnimatedHeader` needs to know of the list below it. Lay `scrollProps` on that list; reset
 * the flag when the screen comes back with its content at the top.
 */
export function useIsScrolled() {
  const [isScrolled, setIsScrolled] = useState(false)
  return {
    isScrolled,
    setIsScrolled,
    scrollProps: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setIsScrolled(nativeEvent.contentOffset.y > TOP),
    },
  }
}
