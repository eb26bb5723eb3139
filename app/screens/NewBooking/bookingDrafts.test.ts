/*
 * Checks that each open listing page has a draft of its own for the booking and the inquiry. The
 * tests begin, show and end drafts for two listings and compare what the ordinary selectors
 * return, which is the draft on top. They also send late results to covered or ended drafts
 * through `forDraft`.
 */
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess, holdListing } from 'app/records/listings/listingsSlice'
import type { RootState } from 'app/session/rootState'
import { sessionEnded } from 'app/session/sessionEnded'
import { configureStore } from 'app/store/configureStore'
import { incrementAddOn } from './addOnsSlice'
import {
  beginDraft,
  endDraft,
  forDraft,
  hasDraft,
  lookAtDraft,
  selectDraftListingId,
  showDraft,
} from './bookingDrafts'
import { setPrefilledDate } from './bookingCalendarSlice'
import { updateAttendees } from './bookingDetailsSlice'
import { postInquirySuccess, updateIntroMessage } from './inquirySlice'
import { selectNumOfGuests, selectPrefilledDate } from './newBookingSelectors'
import { selectBookingTotalPrice, selectSelectedAddOns } from './quoteSelectors'
import { getBookingPricingSuccess } from './reviewPricingSlice'

/**
 * The add-on's id contains the listing's, as in `dj-loft`, so a mix-up of drafts shows in the
 * selected add-ons.
 */
const listing = (_id: string) => ({
  ...DEFAULT_LISTING,
  _id,
  addOns: { inventory: [{ _id: `dj-${_id}` }] },
})
const quote = (payment: number) =>
  getBookingPricingSuccess({ data: { master: { calculations: { guest: { payment } } } } })

/**
 * Takes one value from each part that a draft has to keep apart: listing, guests, price, add-ons
 * and inquiry.
 */
const look = (state: RootState) => [
  selectDraftListingId(state),
  selectNumOfGuests(state),
  selectBookingTotalPrice(state),
  selectSelectedAddOns(state).map(({ _id }) => _id),
  state.inquiry.introMessage,
]

function createStore() {
  const { store, task } = configureStore()
  // With the store's task cancelled, the state changes only through what a test dispatches.
  task.cancel()
  return store
}

test('pages that lie over one another keep a booking and an inquiry each', () => {
  const { dispatch, getState } = createStore()
  for (const id of ['loft', 'roof']) dispatch(holdListing(id))
  dispatch(beginDraft('loft'))
  dispatch(getListingSuccess(listing('loft')))
  dispatch(incrementAddOn('dj-loft'))
  dispatch(updateAttendees(12))
  dispatch(updateIntroMessage('Hello'))

  // The listing of the new page arrives while the loft's draft is still on top, and must leave
  // that draft alone.
  dispatch(getListingSuccess(listing('roof')))
  dispatch(beginDraft('roof'))
  expect(look(getState())).toEqual(['roof', 0, 0, [], ''])
  // The page below is still in sight while the other one slides over it.
  expect(look(lookAtDraft(getState(), 'loft'))).toEqual(['loft', 12, 0, ['dj-loft'], 'Hello'])
  dispatch(incrementAddOn('dj-roof'))
  // What was asked for below comes late, and the listing is read again.
  dispatch(forDraft('loft', quote(90)))
  dispatch(forDraft('loft', postInquirySuccess()))
  dispatch(getListingSuccess(listing('loft')))
  // The loft's quote of 90 and its sent inquiry don't appear here. They come to light below, once
  // the loft is shown again.
  expect(look(getState())).toEqual(['roof', 0, 0, ['dj-roof'], ''])
  expect(getState().inquiry.inquirySuccess).toBe(false)

  const day = { startTime: '9:00 am', endTime: '11:00 am', startTimeIndex: 6, endTimeIndex: 10 }
  const searched = { dateString: '2030-01-05', ...day }
  // Dispatched while the roof is on top but read with the loft on top: the prefilled day is shared
  // by the drafts.
  dispatch(setPrefilledDate(searched))
  dispatch(showDraft('loft'))
  expect(look(getState())).toEqual(['loft', 12, 90, ['dj-loft'], 'Hello'])
  expect(getState().inquiry.inquirySuccess).toBe(true)
  expect(selectPrefilledDate(getState())).toEqual(searched)
  dispatch(showDraft('roof'))
  dispatch(endDraft('roof'))
  expect(look(getState())).toEqual(['loft', 12, 90, ['dj-loft'], 'Hello'])

  const before = getState()
  dispatch(forDraft('roof', quote(70)))
  // `toBe` compares identity: a result for an ended draft must not even produce a new state
  // object.
  expect(getState()).toBe(before)
})

test('a second page of the same listing begins anew, and gives back what it covered', () => {
  const { dispatch, getState } = createStore()
  dispatch(beginDraft('loft'))
  dispatch(updateAttendees(12))
  // The same id doesn't reopen the first draft. It puts an empty one on top, and `endDraft`
  // removes just that one.
  dispatch(beginDraft('loft'))
  expect(selectNumOfGuests(getState())).toBe(0)
  dispatch(endDraft('loft'))
  expect(selectNumOfGuests(getState())).toBe(12)
  // The first draft is still open here, so the end of the session has to remove it.
  dispatch(sessionEnded())
  expect(hasDraft(getState(), 'loft')).toBe(false)
})
