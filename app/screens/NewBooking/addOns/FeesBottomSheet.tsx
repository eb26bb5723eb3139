/*
 * Lists an add-on's extra charges under its name, each with a label and a cost, and closes with a
 * caption. It is plain output from its props: AddOnCard opens it in a tooltip sheet, which
 * supplies the title, and does so just for add-ons with at least one charge.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { AddOnCharge } from 'app/services/listings/addOnsConverter'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * These ids are nested under those of the add-ons screen.
 */
const ids = testIDs.screens.addOns.feesBottomSheet

/** The fees on top of an add-on's price. */
export const FeesBottomSheet = ({
  charges,
  addOnName,
}: {
  /**
   * Shown in the given order. The costs are display strings and are printed as they come, with no
   * formatting or sum here. A charge without charge_id falls back to its index as key, which is
   * enough for a list that is not reordered while it is open.
   */
  charges: AddOnCharge[]
  addOnName: string
}) => (
  <View style={styles.sheet}>
    <Text style={styles.name} testID={resolveTestID(ids.addOnNameLabel)}>
      {addOnName}
    </Text>
    <Divider variant="extraSmall" />
    {charges.map(({ charge_id, label, cost_display_string }, index) => (
      <View key={charge_id ?? index} style={styles.row}>
        <Text style={typography.body2} testID={resolveTestID(ids.chargeTypeLabel)}>
          {label}
        </Text>
        <Text style={typography.body2} testID={resolveTestID(ids.chargeCostDisplayLabel)}>
          {cost_display_string}
        </Text>
      </View>
    ))}
    <Text style={styles.caption}>{localized('screens.add_ons_v2.fees_sheet.caption')}</Text>
  </View>
)

/**
 * The space between pushes the label and its cost to opposite sides, and the gap keeps them apart
 * when the label is long.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: 16 },
  name: { ...typography.body2, color: colorTokens.gray600 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 4 },
  caption: { ...typography.caption2, color: colorTokens.gray600, marginTop: 16 },
})
