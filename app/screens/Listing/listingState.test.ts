/*
 * Checks the reducers that keep reviews, price estimates and similar spaces by id, so that pages
 * open at the same time don't mix their data. No saga runs in these stores: requests send nothing,
 * and each test dispatches the responses itself, in the order it wants to examine. Opening and
 * closing a record decides whether data for its id is kept.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import {
  selectPriceEstimate,
  selectReviewsOfSpace,
  selectRecommendedListings,
} from 'app/records/listings/listingSelectors'
import {
  getListingReviews,
  getListingReviewsFailure,
  getListingReviewsSuccess,
} from 'app/records/listings/listingsSlice'
import {
  getPriceEstimate,
  getPriceEstimateFailure,
  getPriceEstimateSuccess,
} from 'app/records/listings/priceEstimateSlice'
import { convertPriceEstimateDto } from 'app/services/listings/convertPriceEstimateDto'
import { recordClosed, recordOpened } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import { getRecommendedListingsSuccess } from './recommendedListingsSlice'

const reviews = [{ _id: 'r1', stars: 5 }]
const estimate = convertPriceEstimateDto({ booking_rate: 90 })

function createStore() {
  const store = configureStore({
    reducer: combineReducers(reducers),
  })
  // The store's inferred type is not `RootState`, which the selectors expect, hence the cast.
  const read = <T>(selector: (state: RootState) => T) =>
    selector(store.getState() as unknown as RootState)
  return { dispatch: store.dispatch, read }
}

test('reviews and estimate of one listing never show under another', () => {
  const { dispatch, read } = createStore()
  // Reviews are looked up by space and the estimate by listing, so the pair covers both kinds of
  // key.
  const shown = (id: string) => [
    read(selectReviewsOfSpace(`space-${id}`)).list,
    read((state) => selectPriceEstimate(state, id)),
  ]

  // A record must be open before its data arrives; the last step of this test shows that a
  // response for a closed one is dropped.
  for (const listingId of ['a', 'b']) dispatch(recordOpened({ listingId }))
  dispatch(getListingReviews({ parentSpaceId: 'space-a' }))
  dispatch(getListingReviewsSuccess({ parentSpaceId: 'space-a', data: reviews }))
  dispatch(getPriceEstimate({ listingId: 'a', country: 'US' }))
  // Both estimates are pending before either is answered, so the success for 'a' could land under
  // 'b' if it weren't kept by id.
  dispatch(getPriceEstimate({ listingId: 'b', country: 'US' }))
  dispatch(getPriceEstimateSuccess({ listingId: 'a', priceEstimate: estimate }))
  expect(shown('a')).toEqual([reviews, estimate])

  dispatch(getListingReviews({ parentSpaceId: 'space-b' }))
  dispatch(getListingReviewsFailure({ parentSpaceId: 'space-b', message: 'No' }))
  dispatch(getPriceEstimateFailure({ listingId: 'b' }))
  // A failure leaves an empty list and null for 'b', and must not touch what 'a' already has.
  expect(shown('b')).toEqual([[], null])
  expect(shown('a')).toEqual([reviews, estimate])
  // Closing the listing discards its estimate. The reviews stay, because they are kept under the
  // space's id and not the listing's.
  dispatch(recordClosed({ listingId: 'a' }))
  expect(shown('a')).toEqual([reviews, null])
  // A stale response, after the page has unmounted.
  dispatch(getPriceEstimateSuccess({ listingId: 'a', priceEstimate: estimate }))
  expect(shown('a')).toEqual([reviews, null])
})

test('each page has its own similar spaces, which end with a page that is not full', () => {
  const { dispatch, read } = createStore()
  const similar = (id: string) => read((state) => selectRecommendedListings(state, id))
  const receive = (listingId: string, size: number) => {
    // The ids contain the page size, so the pages of 5 and 3 for the same listing have no id in
    // common.
    const data = Array.from({ length: size }, (_, index) => ({ _id: `${size}-${index}` }))
    dispatch(getRecommendedListingsSuccess({ listingId, data }))
  }
  dispatch(recordOpened({ listingId: 'a' }))
  receive('a', 5)
  // Five items make a full page, so more may follow. The page of three further down ends the list.
  expect(similar('a')?.allItemsFetched).toBe(false)
  // The page of a similar listing opens, and above it the first one's page again.
  for (const id of ['b', 'a']) dispatch(recordOpened({ listingId: id }))
  receive('b', 4)
  receive('a', 3)
  // 'a' was opened twice and is closed once, so its record must survive for the page that remains.
  // It then holds both pages: 5 + 3 = 8 listings.
  dispatch(recordClosed({ listingId: 'a' }))
  expect(similar('a')).toMatchObject({ page: 2, allItemsFetched: true })
  expect(similar('a')?.listings).toHaveLength(8)
  expect(similar('b')?.listings).toHaveLength(4)
})
