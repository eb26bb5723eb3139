/*
 * Turns a loop's description into CSS animation styles and lays them over the caller's style on a
 * plain View. With a `from` of 300 the delay is `-300ms`, so the animation starts 300 ms into its
 * cycle.
 */
import { StyleSheet, View } from 'react-native'
import { useReducedMotion } from 'app/platform/device/reducedMotion'
import type { LoopAnimation, LoopingViewProps } from './loopAnimation'

/** Keyframes work only in styles that `StyleSheet` has created. */
const toStyle = ({ keyframes, duration, from = 0, timing, alternates }: LoopAnimation) =>
  StyleSheet.create({
    looping: {
      animationKeyframes: keyframes,
      animationDuration: `${duration}ms`,
      animationDelay: `${-from}ms`,
      animationTimingFunction: timing ?? 'linear',
      animationIterationCount: 'infinite',
      animationDirection: alternates ? 'alternate' : 'normal',
    } as object,
  }).looping

/** Browsers have CSS animations. */
export function LoopingView({ animation, style, ...props }: LoopingViewProps) {
  const isMotionReduced = useReducedMotion()
  // Without an animation, or with reduced motion, the last entry is undefined or false, which a
  // style list skips.
  return <View {...props} style={[style, animation && !isMotionReduced && toStyle(animation)]} />
}
