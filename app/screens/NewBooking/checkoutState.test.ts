/*
 * Pins down three pieces of the booking steps without rendering a screen: which instant booking
 * warning a request gets, which text a card error turns into, and when the fees reducer asks for a
 * billing address. The first two are tables of input and expected text. The last one feeds actions
 * through the reducer by hand, passing each result on as the next state.
 */
import { localizedValue } from 'app/i18n/localized'
import { getInstantBookingWarning } from 'app/records/bookings/bookingPayloads'
import {
  createBillingSuccess,
  feesReducer,
  fetchBillingFailure,
  fetchBillingSuccess,
} from 'app/records/fees/feesSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getCardErrorTexts } from './payment/getCardErrorTexts'

const instant = {
  ...DEFAULT_LISTING,
  is_instant_book_active: true,
  number_guests: 10,
  minimum_duration: 2,
}

// With a limit of 10 guests and a minimum of 2 hours, 11 guests or 1 hour each pick their own
// text, while exactly 2 hours passes the minimum and ends up at `hours`. `canInstantBook: true`
// silences the warning even with 11 guests.
test.each([
  ['host approval', { listing: { ...instant, is_instant_book_active: false } }, ''],
  ['a quote that allows it', { listing: instant, canInstantBook: true, number_of_guests: 11 }, ''],
  ['too many guests for too short', { listing: instant, number_of_guests: 11 }, 'num_of_guest'],
  ['too few hours', { listing: instant, reqDuration: 1 }, 'required_duration'],
  ['a booking at short notice', { listing: instant, reqDuration: 2 }, 'hours'],
])('the warning about instant booking: %s', (_name, request, key) => {
  expect(getInstantBookingWarning(request)).toBe(
    key && localizedValue('screens.review_pricing.instant_booking', key),
  )
})

const unable = 'Unable to add your credit card at this time.'

// The decline code counts only together with `card_declined`: an incorrect security code keeps its
// own text even when `insufficient_funds` comes along.
test.each([
  [{ code: 'card_declined', decline_code: 'insufficient_funds' }, /insufficient funds/],
  [{ code: 'card_declined', decline_code: 'lost_card' }, unable],
  [{ code: 'card_declined' }, unable],
  [{ code: 'incorrect_cvc', decline_code: 'insufficient_funds' }, /security code is incorrect/],
  [{ code: 'rate_limit' }, /error occurred while processing/],
  [undefined, /error occurred while processing/],
])('the card error %j', (error, description) => {
  expect(getCardErrorTexts(error)).toEqual({
    title: unable,
    description: expect.stringMatching(description),
  })
})

test('the checkout asks for an address until a loaded one is complete', () => {
  const whole = { _id: '1', has_full_address: true }
  const failed = feesReducer(undefined, fetchBillingFailure())
  expect(failed.showBillingAddress).toBe(true)
  let state = feesReducer(undefined, fetchBillingSuccess([]))
  expect(state).toMatchObject({ showBillingAddress: true, billingAddress: { data: {} } })
  // Creating a complete address leaves the form shown. Only the load below hides it, with the
  // complete address first and an empty one after it.
  state = feesReducer(state, createBillingSuccess(whole))
  expect(state.showBillingAddress).toBe(true)
  expect(feesReducer(state, fetchBillingSuccess([whole, {}])).showBillingAddress).toBe(false)
})
