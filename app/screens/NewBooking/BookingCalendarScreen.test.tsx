/*
 * Opens the calendar in a rendered navigator, feeds it loaded times by dispatching the success
 * action directly, and reads the selected options of the wheels after each step.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { addDays, formatDateAs } from 'app/i18n/dates'
import { formPickerTimeValues } from 'app/i18n/pickerTimes'
import { Navigate } from 'app/navigation/navigationService'
import { getBookingListForDayRequestSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { renderNavigator } from 'app/store/renderNavigator'

test('the wheels stay where they are until the times of another day have loaded', async () => {
  const { dispatch } = await renderNavigator({ user: 'guest' })
  const listingId = 'loft'
  await act(async () =>
    Navigate('BookingCalendarScreen', { _id: listingId, parentSpaceId: 's', minimum_duration: 2 }),
  )
  // The slots are half an hour apart and the minimum is two hours, so start index 12 shows 12:00
  // pm to 2:00 pm, and index 4 shows 8:00 am to 10:00 am.
  const times = formPickerTimeValues().allTimes.map((slot) => ({ ...slot, available: true }))
  const load = (startIndex: number) => {
    const loaded = { listingId, startTimes: times, endTimes: times, startIndex }
    return act(async () => void dispatch(getBookingListForDayRequestSuccess(loaded)))
  }
  // Counted from today, so the chosen day lies in the future whenever the test runs.
  const choose = (days: number) => {
    const day = formatDateAs(addDays(new Date(), days), CLASSIC_DEFAULT_FORMATTING)
    return act(async () => void fireEvent.click(screen.getByTestId(day)))
  }
  const shown = () =>
    screen.getAllByRole('option', { selected: true, hidden: true }).map((o) => o.textContent)

  await choose(1)
  await load(12)
  expect(shown()).toEqual(['12:00 pm', '2:00 pm'])
  await choose(2)
  expect(shown()).toEqual(['12:00 pm', '2:00 pm'])
  // The wheels still show the hours of the previous day, so they must not be submitted for this
  // one.
  expect(screen.getByTestId('submitDateTimeBtn')).toHaveProperty('disabled', true)
  await load(4)
  expect(shown()).toEqual(['8:00 am', '10:00 am'])
})
