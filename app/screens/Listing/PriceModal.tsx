/*
 * Shows a price breakdown in a bottom sheet with a title and a close button. It loads nothing: the
 * figures come from the route's params, which getPriceLineItems and getTotalAmountLineItem turn
 * into rows and a total for PriceSummary. A caller therefore has to pass the price data when
 * navigating here.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { Divider } from 'app/components/layout/Divider'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { GoBack } from 'app/navigation/navigationService'
import { typography } from 'app/theme/typography'
import type { ListingParams } from './listingParams'
import { getPriceLineItems, getTotalAmountLineItem } from './priceLineItems'

/** The breakdown of the price on a listing's card. */
export function PriceModal() {
  // The default covers a route opened without params, so the two builders below receive an empty
  // object instead of undefined. Both get the same params and locale, which keeps the rows and the
  // total consistent.
  const { params = {} } = useRoute<RouteProp<ListingParams, 'PriceModal'>>()
  const locale = useUserLocale()
  return (
    <BottomSheetScreen hideSlideBar containerStyle={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" aria-level={1} style={typography.headline2M}>
          {localized('list_item.price_details.title')}
        </Text>
        <CloseButton
          onPress={GoBack}
          testID={resolveTestID(testIDs.components.listingPriceModal.closeButton)}
        />
      </View>
      <Divider style={styles.line} />
      <PriceSummary
        lineItems={getPriceLineItems(params, locale)}
        total={getTotalAmountLineItem(params, locale)}
        containerStyle={styles.summary}
      />
    </BottomSheetScreen>
  )
}

/**
 * The automatic height lets the sheet fit its rows, and the divider drops its bottom margin
 * because the summary brings its own padding.
 */
const styles = StyleSheet.create({
  sheet: { height: 'auto' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  line: { marginBottom: 0 },
  summary: { padding: 16 },
})
