import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { convertPriceEstimateDto } from 'app/services/listings/convertPriceEstimateDto'
import type { RootState } from 'app/session/rootState'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import {
  selectActiveReviews,
  selectListingCountry,
  selectPriceEstimate,
  selectRecommendedAllFetched,
  selectSelectedFeedbackOptions,
} from 'app/records/listings/listingSelectors'
import {
  getListingReviews,
  getListingReviewsFailure,
  getListingReviewsSuccess,
  openListing,
  getPriceEstimate,
  getPriceEstimateFailure,
  getPriceEstimateSuccess,
  resetActiveListing,
  resetPriceEstimate,
} from 'app/records/listings/listingsSlice'
import { listingReducers } from './listingState'
import {
  getRecommendedListingsSuccess,
  setSelectedFeedbackOptions,
} from './recommendedListingsSlice'

const listing = (id: string) => ({ ...DEFAULT_LISTING, _id: id, parentSpaceId: `space-${id}` })
const reviews = [{ _id: 'r1', stars: 5 }]
const estimate = convertPriceEstimateDto({ booking_rate: 90 })

function createStore() {
  const store = configureStore({ reducer: combineReducers(listingReducers) })
  const read = <T>(selector: (state: RootState) => T) =>
    selector(store.getState() as unknown as RootState)
  return { dispatch: store.dispatch, read }
}

test('reviews and estimate of one listing never show under another', () => {
  const { dispatch, read } = createStore()
  const shown = () => [read(selectActiveReviews), read(selectPriceEstimate)]

  dispatch(getListingReviews({ parentSpaceId: 'space-a' }))
  dispatch(getListingReviewsSuccess({ parentSpaceId: 'space-a', data: reviews }))
  dispatch(getPriceEstimate({ listingId: 'a', country: 'US' }))
  dispatch(resetPriceEstimate())
  dispatch(getPriceEstimateSuccess(estimate))
  dispatch(openListing(listing('a')))
  expect(shown()).toEqual([reviews, estimate])

  dispatch(openListing(listing('b')))
  dispatch(getListingReviews({ parentSpaceId: 'space-b' }))
  dispatch(getListingReviewsFailure({ parentSpaceId: 'space-b', message: 'No' }))
  dispatch(getPriceEstimate({ listingId: 'b', country: 'US' }))
  dispatch(getPriceEstimateFailure())
  expect(shown()).toEqual([[], null])
  expect(read(selectActiveReviews)).toBe(read(selectActiveReviews))

  dispatch(openListing(listing('a')))
  expect(shown()).toEqual([reviews, estimate])
})

test("the country of the last listing outlives the listing's reset", () => {
  const { dispatch, read } = createStore()
  dispatch(openListing({ ...listing('a'), country: 'CA' }))
  dispatch(resetActiveListing())
  expect(read(selectListingCountry)).toBe('CA')
})

test('similar spaces end with a page that is not full, and options are ticked in turn', () => {
  const { dispatch, read } = createStore()
  const page = (size: number) => ({
    data: Array.from({ length: size }, (_, index) => ({ _id: `${size}-${index}` })),
  })
  dispatch(getRecommendedListingsSuccess(page(5)))
  expect(read(selectRecommendedAllFetched)).toBe(false)
  dispatch(getRecommendedListingsSuccess(page(3)))
  expect(read(selectRecommendedAllFetched)).toBe(true)
  expect(read((state) => state.recommendedListings.recommendedListings)).toHaveLength(8)

  for (const option of ['b', 'a', 'c', 'a']) dispatch(setSelectedFeedbackOptions(option))
  expect(read(selectSelectedFeedbackOptions)).toEqual(['b', 'c'])
})
