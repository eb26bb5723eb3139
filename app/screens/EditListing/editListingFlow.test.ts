import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { waitFor } from '@testing-library/dom'
import createSagaMiddleware from 'redux-saga'
import { all } from 'redux-saga/effects'
import { getListing } from 'app/screens/Listing/listingsSlice'
import { listingsWatchers } from 'app/screens/Listing/listingState'
import { startTestServer } from 'app/services/startTestServer'
import { reducers } from 'app/store/reducers'
import { setAmenities } from './about/amenitiesSlice'
import type { ContentKey } from './contentKeys'
import { cancelEditListingSubmitRequest, editListingSubmit } from './editListingActions'
import { editListingSagas, eventFaqSagas } from './editListingState'
import { getEventFaqRequest, putEventFaqRequest } from './faq/eventFaqSlice'
import { changeHourlyRate } from './pricing/hourlyRateSlice'
import { changeCancellationPolicy } from './rules/cancellationPolicySlice'

const listingId = '10013'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
  await server.signIn('host-2')
})
afterAll(() => server.close())

async function openListing() {
  const sagas = createSagaMiddleware()
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (standard) => standard().concat(sagas),
  })
  const task = sagas.run(function* () {
    yield all([...editListingSagas, ...eventFaqSagas, ...listingsWatchers])
  })
  store.dispatch(getListing({ listingId }))
  const listing = () => store.getState().listings.activeListing
  await waitFor(() => expect(listing()._id).toBe(listingId))
  /** Saves an editor, and tells why it was refused. */
  async function save(key: ContentKey) {
    store.dispatch(editListingSubmit(key))
    const { api } = store.getState().editListing
    if (api.isLoading) {
      await waitFor(() => expect(store.getState().editListing.api.isLoading).toBe(false))
    }
    store.dispatch(cancelEditListingSubmitRequest())
    return store.getState().editListing.api.message
  }
  return { ...store, listing, save, close: () => task.cancel() }
}

test('amenities that were saved in part are neither added nor deleted twice', async () => {
  const { dispatch, listing, save, close } = await openListing()
  const [first, ...others] = listing().amenities ?? []
  const kept = others.map(({ _id = '', name }) => ({ _id, name }))
  dispatch(setAmenities([...kept, { _id: 'new', name: 'Piano' }]))
  server.control.failNext(`/app/listings/amenities/${first._id}`, 400)
  expect(await save('amenities')).not.toBe('')
  expect(await save('amenities')).toBe('')
  const names = () => listing().amenities?.map(({ name }) => name)
  await waitFor(() => expect(names()).toEqual([...kept.map(({ name }) => name), 'Piano']))
  close()
})

test('what would harm the listing is refused before anything is sent', async () => {
  const { dispatch, save, close } = await openListing()
  dispatch(changeCancellationPolicy('no_such_policy'))
  dispatch(changeHourlyRate({ value: 'much', currency: 'USD' }))
  expect(await save('cancellation_policy')).toBe('Something went wrong. Please try again.')
  expect(await save('hourly_rate')).toBe('Please enter a valid price.')
  expect(server.control.requests.filter(({ method }) => method === 'PUT')).toEqual([])
  close()
})

test('answers about events arrive in the order in which they were given', async () => {
  const { dispatch, close } = await openListing()
  const spaceId = `space-${listingId}`
  dispatch(getEventFaqRequest(spaceId))
  server.control.delay(`/app/spaces/${spaceId}/faqs/event`, 50)
  for (const quantity of [1, 2, 3]) dispatch(putEventFaqRequest({ tables: { quantity } }))
  await waitFor(() =>
    expect(server.state.eventAnswers.get(spaceId)).toMatchObject({ tables: { quantity: 3 } }),
  )
  close()
})
