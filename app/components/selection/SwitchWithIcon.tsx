import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useFade } from 'app/components/layout/useFade'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { Switch, type SwitchProps } from 'app/platform/views/switch'
import { colorTokens } from 'app/theme/colorTokens'
import type { TrackColor } from './switchColors'

type Props = Omit<SwitchProps, 'value' | 'onValueChange' | 'trackColor' | 'style'> & {
  value: boolean
  onValueChange: (value: boolean) => void
  trackColor: TrackColor
  style?: StyleProp<ViewStyle>
}

const AT_ONCE = { showMs: 1, hideMs: 1 }

/**
 * A switch with a check mark on its thumb while it is on. Optimistic: it moves before `onValueChange` is called, and
 * follows `value` again when that changes. If a save fails, the parent has to restore the previous value.
 */
export function SwitchWithIcon({ value, onValueChange, trackColor, style, ...rest }: Props) {
  const [previousValue, setPreviousValue] = useState(value)
  const [isOn, setIsOn] = useState(value)
  if (previousValue !== value) {
    setPreviousValue(value)
    setIsOn(value)
  }
  const fade = useFade(isOn, AT_ONCE)

  const flip = (next: boolean) => {
    setIsOn(next)
    // The parent's work must not block the movement of the thumb.
    setTimeout(() => onValueChange(next), 0)
  }

  return (
    <View style={[styles.container, style]}>
      <Switch {...rest} value={isOn} onValueChange={flip} trackColor={trackColor} />
      <Animated.View style={[styles.mark, fade]}>
        <DoneCheckMarkIcon
          width={20}
          height={20}
          color={trackColor.true || colorTokens.baseBlack}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { justifyContent: 'center' },
  mark: { position: 'absolute', right: 5, pointerEvents: 'none' },
})
