import { FlatList, StyleSheet, View } from 'react-native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { AddOn } from './AddOn'
import { PricingCard } from './PricingCard'
import { useReviewPricing } from './ReviewPricingContext'
import { useBookingChange } from './useBookingChange'
import { useChangeForm } from './useChangeForm'

/** The second step of a change: the add-ons and their quantities. */
export function GuestUpdateAddons() {
  const { bookingId } = useReviewPricing()
  const { selectedAddons, addOnsMerged } = useBookingChange(bookingId)
  const { addOne, removeOne } = useChangeForm(bookingId)
  if (!addOnsMerged) return <BouncyLoader />
  return (
    <ScreenContainer edges={['bottom']}>
      <FlatList
        data={selectedAddons}
        keyExtractor={({ _id }, index) => _id ?? String(index)}
        renderItem={({ item, index }) => (
          <View style={styles.card}>
            <AddOn
              item={item}
              addOnIndex={index}
              onIncrement={() => addOne(index)}
              onDecrement={() => removeOne(index)}
            />
          </View>
        )}
        ListFooterComponent={<PricingCard />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <ScreenFooter>
        <PrimaryButton
          onPress={() => Navigate('GuestUpdateCheckoutScreen')}
          testID={resolveTestID(testIDs.screens.addOns.nextButton)}
        >
          {localized('screens.tos.footer.buttons.continue')}
        </PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { gap: 24, paddingTop: 20 },
  card: { marginHorizontal: 16 },
})
