/*
 * Runs the listing screen inside the real navigator and store, against a test server with seeded
 * listings. The tests open a listing by navigation, act through clicks or dispatched actions, and
 * then check the page, the current route, the store, the recorded analytics or the requests that
 * the server received. Several of them depend on order: a listing has to be loaded before its
 * owner can be read from the store, and a failure has to be arranged before the page opens.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { FAILURE, SUCCESS } from 'app/basics/constants'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { clearReports, reports } from 'app/platform/reports/reports'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectListing,
  selectPriceEstimate,
  selectRecommendedListingsStatus,
} from 'app/records/listings/listingSelectors'
import { listingsWatchers } from 'app/records/listings/listingsState'
import { setSession } from 'app/screens/Auth/authSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getProfileTransactRequest, getProfileTransactSuccess } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'
import { listings, retiredListing, type Listing } from 'server/seed/listings'
import { setToday } from 'server/setToday'
import { listingPageWatchers } from './listingState'

setToday()

const server = forAllTests(startTestServer)
// The experiment overrides and recorded reports live outside the store, so a new store does not
// clear them. Without this reset a gate set in one test would carry over into the next.
beforeEach(() => {
  setLocalValues({ gates: {}, experiments: {} })
  clearReports()
})

/**
 * The assertion holds only while the seed contains a match. Otherwise the constant is undefined
 * and the tests fail later, on reading its id.
 */
const find = (predicate: (listing: Listing) => boolean) => listings.find(predicate)!
/**
 * The first test relies on both conditions: it expects reviews on the page and no offer of
 * included items.
 */
const plain = find(({ isFullService, reviews }) => !isFullService && reviews > 2)
const fullService = find(({ isFullService }) => isFullService)

/**
 * The watchers do the loading, so without them the page would never get its listing. The extra
 * params come after _id and could override it. The store is returned for tests that dispatch or
 * select.
 */
async function openListing({ id }: Listing, params = {}) {
  const store = await renderNavigator({ watchers: [...listingsWatchers, ...listingPageWatchers] })
  await act(async () => Navigate('ListingScreen', { _id: id, ...params }))
  return store
}
/**
 * Waits until the title appears and rejects if it never does, so awaiting it doubles as a check
 * that the listing has loaded. The title may occur more than once on the page.
 */
const title = ({ title: text }: Listing) => screen.findAllByText(text)
const events = (name: string) => reports.analytics.filter((event) => event.name === name)

test('a guest reads a listing, expands its details and opens its photos', async () => {
  await openListing(plain, { from: 'search', rank: 3 })
  await title(plain)
  // Matching against an array also checks its length, so this proves that opening the page
  // recorded exactly one view.
  expect(events('Viewed Product')).toMatchObject([
    { properties: { sort_rank: 3, origin: 'search', sku: plain.id } },
  ])

  // The reviews load after the listing.
  expect(await screen.findAllByText('Yes, I would book again')).not.toHaveLength(0)
  expect(screen.queryByText('What’s included')).toBeNull()

  const rules = screen.getByText('Host Rules')
  fireEvent.click(rules)
  expect(screen.getByText('General Rules')).toBeTruthy()
  fireEvent.click(rules)
  expect(screen.queryByText('General Rules')).toBeNull()
  // The section was opened and closed again, yet one event is expected, because closing is not
  // tracked.
  expect(events('listing section expanded')).toMatchObject([
    { properties: { section: 'Host Rules' } },
  ])

  fireEvent.click(screen.getAllByLabelText(plain.title)[0])
  await waitFor(() => expect(CurrentRoute()).toBe('ListingImageryScreen'))
  // Pressing the second photo has to open the viewer at that photo, which the counter starting
  // with 2/ confirms.
  const [second] = screen.getAllByLabelText('Photo 2')
  fireEvent.click(second)
  expect(await screen.findByText(`2/${plain.pictures.length}`)).toBeTruthy()
})

test('a full-service listing shows its offer and the total of its shortest booking', async () => {
  const store = await openListing(fullService)
  await title(fullService)
  expect(screen.getAllByText('What’s included')).not.toHaveLength(0)
  // The estimate can arrive after the listing itself, so the store is polled instead of being read
  // once.
  await waitFor(() => expect(selectPriceEstimate(store.getState(), fullService.id)).not.toBeNull())
  expect(screen.getByText('View price details')).toBeTruthy()
})

test('a failed load can be retried; a listing that does not exist is requested once', async () => {
  const path = `/v2/spaces-v2/listings/${plain.id}`
  // Has to come before the page opens, as it makes the first request for this listing fail.
  server.control.failNext(path, 400)
  await openListing(plain)
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }))
  await title(plain)
  // One failed request and one retry. A higher count would mean that the page also retried by
  // itself.
  expect(server.control.received(path)).toHaveLength(2)

  // Every plain JavaScript object inherits a property named constructor, so a careless lookup by
  // this id would find something and treat the listing as loaded.
  await act(async () => Navigate('ListingScreen', { _id: 'constructor' }))
  expect(await screen.findByText('Listing unavailable')).toBeTruthy()
  expect(server.control.received('/v2/spaces-v2/listings/constructor')).toHaveLength(1)
})

test('similar spaces that failed to load are refetched when the guest comes back', async () => {
  server.control.failNext(`/v1/search/recommend/listings/similar/${plain.id}`, 400)
  const store = await openListing(plain)
  const status = () => selectRecommendedListingsStatus(store.getState(), plain.id)
  // Leaving before the failure is recorded would prove nothing, since the first request could
  // still succeed.
  await waitFor(() => expect(status()).toBe(FAILURE))
  // Covering the page and going back makes it lose and regain focus, which is what has to trigger
  // the new request.
  await act(async () => Navigate('ListingImageryScreen', { listingId: plain.id }))
  await act(async () => GoBack())
  await waitFor(() => expect(status()).toBe(SUCCESS))
})

test('similar spaces are refetched when the kind of price or the experiment group changes', async () => {
  const store = await openListing(plain)
  const status = () => selectRecommendedListingsStatus(store.getState(), plain.id)
  const requests = () =>
    server.control
      .received(`/v1/search/recommend/listings/similar/${plain.id}`)
      .map(({ query }) => query)
  await waitFor(() => expect(status()).toBe(SUCCESS))
  // Compares the whole query, so neither a price flag nor a flavour may be sent at first. Query
  // values are arrays because a parameter can be repeated.
  expect(requests()).toContainEqual({ size: ['5'] })

  // The page is in view here, so the new request has to follow without a change of focus.
  await act(async () => setLocalValues({ gates: { show_total_price: true } }))
  await waitFor(() => expect(requests()).toContainEqual({ size: ['5'], get_total_price: ['true'] }))
  // Covers the page, as a sign-in does.
  await act(async () => Navigate('ListingImageryScreen', { listingId: plain.id }))
  // This change happens while the page is covered, so the request is expected by the time the
  // guest has come back.
  const experiments = { recommended_listings_v2: { variant: true } }
  await act(async () => setLocalValues({ experiments }))
  await act(async () => GoBack())
  // The price flag is still expected although the last call set experiments only, so that call has
  // to leave the earlier gates in place.
  const last = { size: ['5'], flavor: ['variant'], get_total_price: ['true'] }
  await waitFor(() => expect(requests()).toContainEqual(last))
})

test('the selected days belong to one listing, and are kept while another one is open', async () => {
  const store = await openListing(plain)
  await title(plain)
  const day = { date: '2030-05-06', startTime: '9:00 am', endTime: '11:00 am' }
  const days = { listingId: plain.id, days: [day] }
  const chosen = (id: string) => selectReviewPricingDates(store.getState(), id)
  await act(async () => void store.dispatch(submitDateAndTimeForReviewSuccess(days)))
  await act(async () => Navigate('ListingScreen', { _id: fullService.id }))
  await title(fullService)
  // The day was stored under the first listing's id, so the second one has to start with no days.
  expect(chosen(fullService.id)).toEqual([])
  // Each listing is reported once and in the order of opening.
  const seen = events('Viewed Product').map(({ properties }) => properties?.sku)
  expect(seen).toEqual([plain.id, fullService.id])
  await act(async () => GoBack())
  expect(chosen(plain.id)).toEqual([day])
  // Merely looking at a listing must not create a booking entry for it.
  expect(store.getState().createBooking[fullService.id]).toBeUndefined()
})

test('hosts are told that they can neither book their own space, also with a day selected, nor message themselves', async () => {
  const store = await openListing(plain)
  await title(plain)
  // The owner is known only once the listing has loaded, hence the wait for the title above.
  const { ownerId: ssoId } = selectListing(store.getState(), plain.id)
  const session = await server.signIn(ssoId)
  await act(async () => {
    // Both actions are needed: one sets the session, the other gives the user the id of the
    // listing's owner.
    store.dispatch(setSession(session))
    store.dispatch(postContextToState({ credentials: { ssoId } }))
  })
  const messages: unknown[] = []
  // Empty emissions are skipped, so the list holds just the toasts that were shown.
  const stop = ToastSubject$.subscribe((toast) => void (toast && messages.push(toast.content)))
  const start = () => act(async () => void fireEvent.click(screen.getByText('Start booking')))
  // This press comes before any profile result and any selected day. The one below comes after
  // both, and the outcome has to be the same.
  await start()
  const day = { date: '2030-05-06', startTime: '9:00 am', endTime: '11:00 am' }
  const days = { listingId: plain.id, days: [day] }
  await act(async () => {
    store.dispatch(getProfileTransactSuccess({ data: [], message: '' }))
    store.dispatch(submitDateAndTimeForReviewSuccess(days))
  })
  await start()
  await act(async () => void fireEvent.click(screen.getByText('Message host')))
  stop()
  // Two presses on the booking button and one on the message button, in that order.
  expect(messages).toEqual([
    ...Array<string>(2).fill('You can’t book your own space.'),
    'You can’t message yourself.',
  ])
  expect(CurrentRoute()).toBe('ListingScreen')
})

test('a press on "Start booking" goes on once the user has been checked, but not after they have left', async () => {
  const store = await openListing(plain)
  await title(plain)
  const session = await server.signIn('guest-1')
  await act(async () => void store.dispatch(setSession(session)))
  const press = () => act(async () => void fireEvent.click(screen.getByText('Start booking')))
  // Simulates the end of the user check by dispatching its success action directly.
  const endCheck = () =>
    act(async () => void store.dispatch(getProfileTransactSuccess({ data: [], message: '' })))
  // The check has not finished yet, so this press is left waiting.
  await press()
  await act(async () => Navigate('ListingScreen', { _id: fullService.id }))
  await endCheck()
  expect(CurrentRoute()).toBe('ListingScreen')
  await act(async () => GoBack())
  // A second result, now with the page in view again, shows that the abandoned press was dropped
  // and not merely postponed.
  await endCheck()
  expect(CurrentRoute()).toBe('ListingScreen')

  // Puts the check back into its pending state, so that the next press has to wait again.
  await act(async () => void store.dispatch(getProfileTransactRequest()))
  await press()
  expect(CurrentRoute()).toBe('ListingScreen')
  await endCheck()
  await waitFor(() => expect(CurrentRoute()).toBe('BookingCalendarScreen'))
})

/**
 * Covered screens can stay in the document with a back arrow of their own, so the last match is
 * taken as the one on top.
 */
const pressArrow = () =>
  void fireEvent.click(screen.getAllByRole('button', { name: 'Go back' }).at(-1)!)

// Each row gives the origin passed to the page, the route expected afterwards and the way of going
// back. The origin and the route can differ, as with rsvp, which leads to BookingsScreen.
test.each([
  ['BookingsScreen', 'BookingsScreen', pressArrow],
  // As the back buttons of Android and of the browser do.
  ['rsvp', 'BookingsScreen', GoBack],
  ['BoardScreen', 'BoardScreen', pressArrow],
  ['LandingScreen', 'LandingScreen', pressArrow],
  ['ViewProfileDetailsScreen', 'AccountScreen', pressArrow],
  ['ViewProfileDetailsScreen', 'AccountScreen', GoBack],
])('going back from a listing that was opened from %s', async (from, expected, goBack) => {
  await openListing(plain, { from, externalId: 'b1' })
  await title(plain)
  // As the message form does after sending a message to the host.
  await act(async () => Navigate('ListingScreen', { _id: plain.id }))
  // The second navigation carried no origin, so this passes only if the page still knows the first
  // one.
  await act(async () => goBack())
  await waitFor(() => expect(CurrentRoute()).toBe(expected))
})

test('a listing that is not live says so and is not saved', async () => {
  const store = await openListing(retiredListing)
  expect(await screen.findByText('This listing is not live')).toBeTruthy()
  // Kept by reference: toBe below compares identity, so even an equal copy of the boards would
  // fail the test.
  const before = store.getState().boards
  fireEvent.click(screen.getAllByLabelText(/^Save /).at(-1)!)
  expect(store.getState().boards).toBe(before)

  // The visitor is not the owner yet, so the preview note has to be absent. It appears once the
  // user's id matches, without reloading the listing.
  expect(screen.queryByText(/^Only you can see/)).toBeNull()
  const { ownerId: ssoId } = selectListing(store.getState(), retiredListing.id)
  const credentials = { ssoId, accessToken: '' }
  await act(async () => void store.dispatch(postContextToState({ credentials } as never)))
  expect(screen.getByText(/^Only you can see/)).toBeTruthy()
})
