/*
 * Walks a guest from a link to a listing through day, plan, number of people, house rules and
 * introduction to the checkout. There the first payment is refused and a second card goes through,
 * which both the screen and the server's state must confirm.
 */
import { addDays, format } from 'date-fns'
import { answerDialog, press, pressText, findText, startPhone, type, typeInto } from './phone'

test('a guest books the space that a link shows, with a second card', async () => {
  const { state } = await startPhone({ user: 'guest-2', link: 'pages/listings/10062' })
  await press('startBookingBtn')
  await press(format(addDays(new Date(), 9), 'yyyy-MM-dd'))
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
  // Counted after the refusal, so that only the second attempt has to add a booking.
  const before = state.bookings.length
  await press('paymentCreditCardLbl')
  await pressText(/4242/)
  await pressText('Continue')
  await press('checkoutBtn')
  await findText('Your booking has been submitted!')
  expect(state.bookings).toHaveLength(before + 1)
})
