import { useEffect, useRef, type ComponentType } from 'react'
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import type { IconProperties } from 'app/icons/iconProperties'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'

/** Milliseconds between two steps while the button is held. */
const REPEAT_EVERY = 100

type Props = {
  Sign: ComponentType<IconProperties>
  /** For screen readers. */
  label: string
  disabled: boolean
  onStep: () => void
  style?: StyleProp<ViewStyle>
  testID: string
}

/** One side of a counter. It goes on stepping while it is held. */
export function StepButton({ Sign, label, disabled, onStep, style, testID }: Props) {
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
      activeOpacity={opacityTokens.active}
      aria-label={label}
      disabled={disabled}
      hitSlop={20}
      onPress={() => step()}
      onLongPress={() => {
        stop()
        timer.current = setInterval(step, REPEAT_EVERY)
      }}
      onPressOut={stop}
      style={[styles.button, style]}
      testID={resolveTestID(testID)}
    >
      <Sign width={16} height={16} color={disabled ? colorTokens.gray400 : colorTokens.gray900} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
})
