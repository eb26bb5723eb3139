/*
 * Lists the chosen add-ons, one row each, followed by their taxes and fees and the name of the
 * provider. It calculates nothing: costs arrive as finished text and are printed as they are.
 * AddOnPriceRow decides how name, quantity and cost are split over the two columns.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { joinNames } from 'app/i18n/labels'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { StringVariant } from 'app/i18n/specialCharacters'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.addOns

/**
 * The cost is not multiplied by the count here, so the caller decides whether it stands for one
 * unit or for all of them.
 */
type AddOnLine = { name: string; count: number; costDisplay: string }

type Props = {
  addOns: AddOnLine[]
  titleShown?: boolean
  /** Shows the quantities without prices. */
  priceHidden?: boolean
  /**
   * This number only decides whether the line for taxes and fees appears, which needs a value
   * above 0. The text shown as its price is addOnsTaxesAndFeesLabel, so both must be passed
   * together.
   */
  addOnsTaxesAndFees?: number
  addOnsTaxesAndFeesLabel?: string
  /**
   * Both names are joined for the line below the list, which is shown even if there are no
   * add-ons.
   */
  ownerFirstName: string
  ownerLastName: string
  containerStyle?: StyleProp<ViewStyle>
}

/** The chosen add-ons, and who provides them. */
export const AddOns = ({
  addOns,
  titleShown = true,
  priceHidden = false,
  addOnsTaxesAndFees = 0,
  addOnsTaxesAndFeesLabel = '',
  ownerFirstName,
  ownerLastName,
  containerStyle,
}: Props) => (
  <View style={[styles.block, containerStyle]}>
    {titleShown && (
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized('components.add_ons.title')}
      </Text>
    )}
    <View style={styles.lines}>
      {addOns.map((addOn, index) => (
        <AddOnPriceRow key={index} addOn={addOn} priceHidden={priceHidden} />
      ))}
      {addOnsTaxesAndFees > 0 && (
        <SpaceRentalItem
          label={localized('manage_booking.booking_details.add_ons_bottom_sheet.taxes_fees')}
          price={addOnsTaxesAndFeesLabel}
          toolTip={false}
        />
      )}
    </View>
    <Text style={styles.provider} testID={resolveTestID(ids.addOnProvidedBy)}>
      {localizedWithArgs(
        'components.add_ons.label.provided_by',
        joinNames(ownerFirstName, ownerLastName),
      )}
    </Text>
  </View>
)

/**
 * Holds no state, which is why the list can use the index as key, even when two add-ons have the
 * same name.
 */
function AddOnPriceRow({
  addOn: { name, count, costDisplay },
  priceHidden = false,
}: {
  addOn: AddOnLine
  priceHidden?: boolean
}) {
  // Picks texts, test ID and style together so that they can't get mixed up. For 3 chairs at
  // '$30', hidden prices give 'Chair' on the left and the cross with 3 on the right; otherwise the
  // left side holds name, cross and 3, and the right side '$30'.
  const [label, value, valueId, style] = priceHidden
    ? [name, `${StringVariant.Cross}${count}`, ids.addOnCount, styles.medium]
    : [`${name} ${StringVariant.Cross} ${count}`, costDisplay, ids.addOnPrice, styles.regular]
  return (
    <View style={styles.row} testID={resolveTestID(ids.addOnContainer)}>
      <Text style={style} testID={resolveTestID(ids.addOnTitle)}>
        {label}
      </Text>
      <Text style={style} testID={resolveTestID(valueId)}>
        {value}
      </Text>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The maximum width applies to both columns, so a long name wraps and leaves at least a quarter of
 * the row to the value.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingVertical: 32 },
  title: { ...corvantiaHeadlines.H6, marginBottom: 16 },
  lines: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  regular: { ...corvantiaTypography.Regular, color: colorTokens.gray600, maxWidth: '75%' },
  medium: { ...corvantiaTypography.Medium, maxWidth: '75%' },
  provider: { ...corvantiaTypography.Small, color: colorTokens.gray600, marginTop: 4 },
})
