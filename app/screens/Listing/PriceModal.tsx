import { useRoute, type RouteProp } from '@react-navigation/native'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Divider } from 'app/components/layout/Divider'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { GoBack } from 'app/navigation/navigationService'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import type { ListingParams } from './listingParams'
import { getPriceLineItems, getTotalAmountLineItem } from './priceLineItems'

/** What the price on a listing's card is made of. */
export function PriceModal() {
  const { params = {} } = useRoute<RouteProp<ListingParams, 'PriceModal'>>()
  const locale = useAppSelector(preferredLangSelector)
  const { bottom } = useSafeAreaInsets()
  return (
    <BottomSheetScreen hideSlideBar containerStyle={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" style={typography.headline2M}>
          {localized('list_item.price_details.title')}
        </Text>
        <Pressable
          role="button"
          aria-label={localized('common.actions.close')}
          hitSlop={12}
          onPress={GoBack}
          testID={resolveTestID(testIDs.components.listingPriceModal.closeButton)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <CloseIcon />
        </Pressable>
      </View>
      <Divider style={styles.line} />
      <PriceSummary
        lineItems={getPriceLineItems(params, locale)}
        total={getTotalAmountLineItem(params, locale)}
        containerStyle={styles.summary}
      />
      <View style={{ height: bottom }} />
    </BottomSheetScreen>
  )
}

const styles = StyleSheet.create({
  sheet: { height: 'auto' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  pressed: { opacity: opacityTokens.active },
  line: { marginBottom: 0 },
  summary: { padding: 16 },
})
