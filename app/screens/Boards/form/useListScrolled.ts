import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

const TOP = 16

/** Whether the list that gets `onScroll` has left its top. */
export function useListScrolled() {
  const [isScrolled, setIsScrolled] = useState(false)
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsScrolled(nativeEvent.contentOffset.y > TOP)
  return { isScrolled, onScroll }
}
