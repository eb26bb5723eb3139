import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { convertPriceEstimateDto } from 'app/services/listings/convertPriceEstimateDto'
import type { RootState } from 'app/session/rootState'
import {
  selectPriceEstimate,
  selectReviewsOfSpace,
  selectRecommendedAllFetched,
  selectSelectedFeedbackOptions,
} from 'app/records/listings/listingSelectors'
import {
  getListingReviews,
  getListingReviewsFailure,
  getListingReviewsSuccess,
  getPriceEstimate,
  getPriceEstimateFailure,
  getPriceEstimateSuccess,
  resetPriceEstimate,
} from 'app/records/listings/listingsSlice'
import { listingReducers } from './listingState'
import {
  getRecommendedListingsRequest,
  getRecommendedListingsSuccess,
  setSelectedFeedbackOptions,
} from './recommendedListingsSlice'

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
  const shown = (id: string) => [
    read(selectReviewsOfSpace(`space-${id}`)).list,
    read((state) => selectPriceEstimate(state, id)),
  ]

  dispatch(getListingReviews({ parentSpaceId: 'space-a' }))
  dispatch(getListingReviewsSuccess({ parentSpaceId: 'space-a', data: reviews }))
  dispatch(getPriceEstimate({ listingId: 'a', country: 'US' }))
  dispatch(getPriceEstimate({ listingId: 'b', country: 'US' }))
  dispatch(getPriceEstimateSuccess({ listingId: 'a', priceEstimate: estimate }))
  expect(shown('a')).toEqual([reviews, estimate])

  dispatch(getListingReviews({ parentSpaceId: 'space-b' }))
  dispatch(getListingReviewsFailure({ parentSpaceId: 'space-b', message: 'No' }))
  dispatch(getPriceEstimateFailure('b'))
  expect(shown('b')).toEqual([[], null])
  expect(shown('a')).toEqual([reviews, estimate])
  dispatch(resetPriceEstimate('a'))
  expect(shown('a')).toEqual([reviews, null])
})

test('similar spaces end with a page that is not full, and options are ticked in turn', () => {
  const { dispatch, read } = createStore()
  const kind = { isRecommendedListingsV2Enabled: false, showTotalPrice: false }
  dispatch(getRecommendedListingsRequest({ listingId: 'a', ...kind }))
  const page = (size: number, listingId = 'a') => ({
    listingId,
    data: Array.from({ length: size }, (_, index) => ({ _id: `${size}-${index}` })),
  })
  dispatch(getRecommendedListingsSuccess(page(5)))
  expect(read(selectRecommendedAllFetched)).toBe(false)
  dispatch(getRecommendedListingsSuccess(page(4, 'b')))
  dispatch(getRecommendedListingsSuccess(page(3)))
  expect(read(selectRecommendedAllFetched)).toBe(true)
  expect(read((state) => state.recommendedListings.recommendedListings)).toHaveLength(8)

  for (const option of ['b', 'a', 'c', 'a']) dispatch(setSelectedFeedbackOptions(option))
  expect(read(selectSelectedFeedbackOptions)).toEqual(['b', 'c'])
})
