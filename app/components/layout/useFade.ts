import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

/** An opacity that follows `isShown`, from wherever the last fade has come to. */
export function useFade(isShown: boolean, { showMs, hideMs }: { showMs: number; hideMs: number }) {
  const opacity = useSharedValue(isShown ? 1 : 0)
  useEffect(() => {
    opacity.set(withTiming(isShown ? 1 : 0, { duration: isShown ? showMs : hideMs }))
  }, [opacity, isShown, showMs, hideMs])
  return useAnimatedStyle(() => ({ opacity: opacity.get() }))
}
