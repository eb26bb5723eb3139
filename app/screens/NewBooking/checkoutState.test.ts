import { localizedValue } from 'app/i18n/localized'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { createBookingDto, getInstantBookingWarning } from 'app/records/bookings/bookingPayloads'
import {
  createBillingSuccess,
  feesReducer,
  fetchBillingFailure,
  fetchBillingSuccess,
} from './feesSlice'
import { getCardErrorTexts } from './payment/getCardErrorTexts'

const booking = {
  schedule: [
    {
      dateKey: '2030-01-05',
      start: { date: { y: 2030, m: 1, d: 5 }, time: { h: 9, m: 0 } },
      end: { date: { y: 2030, m: 1, d: 5 }, time: { h: 11, m: 0 } },
    },
  ],
  paymentMethodId: 'pm',
  guest_payment_cv_credit_amount: 5,
  ssoId: 'guest',
  ownerId: 'host',
  listingId: '7',
  alcohol_consumed: false,
  space_id: 's7',
  number_of_guests: 12,
  booking_use_message: 'Hello',
  activity: '',
  fc_token: 'device',
  guest_social_events_policy_accepted: true,
}

test('a booking request holds the booking first, then the add-ons', () => {
  const { items, ...rest } = createBookingDto({
    ...booking,
    addOns: addOnsConverter([{ _id: 'dj' }]).map((addOn) => ({ ...addOn, count: 2 })),
  })
  const [{ start, end }] = booking.schedule
  expect(rest).toEqual({ guest_payment_cv_credit_amount: 5, fc_token: 'device' })
  expect(items).toEqual([
    {
      type: 'BOOKING',
      info: {
        host_id: 'host',
        guest_id: 'guest',
        schedule: [{ start, end }],
        listing_id: '7',
        alcohol_consumed: false,
        space_id: 's7',
        prepare_only: false,
        guest_social_events_policy_accepted: true,
        number_of_guests: 12,
        booking_use_message: 'Hello',
        tags: { activity: '' },
        guest_payment_card_id: 'pm',
      },
    },
    { type: 'ITEM', info: { item_id: 'dj', count: 2 } },
  ])
  expect(createBookingDto(booking).items).toHaveLength(1)
})

const instant = {
  ...DEFAULT_LISTING,
  is_instant_book_active: true,
  number_guests: 10,
  minimum_duration: 2,
}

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
  const failed = feesReducer(undefined, fetchBillingFailure({ errorMessage: 'No connection' }))
  expect(failed.showBillingAddress).toBe(true)
  let state = feesReducer(undefined, fetchBillingSuccess([]))
  expect(state).toMatchObject({ showBillingAddress: true, billingAddress: { data: {} } })
  state = feesReducer(state, createBillingSuccess(whole))
  expect(state.showBillingAddress).toBe(true)
  expect(feesReducer(state, fetchBillingSuccess([whole, {}])).showBillingAddress).toBe(false)
})
