import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { resolvePaddingBottom } from 'app/components/sheets/bottomSheetStyles'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { useEstimatedLineItems } from './useEstimatedLineItems'

/** The breakdown of the price at the foot of the page. */
export function ListingPriceDetailsSheet() {
  const { bottom } = useSafeAreaInsets()
  const { lineItems, totalLineItem } = useEstimatedLineItems()
  return (
    <View style={{ paddingBottom: resolvePaddingBottom(bottom) }}>
      <PriceSummary lineItems={lineItems} total={totalLineItem} containerStyle={styles.summary} />
    </View>
  )
}

const styles = StyleSheet.create({ summary: { paddingHorizontal: 0 } })
