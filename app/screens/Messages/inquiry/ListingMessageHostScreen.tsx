/*
 * Lays out the first step of an inquiry as one scrolling column, with the button to go on in a
 * footer below it. The screen keeps no state: one call of `useInquiryDateSelectionState` supplies
 * the values, and the handlers passed down from it write the changes back. The number of guests
 * and the activity are picked on screens of their own, opened with the listing's id, and the
 * choice comes back through that same hook. Pressing the button opens the submission screen for
 * this listing.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { AttendeesPricingRow } from 'app/records/prices/attendees/AttendeesPricingRow'
import { BookingDates } from 'app/screens/UpdateBooking/BookingDates'
import { InquiryFooter } from './InquiryFooter'
import { InquiryStepFooter } from './InquiryStepFooter'
import { MessageHostHeader } from './MessageHostHeader'
import { SelectInquiryActivity } from './SelectInquiryActivity'
import { useInquiryDateSelectionState } from './useInquiryDateSelectionState'

const ids = testIDs.screens.messageHost.selectDate

/** The first step of an inquiry: what the guest plans. */
export function ListingMessageHostScreen() {
  // The button stays disabled until there is at least one day, each day has a date, a start and an
  // end, the start has not passed, and both guests and activity are set. One day from 10:00
  // without an end time is not enough. `prefilledAttendees` is only a suggestion from the search:
  // the check reads `numOfGuests`, so the suggestion does not enable the button by itself.
  const inquiry = useInquiryDateSelectionState()
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MessageHostHeader listing={inquiry.listing} />
        <BookingDates
          isInquiry
          isRequired
          reviewDates={inquiry.reviewPricingDates}
          onPressEditADay={inquiry.editADay}
          onPressRemoveADay={inquiry.removeADay}
          onPressAddNew={inquiry.extendADay}
          extendDayAvailable={!inquiry.isFSV}
          hasDateInPast={inquiry.hasStartPassed}
          warning={inquiry.warning}
          isFlex={inquiry.isFlexible}
          onToggleFlex={inquiry.toggleFlexible}
        />
        <Divider style={styles.line} />
        <View style={styles.pickers}>
          <AttendeesPricingRow
            listing={inquiry.listing}
            showIcon
            isRequired
            attendees={inquiry.numOfGuests}
            defaultAttendees={inquiry.prefilledAttendees}
            updateAttendees={inquiry.updateAttendees}
            onPressRow={() =>
              Navigate('InquiryAttendeeSelector', { listingId: inquiry.listing._id })
            }
          />
          <SelectInquiryActivity listingId={inquiry.listing._id} activity={inquiry.activity} />
        </View>
        <Divider style={styles.line} />
        <YesNoControl
          showIcon
          title={getRequiredFieldLabel(
            localized('screens.booking_details.label.alcohol_consumption'),
          )}
          value={inquiry.alcoholConsumed}
          onChange={inquiry.updateAlcohol}
        />
      </ScrollView>
      <InquiryStepFooter
        title={localized('host_messages.buttons.continue_messaging')}
        disabled={inquiry.isContinueButtonDisabled}
        onPress={inquiry.onPressContinue}
        testID={resolveTestID(ids.continueMessagingButton)}
      >
        <InquiryFooter listing={inquiry.listing} />
      </InquiryStepFooter>
    </ScreenContainer>
  )
}

/**
 * `gap` spaces the direct children of the scroll content, so the two pickers, wrapped in one view,
 * count as a single child and sit 4 apart instead of 24.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 24 },
  line: { marginBottom: 0 },
  // The first picker already has most of the space below it.
  pickers: { gap: 4 },
})
