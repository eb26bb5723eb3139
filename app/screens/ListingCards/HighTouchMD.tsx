/*
 * Draws a rounded label with an optional icon in front of the text. It handles no presses and has
 * no position of its own: the caller places it through style, which is applied after the pill's
 * own styles.
 */
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Icon } from 'app/icons/Icon'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'

type Props = {
  label: string
  /**
   * Without a name, or with an empty one, there is no icon. The double negation keeps an empty
   * string out of the View, where React Native doesn't accept bare text.
   */
  iconName?: string
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** The white tag over a card's photo. */
export function HighTouchMD({ label, iconName, style, labelStyle }: Props) {
  return (
    <View style={[styles.pill, style]}>
      {!!iconName && <Icon name={iconName} />}
      <Text style={[styles.label, labelStyle]}>{label}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.baseWhite,
    ...shadowStyles.shadowSm,
  },
  label: typography.body1M,
})
