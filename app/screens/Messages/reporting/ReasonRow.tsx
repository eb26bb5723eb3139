/*
 * Renders a pressable row with a label and a chevron, followed by a divider. It keeps no state:
 * the parent decides in `onPress` what happens next.
 */
import { StyleSheet, Text } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = { label: string; onPress: () => void; testID: string }

/** A link to the next question about a reported message. */
export const ReasonRow = ({ label, onPress, testID }: Props) => (
  <>
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      hitSlop={12}
      onPress={onPress}
      style={styles.row}
      testID={resolveTestID(testID)}
    >
      <Text style={styles.label}>{label}</Text>
      <ChevronRightIcon />
    </TouchableOpacity>
    <Divider style={styles.divider} />
  </>
)

/**
 * `flexShrink` lets a long label wrap instead of pushing the chevron out. The divider's margins of
 * 24 on both sides leave room for the `hitSlop` of 12, so stacked rows don't compete for a touch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { ...legacyTheme.corvantiaTypography.Medium, flexShrink: 1 },
  divider: { marginVertical: 24 },
})
