import { screen, waitFor } from '@testing-library/react-native'
import { addDays, format, nextThursday } from 'date-fns'
import { selectTransactProblemLoader } from 'app/session/profileSelectors'
import {
  answerDialog,
  followLink,
  press,
  pressText,
  findText,
  startAgain,
  startPhone,
  type,
  typeInto,
} from './phone'

type Calendar = { createEventInCalendarAsync: jest.Mock }

test('a guest books the space that a link shows, with a second card, and notes the day', async () => {
  const { state } = await startPhone({ user: 'guest-2', link: 'pages/listings/10062' })
  await findText('Start booking')
  // The button does nothing until the server has said whether this guest may book.
  const { store } = await import('app/store/store')
  await waitFor(() => expect(selectTransactProblemLoader(store.getState())).toBe(false))
  await press('startBookingBtn')
  // This rooftop is closed on Wednesdays.
  await press(format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd'))
  await press('submitDateTimeBtn')
  await press('nextBtn')
  await press('whatAreYouPlanningBtn')
  await pressText('Anniversary')
  await pressText('Save')
  await type('numberOfPeopleTxt', '5')
  await press('bookingDetailsNextBtn')
  await press('hostRulesAcceptanceCheckbox')
  await typeInto(/^Introduce yourself/, 'We turn ten.')
  await press('acceptAndContinueBtn')

  await press('checkoutBtn')
  await answerDialog(/insufficient funds/, 'OK')
  const before = state.bookings.length
  await press('paymentCreditCardLbl')
  await pressText(/4242/)
  await pressText('Continue')
  await press('checkoutBtn')
  await findText('Your booking has been submitted!')
  expect(state.bookings).toHaveLength(before + 1)

  const { id, start } = state.bookings[before]
  await followLink(`booking_details/${id}`)
  await pressText('Add to Calendar')
  const { createEventInCalendarAsync: form } = globalThis.expo.modules.ExpoCalendar as Calendar
  await waitFor(() => expect(form).toHaveBeenCalled())
  const startDate = new Date(Number(start)).toISOString()
  expect(form).toHaveBeenCalledWith(expect.objectContaining({ startDate }))

  await startAgain()
  await findText('Spaces near you')
  expect(screen.queryByText('Add to Calendar')).toBeNull()
})
