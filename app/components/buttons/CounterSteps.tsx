import { useEffect, useRef, type ComponentType } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { IconProperties } from 'app/icons/iconProperties'
import { AdditionIcon, SubtractionIcon } from 'app/icons/namedIcons'
import { useChangeAnnouncement } from 'app/platform/views/announcement'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { IconButton } from './IconButton'

const ids = testIDs.components.addOnsItem

/** Milliseconds between two steps while the button is held. */
const REPEAT_EVERY = 100

type ButtonProps = {
  Icon: ComponentType<IconProperties>
  /** For screen readers. */
  label: string
  disabled: boolean
  onStep: () => void
  style?: StyleProp<ViewStyle>
  testID: string
}

/** A button that repeats its step while it is held. */
function StepButton({ Icon, label, disabled, onStep, style, testID }: ButtonProps) {
  const step = useStableCallback<void>(onStep)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const isStepPending = useRef(false)
  // A button that is disabled at the end of the range gets no `onPressOut`.
  useEffect(() => {
    if (disabled) clearInterval(timer.current)
    return () => clearInterval(timer.current)
  }, [disabled])

  function hold() {
    clearInterval(timer.current)
    isStepPending.current = true
    timer.current = setInterval(() => {
      isStepPending.current = false
      step()
    }, REPEAT_EVERY)
  }

  function release() {
    clearInterval(timer.current)
    // Released before the first repeat, for example because the phone was busy for a moment: counts as a tap.
    if (isStepPending.current) step()
    isStepPending.current = false
  }

  return (
    <IconButton
      aria-label={label}
      disabled={disabled}
      hitSlop={20}
      onPress={() => step()}
      onLongPress={hold}
      onPressOut={release}
      style={[styles.button, style]}
      testID={resolveTestID(testID)}
    >
      <Icon width={16} height={16} color={disabled ? colorTokens.gray400 : colorTokens.gray900} />
    </IconButton>
  )
}

type Props = {
  value: number
  maxCount: number
  /** What is counted, for screen readers. */
  name: string
  /** Called with the value after the step. */
  onIncrement: (value: number) => void
  onDecrement: (value: number) => void
  buttonStyle?: StyleProp<ViewStyle>
  valueStyle: StyleProp<TextStyle>
}

/** A number between the buttons that change it. Renders a fragment into the caller's row. */
export function CounterSteps(props: Props) {
  const { value, maxCount, name, onIncrement, onDecrement, buttonStyle, valueStyle } = props
  const quantity = `${localized('screens.add_ons.counter.title.quantity')}: ${value}`
  useChangeAnnouncement(quantity)
  return (
    <>
      <StepButton
        Icon={SubtractionIcon}
        label={`${name} -1`}
        disabled={value <= 0}
        onStep={() => onDecrement(value - 1)}
        style={buttonStyle}
        testID={ids.decreaseAddOnItemAmountButton}
      />
      <Text
        aria-label={quantity}
        aria-live="polite"
        style={[styles.value, valueStyle, value > 0 && styles.chosen]}
        testID={resolveTestID(ids.addOnItemAmountLabel)}
      >
        {value}
      </Text>
      <StepButton
        Icon={AdditionIcon}
        label={`${name} +1`}
        disabled={value >= maxCount}
        onStep={() => onIncrement(value + 1)}
        style={buttonStyle}
        testID={ids.increaseAddOnItemAmountButton}
      />
    </>
  )
}

const styles = StyleSheet.create({
  value: { ...typography.body2M, color: colorTokens.gray600, textAlign: 'center' },
  chosen: { color: colorTokens.gray900 },
  button: { alignItems: 'center', justifyContent: 'center' },
})
