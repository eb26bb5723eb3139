import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

/** Animates the opacity when `isShown` changes, starting at its current value. */
export function useFade(isShown: boolean, { showMs, hideMs }: { showMs: number; hideMs: number }) {
  const opacity = useSharedValue(isShown ? 1 : 0)
  useEffect(() => {
    opacity.set(withTiming(isShown ? 1 : 0, { duration: isShown ? showMs : hideMs }))
  }, [opacity, isShown, showMs, hideMs])
  return useAnimatedStyle(() => ({ opacity: opacity.get() }))
}
