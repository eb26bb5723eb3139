import { useReducedMotion, type CSSAnimationKeyframes } from 'react-native-reanimated'

type Options = {
  /** Where in its cycle the animation starts, in milliseconds. */
  from?: number
  timing?: 'linear' | 'ease-in-out'
  /** Every second cycle runs backwards. */
  alternates?: boolean
}

/**
 * A style for an `Animated.View` that repeats an animation for ever. It runs outside of the JavaScript
 * thread, which is busiest while something loads. Users who prefer reduced motion see none.
 */
export function useLoopAnimation(
  keyframes: CSSAnimationKeyframes,
  duration: number,
  { from = 0, timing = 'linear', alternates = false }: Options = {},
) {
  const isMotionReduced = useReducedMotion()
  if (isMotionReduced) return undefined
  return {
    animationName: keyframes,
    animationDuration: duration,
    animationDelay: -from,
    animationTimingFunction: timing,
    animationIterationCount: 'infinite' as const,
    animationDirection: alternates ? ('alternate' as const) : ('normal' as const),
  }
}
