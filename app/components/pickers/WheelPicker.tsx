import { useEffect, useId, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useStableCallback } from 'app/basics/useStableCallback'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { colorTokens } from 'app/theme/colorTokens'
import { useWheelInput } from './useWheelInput'
import { WHEEL_HEIGHT, WHEEL_ROW } from './wheelGeometry'
import { WheelItem } from './WheelItem'

type WheelOption<Value> = {
  label: string
  value: Value
  color?: string
  /** Whoever turns the wheel passes over it; only a press on it still chooses it. */
  isTaken?: boolean
}

type Props<Value> = {
  items: WheelOption<Value>[]
  /** A value that no item has shows the first one. */
  selectedValue?: Value
  onValueChange: (value: Value) => void
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** How far the wheel runs on after a flick, in seconds of its speed. */
const RUN = 0.3

function rollTo(position: SharedValue<number>, index: number) {
  'worklet'
  const duration = Math.min(200 + Math.abs(index - position.get()) * 60, 900)
  position.set(withTiming(index, { duration, easing: Easing.out(Easing.cubic) }))
}

/**
 * Turns the wheel with the finger. At which index it will rest, and how far that is, is told as soon as the
 * finger leaves: a button that is pressed while the wheel runs on takes what it comes to show.
 */
function createTurn(
  position: SharedValue<number>,
  start: SharedValue<number>,
  speed: SharedValue<number>,
  last: number,
  onStart: (isTurning: boolean) => void,
  onTurn: (index: number, by: number) => void,
) {
  return Gesture.Pan()
    .activeOffsetY([-4, 4])
    .onBegin(() => {
      cancelAnimation(position)
      start.set(position.get())
      speed.set(0)
      scheduleOnRN(onStart, false)
    })
    .onStart(() => {
      scheduleOnRN(onStart, true)
    })
    .onUpdate(({ translationY, velocityY }) => {
      speed.set(velocityY)
      const wanted = start.get() - translationY / WHEEL_ROW
      const inside = Math.min(Math.max(wanted, 0), last)
      // Beyond its ends the wheel gives way a little.
      position.set(inside + (wanted - inside) / 4)
    })
    .onFinalize(() => {
      const run = (speed.get() * RUN) / WHEEL_ROW
      const rest = Math.min(Math.max(Math.round(position.get() - run), 0), last)
      rollTo(position, rest)
      const by = rest - start.get()
      if (by !== 0) scheduleOnRN(onTurn, rest, by)
    })
}

/** The item at an index that is `by` so many rows away or, where it is taken, the next free one beyond it. */
function findFree<Value>(items: WheelOption<Value>[], index: number, by: number) {
  const free = [...items.keys()].filter((row) => !items[row]?.isTaken)
  if (by < 0) free.reverse()
  return free.find((row) => (row - index) * by >= 0) ?? free.at(-1)
}

/**
 * Items on a wheel that turns under the finger. It comes back to its owner's value when the owner
 * doesn't take over the chosen one.
 */
export function WheelPicker<Value extends string | number>({
  items,
  selectedValue,
  onValueChange,
  'aria-label': label,
  style,
  testID,
}: Props<Value>) {
  const selected = Math.max(
    items.findIndex(({ value }) => value === selectedValue),
    0,
  )
  const id = useId()
  const position = useSharedValue(selected)
  const start = useSharedValue(0)
  const speed = useSharedValue(0)
  const [choices, setChoices] = useState(0)
  const [isTurning, setIsTurning] = useState(false)

  useEffect(() => {
    rollTo(position, selected)
  }, [selected, choices, position])

  const choose = (index: number) => {
    const item = items.at(index)
    if (item && item.value !== selectedValue) onValueChange(item.value)
    setChoices((count) => count + 1)
  }
  const press = useStableCallback((index: number) => {
    // In a browser the end of a drag counts as a press, too.
    if (!isTurning) choose(index)
  })
  const turnTo = (index: number, by: number) => choose(findFree(items, index, by) ?? selected)

  const input = useWheelInput({
    value: items.at(selected)?.label ?? '',
    optionID: `${id}${selected}`,
    step: (by) => turnTo(selected + by, by),
  })
  const turn = createTurn(
    position,
    start,
    speed,
    Math.max(items.length - 1, 0),
    setIsTurning,
    turnTo,
  )

  return (
    <GestureDetector gesture={turn}>
      <View
        aria-label={label}
        style={[styles.wheel, style]}
        testID={resolveTestID(testID)}
        {...input}
      >
        <View style={styles.band} />
        {items.map(({ value, ...item }, index) => (
          <WheelItem
            key={value}
            {...item}
            id={`${id}${index}`}
            index={index}
            isSelected={index === selected}
            position={position}
            onPress={press}
          />
        ))}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  wheel: { height: WHEEL_HEIGHT, overflow: 'hidden', cursor: 'grab' as ViewStyle['cursor'] },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: (WHEEL_HEIGHT - WHEEL_ROW) / 2,
    height: WHEEL_ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colorTokens.gray300,
  },
})
