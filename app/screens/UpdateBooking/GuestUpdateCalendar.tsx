import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { localizeTimes } from 'app/i18n/pickerTimes'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { getAllEndTimes, getFittingStarts } from 'app/screens/NewBooking/fixedLength'
import { useBookedDays, useTimesFailure } from 'app/screens/NewBooking/useBookedDays'
import { useAppSelector } from 'app/session/useAppSelector'
import type { GuestUpdateCalendarParams } from './updateBookingParams'
import { useBookingRequestDates } from './useBookingRequestDates'

type Params = { GuestUpdateCalendar: GuestUpdateCalendarParams }

/** Picks a day with its times, in the place of a booked one or beside the others. */
export function GuestUpdateCalendar() {
  const { params } = useRoute<RouteProp<Params>>()
  const { parentSpaceId: spaceId, listingId, isFSV = false, editIndex } = params
  const booking = useAppSelector(selectActiveBooking)
  const bookingId = booking?.details?.booking_id ?? ''
  const locale = useUserLocale()
  const [selectedDay, setSelectedDay] = useState('')
  const { openBottomSheet } = useBottomSheet()
  const { isLoading, disabledMonthDays, bookedTimes } = useBookedDays(spaceId, listingId)
  const dates = useBookingRequestDates(booking)
  const { fsvMinimumHours, pickersLoading } = dates
  useTimesFailure(dates.pickersFailed)
  // Its own times are free to the booking, also where they fill a day.
  const ownDays = getReviewsDatesAddOnsFromActiveBooking(booking).dates.map(({ date }) => date)
  const takenDays = Object.entries(disabledMonthDays).filter(([day]) => !ownDays.includes(day))
  const startTimes = localizeTimes(dates.pickerStartTimes, locale)

  function selectDay(day: string) {
    setSelectedDay(day)
    openBottomSheet(BottomSheetNames.SelectBookingTime, true)
    // Another day keeps the hours of the one that it replaces.
    const replaced = editIndex === undefined ? undefined : dates.reviewDates[editIndex]
    dates.getNewDayTimes(day, spaceId, bookingId, null, listingId, replaced)
  }

  return (
    <ScreenContainer edges={[]}>
      <CalendarDateAndTime
        calendarSelectedDay={selectedDay}
        disabledMonthDays={Object.fromEntries(takenDays)}
        bookedTimes={bookedTimes}
        dayTimesAllowList={dates.dayTimesAllowList}
        pickerStartTimes={isFSV ? getFittingStarts(startTimes, fsvMinimumHours) : startTimes}
        pickerEndTimes={
          isFSV ? getAllEndTimes(locale) : localizeTimes(dates.pickerEndTimes, locale)
        }
        selectedStartTimeIndex={dates.selectedStartTimeIndex}
        selectedEndTimeIndex={dates.selectedEndTimeIndex}
        pickersLoading={pickersLoading}
        isLoading={isLoading}
        selectTimeDisabled={pickersLoading || !dates.areSelectedTimesFree}
        disableEndTimes={isFSV}
        minBookingDuration={fsvMinimumHours}
        timeZone={booking?.details?.timezone?.id}
        onCalendarDayPress={({ dateString }) => selectDay(dateString)}
        onTimePickerChange={(index, side) =>
          dates.onTimePickerChange(index, side, selectedDay, spaceId, bookingId, listingId)
        }
        onSubmitDateAndTime={() => dates.onSubmitDateAndTime(selectedDay, editIndex)}
      />
    </ScreenContainer>
  )
}
