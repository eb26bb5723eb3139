/*
 * Runs the sagas of the listing editor against a test server, to check what happens when requests
 * fail, lose their answers or overlap. Each test opens the same listing in a fresh store, changes
 * the state by dispatching actions as the editors would, and then compares the store with what the
 * server holds. Faults are injected through server.control. The server is shared by all the tests,
 * so what one of them stores is still there for the next.
 */
import { waitFor } from '@testing-library/dom'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { listingsWatchers } from 'app/screens/Listing/listingState'
import { startTestServer } from 'app/services/startTestServer'
import { SUCCESS } from 'app/services/values/constants'
import { startTestStore } from 'app/store/startTestStore'
import { setAmenities } from './about/amenitiesSlice'
import type { ContentKey } from './contentKeys'
import { cancelEditListingSubmitRequest, editListingSubmit } from './editListingActions'
import {
  selectEventFaq,
  selectEventFaqIsSubmitting,
  selectEventFaqStatus,
  selectUnstoredEventFaq,
} from './editListingSelectors'
import { editListingSagas, eventFaqSagas } from './editListingState'
import { getAnsweredListing, getEventFaqRequest, putEventFaqRequest } from './faq/eventFaqSlice'
import {
  changeHourlyRate as changeCalendarRate,
  changeTitle,
  setDay,
} from './pricing/calendarPricingSlice'
import { changeHourlyRate } from './pricing/hourlyRateSlice'
import { changeCancellationPolicy } from './rules/cancellationPolicySlice'

const listingId = '20013'

let server: Awaited<ReturnType<typeof startTestServer>>
// The sign-in has to finish before a test asks for the listing.
beforeAll(async () => {
  server = await startTestServer()
  await server.signIn('host-2')
})
afterAll(() => server.close())

/**
 * Starts a store with the needed sagas and returns once the listing has arrived, since the tests
 * read its data straight away. The caller must call close, which stops the store.
 */
async function openListing() {
  const store = startTestStore([...editListingSagas, ...eventFaqSagas, ...listingsWatchers])
  store.dispatch(getListing({ listingId }))
  const listing = () => selectActiveListing(store.getState())
  await waitFor(() => expect(listing()._id).toBe(listingId))
  /** Saves an editor, and tells why it was refused. */
  async function save(key: ContentKey) {
    store.dispatch(editListingSubmit(key))
    const { api } = store.getState().editListing
    // A refused form may never start loading. In that case the message is there at once, and there
    // is nothing to wait for.
    if (api.isLoading) {
      await waitFor(() => expect(store.getState().editListing.api.isLoading).toBe(false))
    }
    // Ends the submission, so that the same editor can be saved again. The message is read after
    // this and has to survive it.
    store.dispatch(cancelEditListingSubmitRequest())
    return store.getState().editListing.api.message
  }
  return { ...store, listing, save, close: store.stop }
}

// Additions and deletions are separate requests, so one can succeed while the other fails. A retry
// must then send just what is still missing.
test('amenities that were saved in part are neither added nor deleted twice', async () => {
  const { dispatch, listing, save, close } = await openListing()
  const amenities = () => (listing().amenities ?? []).map(({ _id = '', name }) => ({ _id, name }))
  // The listing needs at least one amenity in the test data, because the first is the one to be
  // deleted.
  const [first, ...kept] = amenities()
  dispatch(setAmenities([...kept, { _id: 'new', name: 'Piano' }]))
  // The deletion fails once while Piano can still be added. The second save therefore has only the
  // deletion left.
  server.control.failNext(`/app/listings/amenities/${first._id}`, 400)
  expect(await save('amenities')).not.toBe('')
  expect(await save('amenities')).toBe('')
  const names = () => listing().amenities?.map(({ name }) => name)
  // An exact list also shows duplicates: a second Piano, or the first amenity left in place, would
  // fail the comparison.
  const expected = [...kept.map(({ name }) => name), 'Piano']
  await waitFor(() => expect(names()).toEqual(expected))

  // The server has stored it, and the host did not learn of it.
  dispatch(setAmenities([...amenities(), { _id: 'newer', name: 'Harp' }]))
  // The rewrite throws once the request has been handled, so Harp is stored although the save
  // reports an error.
  server.control.rewrite('/app/listings/amenities/batchAdd', () => {
    throw new Error('Lost')
  })
  expect(await save('amenities')).not.toBe('')
  server.control.reset()
  // The retry has to find out that Harp is already stored. Adding it blindly would put it in the
  // list twice.
  expect(await save('amenities')).toBe('')
  await waitFor(() => expect(names()).toEqual([...expected, 'Harp']))
  close()
})

test('a rate that was stored without an answer stands in the list', async () => {
  const { dispatch, getState, save, close } = await openListing()
  dispatch(changeTitle('Saturdays'))
  dispatch(changeCalendarRate('150'))
  dispatch(setDay(6))
  // The first answer from this address is lost and later ones pass, so the list of rates can still
  // be read from the same address.
  let isLost = false
  server.control.rewrite(`/v2/spaces-v2/listings/${listingId}/calendar-pricing`, (answer) => {
    if (isLost) return answer
    isLost = true
    throw new Error('Lost')
  })
  expect(await save('calendar_pricing')).not.toBe('')
  const rates = () => getState().editListing.pricing.calendarPricing.pricesByGroup
  // The array must match in length too, so the rate has to stand there exactly once.
  await waitFor(() => expect(rates()).toMatchObject([{ name: 'Saturdays' }]))
  server.control.reset()
  close()
})

// Both values are set directly in the store, which allows ones that the editors might not offer:
// an unknown policy and a price that isn't a number.
test('what would harm the listing is refused before anything is sent', async () => {
  const { dispatch, save, close } = await openListing()
  dispatch(changeCancellationPolicy('no_such_policy'))
  dispatch(changeHourlyRate({ value: 'much', currency: 'USD' }))
  expect(await save('cancellation_policy')).toBe('Something went wrong. Please try again.')
  expect(await save('hourly_rate')).toBe('Please enter a valid price.')
  // Opening the listing sends requests of its own, so only those that would change something are
  // counted.
  expect(server.control.requests.filter(({ method }) => method === 'PUT')).toEqual([])
  close()
})

test('answers about events arrive in their order, and a refused one is known until it is stored', async () => {
  const { dispatch, getState, close } = await openListing()
  const spaceId = `space-${listingId}`
  const address = `/app/spaces/${spaceId}/faqs/event`
  const untilAnswered = () =>
    waitFor(() => expect(selectEventFaqIsSubmitting(getState())).toBe(false))
  const stored = () => server.state.eventAnswers.get(spaceId)
  dispatch(getEventFaqRequest(spaceId))
  // The delay keeps the first answer on its way while the next two are dispatched. If they could
  // overtake each other, the server might end with a quantity other than 3.
  server.control.delay(address, 50)
  for (const quantity of [1, 2, 3]) dispatch(putEventFaqRequest({ tables: { quantity } }))
  await untilAnswered()
  expect(stored()).toMatchObject({ tables: { quantity: 3 } })

  // The next two requests fail and the third passes. Tables 4, chairs 4 and the DJ answer are
  // refused, then tables 5 is stored.
  server.control.failNext(address, 500, 2)
  dispatch(putEventFaqRequest({ tables: { quantity: 4 }, chairs: { quantity: 4 } }))
  dispatch(putEventFaqRequest({ is_dj_allowed: true }))
  dispatch(putEventFaqRequest({ tables: { quantity: 5 } }))
  await untilAnswered()
  // Tables are no longer missing, because the later 5 has replaced the refused 4. Sending 4 again
  // would undo the newer answer.
  expect(selectUnstoredEventFaq(getState())).toEqual({
    chairs: { quantity: 4 },
    is_dj_allowed: true,
  })
  dispatch(putEventFaqRequest(selectUnstoredEventFaq(getState())))
  // Whoever opens the listing again meanwhile finds the answers that are still on their way.
  dispatch(getEventFaqRequest(spaceId))
  await waitFor(() => expect(selectEventFaqStatus(getState())).toBe(SUCCESS))
  // Nothing is left over once the repeated answers are stored, and tables must still be 5 beside
  // them.
  expect(selectUnstoredEventFaq(getState())).toEqual({})
  expect(selectEventFaq(getState())).toMatchObject({
    tables: { quantity: 5 },
    chairs: { quantity: 4 },
    is_dj_allowed: true,
  })

  // The listing is left while an answer is still on its way.
  let held: unknown
  // Notes what the server holds at the moment it answers the request for the listing, which
  // reveals the order of the two requests.
  server.control.rewrite(`/v2/spaces-v2/listings/${listingId}`, (listing) => {
    held = stored()
    return listing
  })
  dispatch(putEventFaqRequest({ tables: { quantity: 6 } }))
  // The listing must be fetched after the pending answer is stored. If it were fetched at once,
  // held would still show 5 tables instead of 6.
  dispatch(getAnsweredListing(listingId))
  await waitFor(() => expect(held).toMatchObject({ tables: { quantity: 6 } }))
  close()
})
