/*
 * Renders the step in which the terms of a booking are edited before the add-ons. The booking, the
 * listing and the submit action come from the shared offer context, while separate hooks supply
 * the days and the number of guests. SpaceRentalCosts and OfferedTerms get no props, because they
 * read the same context themselves. Continue stays disabled until the days and the amounts can be
 * used; pressing it calls submitBookingDetailsStep, which tracks the step and opens the add-ons.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { TrackCustomOfferFormViewed } from 'app/analytics/offerEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Divider } from 'app/components/layout/Divider'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { AttendeesPricingRow } from 'app/records/prices/attendees/AttendeesPricingRow'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import { getOfferTitle } from 'app/screens/CustomOffer/customOfferStepRoutes'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { BookingDates } from 'app/screens/UpdateBooking/BookingDates'
import { useBookingAttendees } from 'app/screens/UpdateBooking/useBookingAttendees'
import { useBookingRequestDates } from 'app/screens/UpdateBooking/useBookingRequestDates'
import { ServerErrorIds } from 'app/services/server/serverErrorIds'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { OfferedTerms } from './OfferedTerms'
import { SpaceRentalCosts } from './SpaceRentalCosts'
import { useSeedOffer } from './useSeedOffer'

const ids = testIDs.screens.manageBooking.customOfferBooking

/** The days, the guests and the price that a host offers. */
export function CustomOfferBooking() {
  // The params are optional. Without them isGuest is undefined, and the screen behaves as it does
  // for a host.
  const isGuest = useRoute<RouteProp<CustomOfferParams, 'CustomOfferBooking'>>().params?.isGuest
  const isFocused = useIsFocused()
  const { bookingId, booking, listing, isFSV, ...offer } = useCustomOfferQuote()
  // A refetch of the booking doesn't reset what the host has entered.
  const [initialBooking] = useState(booking)
  // The seed and the attendees start from the booking of the first render. The dates below get the
  // current booking and listing instead, so these two sources must not be swapped.
  useSeedOffer(initialBooking)
  const { numOfGuests, onSelectAttendees } = useBookingAttendees(initialBooking)
  const dates = useBookingRequestDates(booking, listing)
  const { reviewDates, overlappingReviewDates } = dates
  // A start time that the server rejects comes back as an error of the quote and blocks Continue
  // just as the local check does.
  const { customOfferQuoteError } = useCustomOffer(bookingId)
  // The device's clock may be slow, so the server checks, too.
  const hasDateInPast =
    dates.hasDateInPast || customOfferQuoteError === ServerErrorIds.ERROR_START_TIME_IN_PAST

  // An effect event reads the booking and the listing of the latest render. The details fall back
  // to an empty object, so the event is also tracked for a booking without them.
  const view = useEffectEvent(() => {
    const { details = {}, contracts } = booking
    TrackCustomOfferFormViewed({ booking: details, activeListing: listing, contract: contracts })
  })
  // Counts a view when the screen gains focus, and again if the booking or the listing changes
  // while it has focus. A guest's view isn't tracked.
  useEffect(() => {
    if (isFocused && !isGuest) view()
  }, [isFocused, isGuest, booking, listing])

  // Continue needs at least one day, no overlapping days, no day in the past and no empty amount.
  // An amount of 0 passes, while a cleared field blocks. The option to extend a day is missing in
  // just one case: a guest (isGuest) on a listing with isFSV.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        renderFooter={() => (
          <ScreenFooter>
            <PrimaryButton
              disabled={
                reviewDates.length === 0 ||
                overlappingReviewDates.length > 0 ||
                hasDateInPast ||
                offer.hasEmptyAmount
              }
              onPress={offer.submitBookingDetailsStep}
              testID={resolveTestID(ids.continueUpdateBookingButton)}
            >
              {localized('screens.tos.footer.buttons.continue')}
            </PrimaryButton>
          </ScreenFooter>
        )}
      >
        <View style={styles.section}>
          <Text
            role="heading"
            aria-level={2}
            style={styles.title}
            testID={resolveTestID(ids.updateBookingDetailsTitle)}
          >
            {offer.isChange
              ? localized('manage_booking.update_booking.booking_details.title')
              : getOfferTitle()}
          </Text>
          {offer.hasListingFailed && <LoadFailure onRetry={offer.refetchListing} />}
          <BookingDates
            reviewDates={reviewDates}
            overlappingReviewDates={overlappingReviewDates}
            onPressEditADay={dates.onPressEditADay}
            onPressRemoveADay={dates.onPressRemoveADay}
            onPressAddNew={dates.onPressAddNew}
            hasDateInPast={hasDateInPast}
            isRequired
            extendDayAvailable={!isFSV || !isGuest}
          />
          <Divider style={styles.line} />
          <AttendeesPricingRow
            listing={listing}
            showIcon
            defaultAttendees={numOfGuests}
            attendees={numOfGuests}
            updateAttendees={onSelectAttendees}
            hidePrices
            isRequired
          />
          <SpaceRentalCosts />
        </View>
        <View style={styles.band} />
        <View style={styles.section}>
          <OfferedTerms />
        </View>
      </KeyboardAvoidingScrollView>
    </ScreenContainer>
  )
}

/**
 * Must stand above the styles, which read it as soon as the module loads. The component can use
 * styles from further up because it runs later.
 */
const { corvantiaHeadlines } = legacyTheme

/**
 * The divider has no margin of its own, since the section's gap of 16 already separates its
 * children.
 */
const styles = StyleSheet.create({
  line: { marginVertical: 0 },
  section: { margin: 16, gap: 16 },
  title: { ...corvantiaHeadlines.H4, marginVertical: 10 },
  band: { height: 10, backgroundColor: colorTokens.gray100 },
})
