import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { getRangesWithBuffers } from 'app/components/calendar/dayAvailability'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localizeTimes } from 'app/i18n/pickerTimes'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import { isConfirmedState } from 'app/records/bookings/bookingStates'
import { getAllEndTimes } from 'app/records/bookings/fixedLength'
import { getTimesWarning } from 'app/records/bookings/getTimesWarning'
import { findReviewDate } from 'app/records/bookings/reviewDates'
import { useBookedDays, useTimesFailure } from 'app/records/bookings/useBookedDays'
import { useBooking } from 'app/records/bookings/useBooking'
import { useListing } from 'app/records/listings/useListing'
import type { GuestUpdateCalendarParams } from './updateBookingParams'
import { useBookingRequestDates } from './useBookingRequestDates'

type Params = { GuestUpdateCalendar: GuestUpdateCalendarParams }

/** Picks a day and its times, which replace a booked day or are added to the others. */
export function GuestUpdateCalendar() {
  const { bookingId, editIndex } = useRoute<RouteProp<Params>>().params
  const booking = useBooking(bookingId).booking ?? {}
  const listingId = booking.details?.listing?.listing_id ?? ''
  const { listing } = useListing(listingId)
  const locale = useUserLocale()
  const [selectedDay, setSelectedDay] = useState('')
  const { openBottomSheet } = useBottomSheet()
  const { isLoading, disabledMonthDays, bookedTimes, isDayLoaded, failure } = useBookedDays(
    booking.details?.space?.space_id ?? '',
    listingId,
    selectedDay,
  )
  const dates = useBookingRequestDates(booking, listing)
  const [initialDates] = useState(dates.reviewDates)
  // The booking may gain or lose an earlier day meanwhile.
  const currentIndex =
    editIndex === undefined ? undefined : findReviewDate(dates.reviewDates, initialDates, editIndex)
  const { isFSV, fsvMinimumHours, minimumHours, pickersLoading } = dates
  const areTimesTaken = !pickersLoading && !dates.pickersFailed && !dates.areSelectedTimesFree
  useTimesFailure(dates.pickersFailed)
  // The booking's own times count as free, even if they fill a whole day.
  const ownDays = getReviewsDatesAddOnsFromActiveBooking(booking).dates.map(({ date }) => date)
  const takenDays = Object.entries(disabledMonthDays).filter(([day]) => !ownDays.includes(day))
  const ownTimes = dates.dayTimesAllowList[selectedDay]
  // Only a confirmed booking is in the calendar. The hours of a request may be booked by others.
  const ownRanges = isConfirmedState(booking.details?.obj_state)
    ? getRangesWithBuffers(bookedTimes[selectedDay], ownTimes)
    : ownTimes
  const startTimes = localizeTimes(dates.pickerStartTimes, locale)

  function selectDay(day: string) {
    setSelectedDay(day)
    openBottomSheet(BottomSheetNames.SelectBookingTime, true)
    dates.selectDay(day, currentIndex)
  }

  return (
    <ScreenContainer edges={[]}>
      {failure && <LoadFailure {...failure} />}
      <CalendarDateAndTime
        calendarSelectedDay={selectedDay}
        disabledMonthDays={Object.fromEntries(takenDays)}
        bookedTimes={bookedTimes}
        dayTimesAllowList={{ [selectedDay]: ownRanges }}
        pickerStartTimes={startTimes}
        pickerEndTimes={
          isFSV ? getAllEndTimes(locale) : localizeTimes(dates.pickerEndTimes, locale)
        }
        selectedStartTimeIndex={dates.selectedHours.startIndex}
        selectedEndTimeIndex={dates.selectedHours.endIndex}
        pickersLoading={pickersLoading}
        isLoading={isLoading}
        // Hours outside the opening hours aren't among the booked ones.
        hideAvailability={
          !isDayLoaded ||
          (areTimesTaken &&
            !bookedTimes[selectedDay]?.length &&
            startTimes.some(({ available }) => available))
        }
        warningMessage={getTimesWarning(
          areTimesTaken,
          // Nothing is chosen before the first times have loaded.
          startTimes.length ? dates.selectedHours : null,
          { isFSV, minimumHours },
        )}
        selectTimeDisabled={pickersLoading || !dates.areSelectedTimesFree}
        disableEndTimes={isFSV}
        minBookingDuration={fsvMinimumHours}
        timeZone={booking.details?.timezone?.id}
        onCalendarDayPress={({ dateString }) => selectDay(dateString)}
        onTimePickerChange={(index, side) => dates.onTimePickerChange(index, side, selectedDay)}
        onSubmitDateAndTime={() => dates.onSubmitDateAndTime(selectedDay, currentIndex)}
      />
    </ScreenContainer>
  )
}
