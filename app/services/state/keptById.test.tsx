/*
 * Drives both record maps through a real store, with a counter as the slice: `add` counts up and
 * `clear` returns to the initial 0. Mounting and unmounting `Screen` changes the number of screens
 * in `shown`, while `kept` depends on actions alone.
 */
import { configureStore, createAction, createReducer } from '@reduxjs/toolkit'
import { render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { keptById, keptWhileMounted } from './keptById'
import { useKeptRecord } from './useKeptRecord'

const add = createAction<{ externalId: string }>('add')
const clear = createAction<{ externalId: string } | undefined>('clear')

function openApp() {
  const count = createReducer(0, (builder) =>
    builder.addCase(add, (state) => state + 1).addCase(clear, () => 0),
  )
  const store = configureStore({
    reducer: { kept: keptById('externalId', count), shown: keptWhileMounted('externalId', count) },
  })
  function Screen({ id }: { id: string }) {
    useKeptRecord('externalId', id)
    return null
  }
  const open = (id: string) =>
    render(
      <Provider store={store}>
        <Screen id={id} />
      </Provider>,
    )
  const shown = () =>
    Object.fromEntries(
      Object.entries(store.getState().shown).map(([id, record]) => [id, record?.state]),
    )
  return { store, open, shown }
}

test('each record has a state of its own, whatever its id, until it is the initial one again', () => {
  const { store } = openApp()
  // On an ordinary object, looking up "constructor" would find an inherited function instead of no
  // state.
  for (const externalId of ['a', 'constructor', 'a']) store.dispatch(add({ externalId }))
  expect({ ...store.getState().kept }).toEqual({ a: 2, constructor: 1 })
  store.dispatch(clear({ externalId: 'a' }))
  expect({ ...store.getState().kept }).toEqual({ constructor: 1 })
})

test('a state is kept while a screen shows its record; a stale response does not restore it', () => {
  const { store, open, shown } = openApp()
  const [first, second] = [open('a'), open('a')]
  open('b')
  store.dispatch(add({ externalId: 'a' }))
  // Two screens show "a", so this lowers their number from 2 to 1 and the state stays.
  first.unmount()
  expect(shown()).toEqual({ a: 1, b: 0 })
  second.unmount()
  // The reducer visits only existing entries, so an action for a record without a screen creates
  // none.
  store.dispatch(add({ externalId: 'a' }))
  expect(shown()).toEqual({ b: 0 })
  store.dispatch(add({ externalId: 'b' }))
  // Without an id the action reaches all records; "b" goes from 1 to 0 but keeps its entry, as its
  // screen is still mounted.
  store.dispatch(clear())
  expect(shown()).toEqual({ b: 0 })
})
