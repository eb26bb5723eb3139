import { StyleSheet, Text, View } from 'react-native'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  label: string
  price: string
  /** The refunded percentage, as text. */
  caption?: string
  isGreen?: boolean
}

/** A line of a cancellation's breakdown. */
export const SummaryRow = ({ label, price, caption, isGreen }: Props) => (
  <View>
    <SpaceRentalItem
      label={label}
      price={price}
      toolTip={false}
      labelStyle={isGreen && styles.green}
      priceStyle={isGreen && styles.green}
    />
    {!!caption && <Text style={styles.caption}>{caption}</Text>}
  </View>
)

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  caption: { ...corvantiaTypography.Small, color: colorTokens.gray600, textAlign: 'right' },
  green: { color: colorTokens.green900 },
})
