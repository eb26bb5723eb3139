import { Text, type StyleProp, type TextStyle, type TouchableOpacityProps } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { usePressLock } from './usePressLock'

type SubmitButtonProps = Omit<TouchableOpacityProps, 'children' | 'onPress'> & {
  onPress?: () => unknown
  title: string
  highlighted?: boolean
  titleStyle?: StyleProp<TextStyle>
}

/**
 * A text button for an action, such as Save in the header of a sheet. In the navigator's headers use `SaveAddButton`,
 * for a text that looks like a link `LinkButton`.
 */
export function SubmitButton({
  title,
  disabled,
  highlighted = false,
  titleStyle,
  onPress,
  ...touchable
}: SubmitButtonProps) {
  const press = usePressLock(onPress)
  const { corvantiaTypography } = legacyTheme
  const enabledColor = highlighted ? colorTokens.purple600 : colorTokens.gray900
  const color = disabled ? colorTokens.gray500 : enabledColor
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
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
