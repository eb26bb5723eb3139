import { useEffect } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { radiusTokens } from 'app/theme/radiusTokens'
import { chooseThumb, moveThumb, toOffset, type Range } from './rangeTrack'
import { thumbInput } from './thumbInput'

/** The radius of a thumb, by which it overhangs the ends of the track. */
export const MARKER_RADIUS = 12
/** How far from a thumb's centre a touch still grabs it. */
const TOUCH_RADIUS = 22
const HEIGHT = 50

export type RangeSliderProps = {
  min: number
  max: number
  step?: number
  values: Range
  /** The length of the track in points. */
  length: number
  disabled?: boolean
  /** Called for every step of a moving thumb, but not for new `values` from the parent. */
  onValuesChange?: (values: Range) => void
  onValuesChangeFinish: (values: Range) => void
  /** The values for screen readers. */
  valueTexts?: readonly [string, string]
  /** The whole track; it stays visible outside the thumbs. */
  trackStyle?: StyleProp<ViewStyle>
  /** The part between the thumbs. */
  selectedStyle?: StyleProp<ViewStyle>
  markerStyle?: StyleProp<ViewStyle>
}

const names: TextKey[] = [
  'screens.filter.price_range.min_input_label',
  'screens.filter.price_range.max_input_label',
]

/** A slider with two thumbs, for touch, mouse and keyboard. The thumbs move before the parent updates `values`. */
export function RangeSlider({
  min,
  max,
  step = 1,
  values,
  length,
  disabled = false,
  onValuesChange,
  onValuesChangeFinish,
  valueTexts,
  trackStyle,
  selectedStyle,
  markerStyle,
}: RangeSliderProps) {
  const [low, high] = values
  const track = { min, max, step, length }
  const range = useSharedValue<Range>([low, high])
  const draggedThumb = useSharedValue(-1)
  const start = useSharedValue(0)

  useEffect(() => {
    // While a thumb is dragged, the parent's values are already stale.
    if (draggedThumb.get() < 0) range.set([low, high])
  }, [low, high, draggedThumb, range])

  const drag = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-2, 2])
    .failOffsetY([-12, 12])
    .onStart(({ x, translationX }) => {
      const offset = x - translationX - TOUCH_RADIUS
      const thumb = chooseThumb(offset, translationX, range.get(), track, TOUCH_RADIUS)
      draggedThumb.set(thumb)
      start.set(toOffset(range.get()[thumb] ?? 0, track))
    })
    .onUpdate(({ translationX }) => {
      const thumb = draggedThumb.get()
      if (thumb < 0) return
      const wanted = min + ((start.get() + translationX) / length) * (max - min)
      const next = moveThumb(thumb, wanted, range.get(), track)
      if (next[thumb] === range.get()[thumb]) return
      range.set(next)
      if (onValuesChange) scheduleOnRN(onValuesChange, next)
    })
    .onFinalize(() => {
      if (draggedThumb.get() < 0) return
      draggedThumb.set(-1)
      scheduleOnRN(onValuesChangeFinish, range.get())
    })

  const notch = Math.max(Math.round((max - min) / 100 / step), 1) * step
  const nudge = (thumb: number, notches: number) => {
    const current = range.get()
    const next = moveThumb(thumb, current[thumb] + notches * notch, current, track)
    if (disabled || next[thumb] === current[thumb]) return
    range.set(next)
    onValuesChange?.(next)
    onValuesChangeFinish(next)
  }

  const selected = useAnimatedStyle(() => {
    const left = toOffset(range.get()[0], track)
    return { left: TOUCH_RADIUS + left, width: toOffset(range.get()[1], track) - left }
  })
  const lowPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: toOffset(range.get()[0], track) }],
  }))
  const highPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: toOffset(range.get()[1], track) }],
  }))

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={[styles.slider, { width: length + 2 * TOUCH_RADIUS }]}>
        <View style={[styles.track, { left: TOUCH_RADIUS, width: length }, trackStyle]} />
        <Animated.View style={[styles.track, trackStyle, selectedStyle, selected]} />
        {[lowPlace, highPlace].map((place, thumb) => (
          <Animated.View
            key={names[thumb]}
            aria-label={localized(names[thumb])}
            aria-disabled={disabled}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={values[thumb]}
            aria-valuetext={valueTexts?.[thumb]}
            style={[styles.marker, markerStyle, place]}
            {...thumbInput((notches) => nudge(thumb, notches))}
          />
        ))}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  slider: { height: HEIGHT, marginHorizontal: -TOUCH_RADIUS, justifyContent: 'center' },
  track: { position: 'absolute', borderRadius: radiusTokens.rounded2 },
  marker: {
    position: 'absolute',
    left: TOUCH_RADIUS - MARKER_RADIUS,
    width: 2 * MARKER_RADIUS,
    height: 2 * MARKER_RADIUS,
    borderRadius: MARKER_RADIUS,
    cursor: 'grab' as ViewStyle['cursor'],
  },
})
