/*
 * Checks which hours and listing `usePrefillDate` stores when a result is tapped at 3:10 pm. Each
 * case fills a real store with a filter, taps a listing that was found for the searched hours, and
 * reads `prefilledDate` back.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { convertAvailabilityHits } from 'app/services/listings/convertListingItemProps'
import { reducers } from 'app/store/reducers'
import { usePrefillDate } from './usePrefillDate'

// Months count from zero, so 5 is June.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 3, 15, 10) }))
afterEach(() => jest.useRealTimers())

// Only the first case moves on: 3:00 pm has passed, so the start becomes 3:30 pm and the listing
// id is emptied. An index of 19 is already 3:30 pm, and chosen hours or another day stay as they
// were.
test.each([
  ['preselected for today', '2030-06-03', 18, true, ['3:30 pm', '5:00 pm', '']],
  ['preselected for today, still ahead', '2030-06-03', 19, true, ['3:30 pm', '5:00 pm', 'found']],
  ['chosen for today', '2030-06-03', 18, false, ['3:00 pm', '5:00 pm', 'found']],
  ['preselected for tomorrow', '2030-06-04', 18, true, ['3:00 pm', '5:00 pm', 'found']],
])('at 3:10 pm, hours %s', (_name, day, startIndex, isPreselected, expected) => {
  const store = configureStore({ reducer: combineReducers(reducers) })
  const hours = { startIndex, endIndex: 22 }
  store.dispatch(postFiltersRequest({ ...hours, dates: [day], calendar: { isPreselected } }))
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  const { result } = renderHook(() => usePrefillDate(), { wrapper })
  // Indexes are half hours: 18 is 15:00, 19 is 15:30 and 22 is 17:00.
  const start = startIndex === 18 ? '15:00' : '15:30'
  const queried_range = { start: `${day}T${start}`, end: `${day}T17:00` }
  result.current({ id: 'found', availabilityHits: [convertAvailabilityHits({ queried_range })] })

  const { startTime, endTime, listingId } = store.getState().search.prefilledDate!
  expect([startTime, endTime, listingId]).toEqual(expected)
})
