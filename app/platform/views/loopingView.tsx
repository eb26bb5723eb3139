import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated'
import { useReducedMotion } from 'app/platform/device/reducedMotion'
import type { LoopAnimation, LoopingViewProps } from './loopAnimation'

const toStyle = ({ keyframes, duration, from = 0, timing, alternates }: LoopAnimation) => ({
  animationName: keyframes as CSSAnimationKeyframes,
  animationDuration: duration,
  animationDelay: -from,
  animationTimingFunction: timing ?? 'linear',
  animationIterationCount: 'infinite' as const,
  animationDirection: alternates ? ('alternate' as const) : ('normal' as const),
})

/**
 * A view that repeats an animation for ever. It runs outside of the JavaScript thread, which is busiest while
 * something loads. Users who prefer reduced motion see none.
 */
export function LoopingView({ animation, style, ...props }: LoopingViewProps) {
  const isMotionReduced = useReducedMotion()
  return (
    <Animated.View
      {...props}
      style={[style, animation && !isMotionReduced && toStyle(animation)]}
    />
  )
}
