/*
 * Drives the booking calendar with made-up availability, without a request. A press on a day
 * stores it and opens the sheet for the times; a pick there changes the start or the end, and each
 * render forms the picker's slots anew from the chosen start.
 */
import { useState } from 'react'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { addDays, formatDateAs } from 'app/i18n/dates'
import { getDeviceLocale } from 'app/i18n/localized'
import { formStartEndPickerTimeValues, type PickerTime } from 'app/i18n/pickerTimes'

const dayKey = (ahead: number) =>
  formatDateAs(addDays(new Date(), ahead), CLASSIC_DEFAULT_FORMATTING)

/**
 * Worked out once, when the module loads, so the two days stay the same across renders and match
 * the keys given to the calendar.
 */
const closedDay = dayKey(2)
const busyDay = dayKey(3)
const bookedTimes = { [busyDay]: [['9:00 am', '11:00 am']] }
/**
 * The upper bound is left out: slots 6 to 9 are booked and 10 is free. It is kept apart from the
 * texts in `bookedTimes`, so the two have to be changed together.
 */
const isBooked = ({ time_index }: PickerTime) => time_index >= 6 && time_index < 10

/** The booking calendar with today, a closed day, one that is booked in the morning, and free ones. */
export function CalendarSection() {
  const { openBottomSheet, closeBottomSheet } = useBottomSheet()
  const [day, setDay] = useState(dayKey(1))
  const [start, setStart] = useState(8)
  const [end, setEnd] = useState(12)

  const { startTimes, endTimes } = formStartEndPickerTimeValues(start, getDeviceLocale())
  // Slots are blocked on the busy day only; on other days every slot is available.
  const withAvailability = (slots: PickerTime[]) =>
    slots.map((slot) => ({ ...slot, available: day !== busyDay || !isBooked(slot) }))

  return (
    <CalendarDateAndTime
      calendarSelectedDay={day}
      onCalendarDayPress={({ dateString }) => {
        setDay(dateString)
        openBottomSheet(BottomSheetNames.SelectBookingTime)
      }}
      disabledMonthDays={{
        [closedDay]: { disabled: true, disableTouchEvent: true },
        [busyDay]: { marked: true },
      }}
      bookedTimes={bookedTimes}
      pickerStartTimes={withAvailability(startTimes)}
      pickerEndTimes={withAvailability(endTimes)}
      selectedStartTimeIndex={start}
      selectedEndTimeIndex={end}
      onTimePickerChange={(index, side) => {
        if (side === 'end') setEnd(index)
        else {
          setStart(index)
          // Keeps the end at least one slot after the start. With an end of 12, a new start of 14
          // moves it to 15, while a start of 10 leaves it at 12.
          setEnd(Math.max(end, index + 1))
        }
      }}
      warningMessage={day === busyDay ? 'Part of this day is booked.' : ''}
      onSubmitDateAndTime={() => closeBottomSheet(BottomSheetNames.SelectBookingTime)}
    />
  )
}
