/*
 * Renders a text button whose owner supplies the press handler and can disable it, which blocks
 * presses and greys the text.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = { onPress: () => void; disabled?: boolean }

/**
 * `hitSlop` widens the touch area beyond the text without changing the layout.
 */
export const SkipButton = ({ onPress, disabled = false }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    disabled={disabled}
    hitSlop={{ top: 16, bottom: 16, left: 16, right: 15 }}
    onPress={onPress}
    testID={resolveTestID(testIDs.components.skipButton)}
  >
    <Text style={[styles.text, disabled && styles.disabled]}>{localized('common.skip')}</Text>
  </TouchableOpacity>
)

const { corvantiaHeadlines } = legacyTheme

/**
 * `disabled` comes after `text` in the style array, so its colour wins, while the font and the
 * capitals stay.
 */
const styles = StyleSheet.create({
  text: { ...corvantiaHeadlines.H6, color: colorTokens.gray900, textTransform: 'capitalize' },
  disabled: { color: colorTokens.gray500 },
})
