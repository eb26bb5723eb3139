import { StyleSheet, Text, View } from 'react-native'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  label: string
  price: string
  /** How much of it was given back. */
  caption?: string
  isGreen?: boolean
}

/** One line of what became of the money. */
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
