import {
  Text,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
} from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { legacyTheme } from 'app/theme/legacyTheme'
import { usePressLock } from './usePressLock'

type SubmitButtonProps = Omit<TouchableOpacityProps, 'children' | 'onPress'> & {
  onPress?: () => unknown
  title: string
  highlighted?: boolean
  titleStyle?: StyleProp<TextStyle>
}

/** A header's action in plain text. */
export function SubmitButton({
  title,
  disabled,
  highlighted = false,
  titleStyle,
  onPress,
  ...touchable
}: SubmitButtonProps) {
  const press = usePressLock(onPress)
  const { colors, corvantiaTypography, opacity } = legacyTheme
  const enabledColor = highlighted ? colors.brandPrimary : colors.gray900
  const color = disabled ? colors.gray500 : enabledColor
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacity.active}
      disabled={disabled}
      onPress={press}
      testID={resolveTestID(testIDs.components.submitButton)}
      {...touchable}
    >
      <Text numberOfLines={1} style={[corvantiaTypography.Medium, { color }, titleStyle]}>
        {title}
      </Text>
    </TouchableOpacity>
  )
}
