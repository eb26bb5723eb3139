/*
 * Draws a text button whose localized label asks to clear everything, and leaves the clearing
 * itself to the caller's `onPress`. `style` reaches the touchable area and `textStyle` the label,
 * where it is merged last and so wins over the base typography. The test ID sits on the label, not
 * on the touchable around it.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type ClearAllButtonProps = {
  onPress: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const ClearAllButton = ({ onPress, style, textStyle }: ClearAllButtonProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    hitSlop={12}
    onPress={onPress}
    style={style}
  >
    <Text
      style={[styles.text, textStyle]}
      testID={resolveTestID(testIDs.components.clearAllButton)}
    >
      {localized('screens.booking_calendar.header.clear_all')}
    </Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({ text: typography.body2M })
