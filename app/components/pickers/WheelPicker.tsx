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
  /** Skipped when the user turns the wheel. Only a tap on it still selects it. */
  isTaken?: boolean
}

type Props<Value> = {
  items: WheelOption<Value>[]
  /** If no item has this value, the first one is shown. */
  selectedValue?: Value
  onValueChange: (value: Value) => void
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** After a flick the wheel moves on by its speed times this number of seconds. */
const MOMENTUM = 0.3

function rollTo(position: SharedValue<number>, index: number) {
  'worklet'
  const duration = Math.min(200 + Math.abs(index - position.get()) * 60, 900)
  position.set(withTiming(index, { duration, easing: Easing.out(Easing.cubic) }))
}

/**
 * The pan gesture that turns the wheel. `onTurn` gets the index at which it will stop, and the distance from the
 * start, as soon as the finger lifts: a button that is tapped while the wheel still moves uses the final value.
 */
function createTurnGesture(
  position: SharedValue<number>,
  start: SharedValue<number>,
  speed: SharedValue<number>,
  lastIndex: number,
  onTurningChange: (isTurning: boolean) => void,
  onTurn: (index: number, by: number) => void,
) {
  return Gesture.Pan()
    .activeOffsetY([-4, 4])
    .onBegin(() => {
      cancelAnimation(position)
      start.set(position.get())
      speed.set(0)
      scheduleOnRN(onTurningChange, false)
    })
    .onStart(() => {
      scheduleOnRN(onTurningChange, true)
    })
    .onUpdate(({ translationY, velocityY }) => {
      speed.set(velocityY)
      const unclamped = start.get() - translationY / WHEEL_ROW
      const clamped = Math.min(Math.max(unclamped, 0), lastIndex)
      // Rubber band effect beyond the ends.
      position.set(clamped + (unclamped - clamped) / 4)
    })
    .onFinalize(() => {
      const momentum = (speed.get() * MOMENTUM) / WHEEL_ROW
      const stopIndex = Math.min(Math.max(Math.round(position.get() - momentum), 0), lastIndex)
      rollTo(position, stopIndex)
      const by = stopIndex - start.get()
      if (by !== 0) scheduleOnRN(onTurn, stopIndex, by)
    })
}

/** Returns `index`, or if its item is taken, the next free one in the direction of `by`, else the last free one. */
function findFree<Value>(items: WheelOption<Value>[], index: number, by: number) {
  const free = [...items.keys()].filter((row) => !items[row]?.isTaken)
  if (by < 0) free.reverse()
  return free.find((row) => (row - index) * by >= 0) ?? free.at(-1)
}

/**
 * A controlled wheel picker. If the parent doesn't adopt the selected value, the wheel turns back to the parent's.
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
  const [choiceCount, setChoiceCount] = useState(0)
  const [isTurning, setIsTurning] = useState(false)

  useEffect(() => {
    rollTo(position, selected)
  }, [selected, choiceCount, position])

  const choose = (index: number) => {
    const item = items.at(index)
    if (item && item.value !== selectedValue) onValueChange(item.value)
    setChoiceCount((count) => count + 1)
  }
  const press = useStableCallback((index: number) => {
    // In a browser, the end of a drag also fires a click.
    if (!isTurning) choose(index)
  })
  const turnTo = (index: number, by: number) => choose(findFree(items, index, by) ?? selected)

  const input = useWheelInput({
    value: items.at(selected)?.label ?? '',
    optionID: `${id}${selected}`,
    step: (by) => turnTo(selected + by, by),
  })
  const turn = createTurnGesture(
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
