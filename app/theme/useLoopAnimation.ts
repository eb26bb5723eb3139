import { useReducedMotion, type CSSAnimationKeyframes } from 'react-native-reanimated'

type Options = {
  /** How far into its round the motion starts, in milliseconds. */
  from?: number
  timing?: 'linear' | 'ease-in-out'
  /** Every second round runs backwards. */
  alternates?: boolean
}

/**
 * A style for an `Animated.View` that repeats the motion without end. It runs without the app's
 * script, which is busiest while something loads. Who asks the device for less motion sees none.
 */
export function useLoopAnimation(
  keyframes: CSSAnimationKeyframes,
  duration: number,
  { from = 0, timing = 'linear', alternates = false }: Options = {},
) {
  const isStill = useReducedMotion()
  if (isStill) return undefined
  return {
    animationName: keyframes,
    animationDuration: duration,
    animationDelay: -from,
    animationTimingFunction: timing,
    animationIterationCount: 'infinite' as const,
    animationDirection: alternates ? ('alternate' as const) : ('normal' as const),
  }
}
