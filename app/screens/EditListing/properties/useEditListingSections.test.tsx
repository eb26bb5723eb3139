import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import {
  getEventFaqRequest,
  getEventFaqRequestFailure,
  getEventFaqRequestSuccess,
} from 'app/screens/EditListing/faq/eventFaqSlice'
import { startTestStore } from 'app/store/startTestStore'
import { useEditListingSections } from './useEditListingSections'

test('what guests ask about events is new to a host only where nothing was answered', () => {
  setLocalValues({ gates: { mobile_event_faq: true } })
  const spaceId = 'space-1'
  const listing = { ...DEFAULT_LISTING, parentSpaceId: spaceId, use_type: UseType.Event }
  const store = startTestStore([])
  const { result } = renderHook(() => useEditListingSections(listing), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const isNew = () =>
    result.current.flatMap(({ data }) => data).find(({ id }) => id === 'faq')?.showNewLabel
  expect(isNew()).toBe(false)
  act(() => void store.dispatch(getEventFaqRequest(spaceId)))
  act(() => void store.dispatch(getEventFaqRequestFailure(spaceId)))
  expect(isNew()).toBe(false)
  act(() => void store.dispatch(getEventFaqRequestSuccess({ spaceId, answers: {} })))
  expect(isNew()).toBe(true)
  const answers = { chairs: { quantity: 4 } }
  act(() => void store.dispatch(getEventFaqRequestSuccess({ spaceId, answers })))
  expect(isNew()).toBe(false)
})
