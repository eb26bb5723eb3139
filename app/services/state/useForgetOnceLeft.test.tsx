/*
 * Mounts the hook three times in one store, twice with an equal action, and records in the reducer
 * when `forget` arrives.
 */
import { configureStore, createAction, type Action } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { useForgetOnceLeft } from './useForgetOnceLeft'

const forget = createAction<{ bookingId: string }>('forget')

test('a record is forgotten with the last of the screens that show it', () => {
  const forgotten: Action[] = []
  const store = configureStore({
    reducer: (_state: unknown, action: Action) => {
      if (forget.match(action)) forgotten.push(action)
      return null
    },
  })
  const open = (bookingId: string) =>
    renderHook(() => useForgetOnceLeft(forget({ bookingId })), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
  // Each call creates its own action object; the two for "a" count together because their JSON
  // text is the same.
  const [below, other, above] = ['a', 'b', 'a'].map(open)
  above.unmount()
  expect(forgotten).toEqual([])
  other.unmount()
  // The last screen of "a" closes here, so its action follows that of "b".
  below.unmount()
  expect(forgotten).toEqual(['b', 'a'].map((bookingId) => forget({ bookingId })))
})
