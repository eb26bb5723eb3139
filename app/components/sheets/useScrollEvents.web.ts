import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Browsers have no event for the start of a drag. The app only scrolls to the top: other offsets are the user's. */
export const useScrollEvents = (onScroll: () => void) => ({
  onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (nativeEvent.contentOffset.y > 0) onScroll()
  },
})
