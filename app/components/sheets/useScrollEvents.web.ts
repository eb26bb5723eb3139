import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Browsers don't tell when a drag begins; the app itself only ever scrolls to the top. */
export const useScrollEvents = (onScroll: () => void) => ({
  onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (nativeEvent.contentOffset.y > 0) onScroll()
  },
})
