/*
 * Draws one row of a menu sheet, with an icon and a translated label, and ties its press to the
 * closing of the sheet.
 */
import { StyleSheet, Text } from 'react-native'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { Icon } from 'app/icons/Icon'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

/**
 * `label` is a text key that the row translates itself, so callers must not pass a finished text.
 * `onPress` is handed to the closing of the sheet, and isn't called directly by the touch.
 */
type Props = { icon: string; label: TextKey; onPress: () => void; testID: string }

/** A menu item in a sheet. It closes the sheet before it calls `onPress`. */
export const MenuRow = ({ icon, label, onPress, testID }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    hitSlop={10}
    onPress={() => closeGenericSheet(onPress)}
    style={styles.row}
    testID={resolveTestID(testID)}
  >
    <Icon name={icon} />
    <Text style={typography.body2}>{localized(label)}</Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 24 },
})
