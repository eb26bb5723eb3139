import { useEffect, useRef, type ComponentType } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { IconProperties } from 'app/icons/iconProperties'
import { AdditionIcon, SubtractionIcon } from 'app/icons/namedIcons'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.addOnsItem
/** Milliseconds between two steps while a button is held. */
const REPEAT_EVERY = 100

type Props = {
  value: number
  maxCount: number
  /** The add-on's id. */
  extraData: string
  /** What is counted, for screen readers. */
  name?: string
  onIncrement: (value: number, id: string) => void
  onDecrement: (value: number, id: string) => void
}

export const AddOnCounter = (props: Props) => {
  const { value, maxCount, extraData: id, name = '', onIncrement, onDecrement } = props
  return (
    <View style={styles.row}>
      <StepButton
        Sign={SubtractionIcon}
        label={`${name} -1`}
        disabled={value <= 0}
        onStep={() => onDecrement(value - 1, id)}
        testID={ids.decreaseAddOnItemAmountButton}
      />
      <Text
        aria-label={`${localized('screens.add_ons.counter.title.quantity')}: ${value}`}
        aria-live="polite"
        style={[styles.value, value > 0 && styles.chosen]}
        testID={resolveTestID(ids.addOnItemAmountLabel)}
      >
        {value}
      </Text>
      <StepButton
        Sign={AdditionIcon}
        label={`${name} +1`}
        disabled={value >= maxCount}
        onStep={() => onIncrement(value + 1, id)}
        testID={ids.increaseAddOnItemAmountButton}
      />
    </View>
  )
}

type StepProps = {
  Sign: ComponentType<IconProperties>
  label: string
  disabled: boolean
  onStep: () => void
  testID: string
}

/** Goes on stepping while it is held. */
function StepButton({ Sign, label, disabled, onStep, testID }: StepProps) {
  const step = useUnchangingHandler<void>(onStep)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const stop = () => clearInterval(timer.current)
  // A button that has reached the end is told of no release.
  useEffect(() => {
    if (disabled) clearInterval(timer.current)
    return () => clearInterval(timer.current)
  }, [disabled])

  return (
    <TouchableOpacity
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={20}
      onPress={() => step()}
      onLongPress={() => {
        stop()
        timer.current = setInterval(step, REPEAT_EVERY)
      }}
      onPressOut={stop}
      style={styles.button}
      testID={resolveTestID(testID)}
    >
      <Sign width={16} height={16} color={disabled ? colorTokens.gray400 : colorTokens.gray900} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  value: { ...typography.body2M, flex: 2, color: colorTokens.gray600, textAlign: 'center' },
  chosen: { color: colorTokens.gray900 },
})
