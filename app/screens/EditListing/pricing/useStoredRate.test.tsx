/*
 * Checks useStoredRate against a real test store: a rate is loaded, renamed and then removed while
 * the hook stays mounted.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { startTestStore } from 'app/store/startTestStore'
import { getCalendarPricesSuccess } from './calendarPricingSlice'
import { useStoredRate } from './useStoredRate'

test('an open editor shows the stored rate, and its last values once it is deleted', () => {
  const store = startTestStore([])
  const load = (...names: string[]) => {
    const pricesByGroup = names.map((name) => ({ group_id: 'a', name }))
    store.dispatch(getCalendarPricesSuccess({ listingId: '1', prices: [], pricesByGroup }))
  }
  load('Evenings')
  const { result } = renderHook(() => useStoredRate('1', 'a'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  act(() => load('Nights'))
  expect(result.current.title).toBe('Nights')
  // Without names pricesByGroup is empty, so group 'a' is no longer found and the hook has to keep
  // the rates it saw last, which still say "Nights".
  act(() => load())
  expect(result.current.title).toBe('Nights')
})
