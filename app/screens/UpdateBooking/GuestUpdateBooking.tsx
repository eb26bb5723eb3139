import { StyleSheet, Text, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized, textsUnder } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { AttendeesItem } from 'app/records/prices/attendees/AttendeesItem'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AttendeesInput } from './AttendeesInput'
import { BookingDates } from './BookingDates'
import { PricingCard } from './PricingCard'
import { useReviewPricing } from './ReviewPricingContext'
import { useBookingAttendees } from './useBookingAttendees'
import { useBookingChange } from './useBookingChange'
import { useBookingRequestDates } from './useBookingRequestDates'
import { useChangeForm } from './useChangeForm'
import { useSeedUpdate } from './useSeedUpdate'

const ids = testIDs.screens.manageBooking.guestUpdateBooking
const text = textsUnder('manage_booking.update_booking.booking_details')

/** The first step of a change: the dates, the attendees and whether there is alcohol. */
export function GuestUpdateBooking() {
  const { bookingId, booking, listing } = useReviewPricing()
  const attendees = useBookingAttendees(booking)
  useSeedUpdate(booking)
  const dates = useBookingRequestDates(booking, listing)
  const { alcoholConsumed, selectedAddons, addOnsMerged } = useBookingChange(bookingId)
  const { updateValues } = useChangeForm(bookingId)
  const hasAddons = addOnsMerged && selectedAddons.length > 0
  const { reviewDates, overlappingReviewDates, hasDateInPast } = dates
  const { prices, data: tiers = [] } = attendees.attendeePricing
  const isIncomplete =
    reviewDates.length === 0 ||
    !!attendees.attendeeErrorMessage ||
    overlappingReviewDates.length > 0 ||
    hasDateInPast

  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        renderFooter={() => (
          <ScreenFooter>
            <PrimaryButton
              disabled={isIncomplete}
              onPress={() =>
                Navigate(hasAddons ? 'GuestUpdateAddons' : 'GuestUpdateCheckoutScreen')
              }
              testID={resolveTestID(ids.continueUpdateBookingButton)}
            >
              {localized('screens.tos.footer.buttons.continue')}
            </PrimaryButton>
          </ScreenFooter>
        )}
      >
        <View style={styles.form}>
          <Text
            role="heading"
            aria-level={1}
            style={styles.title}
            testID={resolveTestID(ids.updateBookingDetailsTitle)}
          >
            {text('title')}
          </Text>
          <Text style={styles.subtitle}>{text('subtitle')}</Text>
          <BookingDates
            reviewDates={reviewDates}
            overlappingReviewDates={overlappingReviewDates}
            onPressEditADay={dates.onPressEditADay}
            onPressRemoveADay={dates.onPressRemoveADay}
            onPressAddNew={dates.onPressAddNew}
            extendDayAvailable={!dates.isFSV}
            hasDateInPast={hasDateInPast}
          />
          <AttendeesInput
            numberOfAttendees={attendees.numOfGuests}
            setNumberOfAttendees={attendees.onSelectAttendees}
            errorMessage={attendees.attendeeErrorMessage}
            setErrorMessage={attendees.setAttendeeError}
            maximumValue={attendees.maxAttendeePricing}
            showHelp={attendees.hasAttendeePricing}
          />
          <YesNoControl
            showIcon
            title={getRequiredFieldLabel(
              localized('screens.booking_details.label.alcohol_consumption'),
            )}
            value={alcoholConsumed}
            onChange={(isConsumed) => updateValues({ alcoholConsumed: isConsumed })}
            containerStyle={styles.alcohol}
            testID={resolveTestID('yesNoCnt')}
          />
        </View>
        {reviewDates.length > 0 && <PricingCard />}
      </KeyboardAvoidingScrollView>
      <BottomSheet
        name={BottomSheetNames.UpdateAttendeePricing}
        title={localized('manage_booking.booking_details.attendees')}
      >
        {tiers.map((tier, index) => (
          <AttendeesItem
            key={index}
            item={{ value: undefined, ...tier }}
            attendees={0}
            setAttendees={() => {}}
            prices={prices}
            isFirst={index === 0}
            blackVariant
            disabled
          />
        ))}
      </BottomSheet>
    </ScreenContainer>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16, paddingTop: 24 },
  title: corvantiaHeadlines.H4,
  subtitle: { ...corvantiaTypography.Small, marginTop: 8, color: colorTokens.gray600 },
  alcohol: { marginTop: 24 },
})
