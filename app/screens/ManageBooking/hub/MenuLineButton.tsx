/*
 * Draws one tappable row with a label and an arrow, and passes presses through `usePressLock`, a
 * hook that therefore has to run on each render.
 */
import { StyleSheet, Text } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

/**
 * `onPress` may return anything, such as a promise. `testId` can be left out, as `ReferralButton`
 * does.
 */
type Props = { label: string; onPress: () => unknown; testId?: string }

/** A menu row for one of a booking's actions. */
export const MenuLineButton = ({ label, onPress, testId = '' }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    onPress={usePressLock(onPress)}
    style={styles.row}
  >
    <Text style={styles.label} testID={resolveTestID(testId)}>
      {label}
    </Text>
    <ForwardArrowIcon color={colorTokens.gray600} />
  </TouchableOpacity>
)

/**
 * A long label shrinks and wraps because of `flexShrink`. React Native doesn't shrink views by
 * default, so the arrow would otherwise be pushed out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
  },
  label: { ...legacyTheme.corvantiaTypography.Regular, flexShrink: 1 },
})
