/*
 * Draws the bar above the account form, with a close button, the title and a save button. It keeps
 * no form state: the parent decides through canSave whether saving is possible, and receives both
 * presses through callbacks.
 */
import { StyleSheet, Text, View } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

/**
 * When canSave is false, the save button ignores presses and its label turns grey.
 */
type Props = { canSave: boolean; onClose: () => void; onSave: () => void }

const ids = testIDs.screens.accountEdit

export function AccountEditHeader({ canSave, onClose, onSave }: Props) {
  // The button must get this wrapped handler, since passing onSave itself would bypass the lock.
  const save = usePressLock(onSave)
  return (
    <View style={styles.header}>
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        onPress={onClose}
        style={styles.action}
        testID={resolveTestID(ids.closeButton)}
      >
        <Text style={styles.text}>{localized('account_edit_screen.navigation_header.close')}</Text>
      </TouchableOpacity>
      <Text role="heading" aria-level={1} style={styles.title}>
        {localized('navigation.tab_bar.account')}
      </Text>
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        disabled={!canSave}
        onPress={save}
        style={[styles.action, styles.end]}
        testID={resolveTestID(ids.saveButton)}
      >
        <Text style={[styles.text, !canSave && styles.disabled]}>
          {localized('account_edit_screen.action_button.save')}
        </Text>
      </TouchableOpacity>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The header has no height of its own, so the 48 of the actions sets it. On a screen 360 wide, 328
 * remain inside the padding; a title 88 wide leaves 120 for each action. The disabled style comes
 * after the text style in the label's array, so its grey wins.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colorTokens.gray400,
  },
  // Equal widths center the title in every language.
  action: { flex: 1, minHeight: 48, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray900 },
  title: corvantiaTypography.Medium,
  disabled: { color: colorTokens.gray300 },
})
