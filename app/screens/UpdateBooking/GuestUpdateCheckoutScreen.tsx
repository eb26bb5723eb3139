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

/** The last step of a change: everything once more, the card that pays, and the button that sends. */
export function GuestUpdateCheckoutScreen() {
  const details = useUpdateCheckoutDetails()
  const { bookingId, booking, isLoading, error } = useReviewPricing()
  const { reviewDates, numOfGuests, alcoholConsumed, isUpdateProcessing } =
    useBookingChange(bookingId)
  const { requestToUpdateBooking } = useGuestRequestsUpdate(booking)
  const dispatch = useDispatch()
  useEffect(() => void dispatch(openUpdateCheckout({ bookingId })), [dispatch, bookingId])
  useDispatchOnUnmount(closeUpdateCheckout({ bookingId }))

  const { listing, localizedCancellationPolicy } = details
  const submit = localized('manage_booking.guest_update.checkout.submit')
  const imageId = listing.images[0]?.external_id
  // Above the button they would leave no room for what is paid.
  const hasLargeLetters = useHasLargeFontScale()
  const terms = (
    <Terms buttonTitle={submit} containerStyle={hasLargeLetters ? styles.section : styles.terms} />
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
        {hasLargeLetters && terms}
      </ScrollView>
      <ScreenFooter>
        {!hasLargeLetters && terms}
        <PrimaryButton
          // What is agreed to is the price that is shown.
          disabled={isLoading || !!error}
          loading={isUpdateProcessing}
          onPress={() => requestToUpdateBooking()}
          testID={resolveTestID(
            testIDs.screens.manageBooking.guestUpdateCheckout.requestToUpdateButton,
          )}
        >
          {submit}
        </PrimaryButton>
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
