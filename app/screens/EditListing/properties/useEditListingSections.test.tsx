/*
 * Tests the rows that useEditListingSections builds, with a real store and an event listing. One
 * test follows the "new" mark of the FAQ row through the states of its request, the other renders
 * the wifi row and looks for the replay mask.
 */
import { act, render, renderHook, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { UseType } from 'app/records/listings/useTypes'
import {
  getEventFaqRequest,
  getEventFaqRequestFailure,
  getEventFaqRequestSuccess,
} from 'app/screens/EditListing/eventFaq/eventFaqSlice'
import { startTestStore } from 'app/store/startTestStore'
import { ListingSectionRow } from './ListingSectionRow'
import { useEditListingSections } from './useEditListingSections'

const spaceId = 'space-1'

/** The rows of a listing for events. */
function openRows() {
  const store = startTestStore([])
  // The use type makes getFaq choose the event FAQ, and the parent space's id has to equal the one
  // in the dispatched actions, or the hook would read another space's answers.
  const listing = { ...DEFAULT_LISTING, parentSpaceId: spaceId, use_type: UseType.Event }
  const space = { _id: spaceId, wifi_instructions: 'Password: open sesame' }
  const { result } = renderHook(() => useEditListingSections(listing, space), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  // Reads result.current on every call, so it sees the rows of the latest render and not those of
  // the first.
  const findRow = (key: string) =>
    result.current.flatMap(({ data }) => data).find(({ id }) => id === key)!
  return { ...store, findRow }
}

test('the event FAQ is marked as new only if it has loaded without any answers', () => {
  // Has to come before the hook renders: with the gate closed an event listing has no FAQ row, and
  // findRow would return undefined.
  setLocalValues({ gates: { mobile_event_faq: true } })
  const { dispatch, findRow } = openRows()
  const isNew = () => findRow('faq').showNewLabel
  expect(isNew()).toBe(false)
  act(() => void dispatch(getEventFaqRequest(spaceId)))
  // After a failure the answers are still empty, but that says nothing about the host, so the mark
  // must stay off.
  act(() => void dispatch(getEventFaqRequestFailure(spaceId)))
  expect(isNew()).toBe(false)
  act(() => void dispatch(getEventFaqRequestSuccess({ spaceId, answers: {} })))
  expect(isNew()).toBe(true)
  const answers = { chairs: { quantity: 4 } }
  act(() => void dispatch(getEventFaqRequestSuccess({ spaceId, answers })))
  expect(isNew()).toBe(false)
})

test('session replays mask the wifi password, and nothing else in its row', () => {
  render(<ListingSectionRow {...openRows().findRow('wifi')} />)
  // Searches upwards from the text's own element, so a mask around the whole row would make the
  // label count as masked too.
  const isMasked = (text: string) => screen.getByText(text).closest('[data-replay-mask]') !== null
  expect(['Wifi', 'Password: open sesame'].map(isMasked)).toEqual([false, true])
})
