/*
 * Mounts the hook for the bookings a, b and a in one store, whose reducer records the `end`
 * actions that arrive.
 */
import { configureStore, createAction, type Action } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { useDispatchOnUnmount } from './useDispatchOnUnmount'

const end = createAction<{ bookingId: string }>('end')

test('if several screens show the same step, only the last one dispatches the action', () => {
  const ended: Action[] = []
  const store = configureStore({
    reducer: (_state: unknown, action: Action) => {
      if (end.match(action)) ended.push(action)
      return null
    },
  })
  const open = (bookingId: string) =>
    renderHook(() => useDispatchOnUnmount(end({ bookingId })), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
  const [below, other, above] = ['a', 'b', 'a'].map(open)
  // The count for "a" falls from 2 to 1, so nothing is dispatched yet.
  above.unmount()
  expect(ended).toEqual([])
  other.unmount()
  below.unmount()
  // The order is that of the unmounting: "b" had one screen, and "a" loses its last one
  // afterwards.
  expect(ended).toEqual(['b', 'a'].map((bookingId) => end({ bookingId })))
})
