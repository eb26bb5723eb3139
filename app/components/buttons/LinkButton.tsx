import type { ReactNode } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { FittedText } from 'app/components/text/FittedText'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { openURL } from 'app/services/links/openURL'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { usePressLock } from './usePressLock'

type LinkButtonProps = {
  children?: ReactNode
  /** Called instead of opening `link`. */
  onPress?: () => unknown
  /** The URL to open: a web page or a phone number. */
  link?: string
  highlighted?: boolean
  disabled?: boolean
  /** The text shrinks to fit into this many lines, also if a word is too long for one. */
  numberOfLines?: number
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A text button or a link within a screen's content. */
export function LinkButton({
  children,
  onPress,
  link,
  highlighted = true,
  disabled = false,
  numberOfLines,
  containerStyle,
  textStyle,
  testID,
}: LinkButtonProps) {
  const press = usePressLock(() => {
    if (onPress) return onPress()
    if (link) void openURL(link)
  })
  const Title = numberOfLines ? FittedText : Text
  return (
    <TouchableOpacity
      role={onPress ? 'button' : 'link'}
      activeOpacity={opacityTokens.active}
      disabled={disabled}
      onPress={press}
      style={containerStyle}
      testID={testID}
    >
      <Title
        numberOfLines={numberOfLines}
        style={[
          typography.body2Link,
          highlighted && styles.highlighted,
          textStyle,
          disabled && styles.disabled,
        ]}
      >
        {children}
      </Title>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  highlighted: { ...typography.body2M, color: colorTokens.purple600 },
  disabled: { color: colorTokens.gray500 },
})
