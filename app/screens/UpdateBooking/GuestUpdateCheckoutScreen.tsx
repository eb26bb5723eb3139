import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { Separator } from 'app/components/layout/Separator'
import { useHasLargeFontScale } from 'app/components/layout/useHasLargeFontScale'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { AlcoholConsumed } from 'app/screens/NewBooking/AlcoholConsumed'
import { CancellationPolicy } from 'app/screens/NewBooking/CancellationPolicy'
import { Credits } from 'app/screens/NewBooking/Credits'
import { PaymentMethodRow } from 'app/screens/NewBooking/PaymentMethodRow'
import { PaymentShield } from 'app/screens/NewBooking/PaymentShield'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AttendeesInput } from './AttendeesInput'
import { BookingDates } from './BookingDates'
import { SpaceDetails } from './priceCard/SpaceDetails'
import { PricingCard } from './PricingCard'
import { useReviewPricing } from './ReviewPricingContext'
import { Terms } from './Terms'
import { closeUpdateCheckout, openUpdateCheckout } from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'
import { useGuestRequestsUpdate } from './useGuestRequestsUpdate'
import { useUpdateCheckoutDetails } from './useUpdateCheckoutDetails'

/** The last step of a change: a summary, the payment method and the submit button. */
export function GuestUpdateCheckoutScreen() {
  const details = useUpdateCheckoutDetails()
  const { bookingId, booking, isLoading, error } = useReviewPricing()
  const { reviewDates, numOfGuests, alcoholConsumed, isUpdateProcessing } =
    useBookingChange(bookingId)
  const hasPrice = !isLoading && !error
  const { requestToUpdateBooking } = useGuestRequestsUpdate(booking)
  const dispatch = useDispatch()
  useEffect(() => void dispatch(openUpdateCheckout({ bookingId })), [dispatch, bookingId])
  useDispatchOnUnmount(closeUpdateCheckout({ bookingId }))

  const { listing, localizedCancellationPolicy } = details
  const submit = localized('manage_booking.guest_update.checkout.submit')
  const imageId = listing.images[0]?.external_id
  // With a large font, terms above the button would leave no room for the prices.
  const hasLargeFontScale = useHasLargeFontScale()
  const terms = (
    <Terms
      buttonTitle={submit}
      containerStyle={hasLargeFontScale ? styles.section : styles.terms}
    />
  )
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {!!imageId && !!listing.page_title && (
          <View style={styles.listing}>
            <SpaceDetails
              imageId={imageId}
              title={listing.page_title}
              location={details.listingAddress}
              spaceReviewCount={listing.space_review_count}
              spaceReviewStars={listing.space_review_stars}
            />
          </View>
        )}
        <Band />
        <View style={styles.section}>
          <BookingDates reviewDates={reviewDates} />
          <AttendeesInput numberOfAttendees={numOfGuests} disabled />
          <AlcoholConsumed
            alcoholConsumed={alcoholConsumed}
            titleStyle={styles.title}
            textStyle={styles.value}
          />
        </View>
        {details.showCredits && (
          <>
            <Band />
            <Credits
              prices={listing.prices}
              applyCredits={details.applyCredits}
              cvCredits={details.creditsToApply}
              loadingCVCredits={details.creditsLoading}
              onPressApplyCredits={details.onPressApplyCredits}
              containerStyles={styles.section}
            />
          </>
        )}
        <Band />
        <PaymentMethodRow
          bookingId={bookingId}
          navigateToPaymentScreen={() =>
            Navigate('AccountPaymentsCreditsScreen', { fromUpdate: true, bookingId })
          }
          containerStyle={styles.section}
        />
        <Band />
        <View style={styles.prices}>
          <PricingCard hideListing />
        </View>
        {localizedCancellationPolicy && (
          <>
            <Band />
            <CancellationPolicy
              cancellationPolicy={localizedCancellationPolicy}
              containerStyle={styles.section}
            />
          </>
        )}
        {hasLargeFontScale && terms}
      </ScrollView>
      <ScreenFooter>
        {!hasLargeFontScale && terms}
        <PaymentShield hasPrice={hasPrice}>
          <PrimaryButton
            // The guest must see the current price before accepting it.
            disabled={!hasPrice}
            loading={isUpdateProcessing}
            onPress={() => requestToUpdateBooking()}
            testID={resolveTestID(
              testIDs.screens.manageBooking.guestUpdateCheckout.requestToUpdateButton,
            )}
          >
            {submit}
          </PrimaryButton>
        </PaymentShield>
      </ScreenFooter>
    </ScreenContainer>
  )
}

const Band = () => <Separator size={10} color={colorTokens.gray100} />

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  listing: { paddingTop: 24 },
  section: { paddingHorizontal: 16, paddingVertical: 24 },
  prices: { paddingHorizontal: 16 },
  title: { ...corvantiaHeadlines.H6, marginTop: 20, marginBottom: 10 },
  value: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  terms: { marginBottom: 12 },
})
