import { configureStore, createAction, createReducer } from '@reduxjs/toolkit'
import { render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { keptById } from './keptById'
import { useKeptRecord } from './useKeptRecord'

const add = createAction<{ listingId: string }>('add')
const clear = createAction('clear')

function openApp() {
  const count = createReducer(0, (builder) =>
    builder.addCase(add, (state) => state + 1).addCase(clear, () => 0),
  )
  const store = configureStore({ reducer: { counts: keptById('listingId', count) } })
  function Screen({ id }: { id: string }) {
    useKeptRecord('listingId', id)
    return null
  }
  const open = (id: string) =>
    render(
      <Provider store={store}>
        <Screen id={id} />
      </Provider>,
    )
  return { store, open, counts: () => ({ ...store.getState().counts }) }
}

test('each record has a state of its own, whatever its id', () => {
  const { store, counts } = openApp()
  for (const listingId of ['a', 'constructor', 'a']) store.dispatch(add({ listingId }))
  expect(counts()).toEqual({ a: 2, constructor: 1 })
  store.dispatch(clear())
  expect(counts()).toEqual({})
})

test('it lasts as long as a screen shows the record, and a late answer is no part of the next visit', () => {
  const { store, open, counts } = openApp()
  const [first, second] = [open('a'), open('a')]
  store.dispatch(add({ listingId: 'a' }))
  first.unmount()
  expect(counts()).toEqual({ a: 1 })
  second.unmount()
  expect(counts()).toEqual({})
  store.dispatch(add({ listingId: 'a' }))
  open('a')
  expect(counts()).toEqual({})
})
