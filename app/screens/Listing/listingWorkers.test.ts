/*
 * Runs the listing sagas against a test server and reads the results through the store. The tests
 * hold, rewrite or fail single responses to fix the order of events, then wait for the state to
 * settle. They cover listings and estimates that arrive out of order, searched hours, add-ons,
 * translation and the partner token. The server's data, the collected reports and the token stored
 * on the phone all live outside the store.
 */
import { waitFor } from '@testing-library/dom'
import { addDays, nextThursday } from 'date-fns'
import { LOADING, SUCCESS } from 'app/basics/constants'
import { formatDateAs } from 'app/i18n/dates'
import { clearReports, reports } from 'app/platform/reports/reports'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import { selectProposedDay, selectSearchedDay } from 'app/records/bookingInProgress/searchedDay'
import { listingsApi } from 'app/records/listings/listingsApi'
import {
  selectListing,
  selectListingFailure,
  selectPriceEstimate,
} from 'app/records/listings/listingSelectors'
import { getListing, setRwgToken } from 'app/records/listings/listingsSlice'
import { listingsWatchers } from 'app/records/listings/listingsState'
import { getPriceEstimate } from 'app/records/listings/priceEstimateSlice'
import { checkPrefilledDate, setPrefilledDate } from 'app/records/search/searchSlice'
import { setPreferredLangSuccess } from 'app/screens/Account/languageSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { clearRwgToken, retrieveRwgToken } from 'app/screens/Auth/rwgToken'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { listings } from 'server/seed/listings'
import { listingPageWatchers } from './listingState'

const server = forAllTests(startTestServer)
// A new store doesn't clear these two: reports pile up in a module and the token is in the phone's
// storage, so either could leak into the next test.
beforeEach(async () => {
  clearReports()
  await clearRwgToken()
})

/**
 * Both lists are needed: the first loads listings and estimates, the second handles the token and
 * the searched date.
 */
const createStore = () => startTestStore([...listingsWatchers, ...listingPageWatchers])

const PATH = '/v2/spaces-v2/listings'

test('listings and their prices are kept by id, in whatever order the responses arrive', async () => {
  const { dispatch, getState } = createStore()
  // One listing of each kind, so that their estimates differ and a mix-up would show in the
  // comparison below.
  const fullService = listings.find(({ isFullService }) => isFullService)!
  const plain = listings.find(({ isFullService }) => !isFullService)!
  const readId = ({ id }: { id: string }) => selectListing(getState(), id)._id

  // Holding the listing that is requested first makes the second one's response overtake it.
  const release = server.control.holdRequests(`${PATH}/${plain.id}`)
  for (const id of [plain.id, fullService.id, 'nowhere']) dispatch(recordOpened({ _id: id }))
  // An empty id must not reach the server. The count of two requests further down covers this: one
  // for each real listing.
  dispatch(getListing({ _id: '' }))
  dispatch(getListing({ _id: plain.id }))
  dispatch(getListing({ _id: fullService.id }))
  for (const listingId of [fullService.id, plain.id]) {
    // The listing was opened under `_id`; the estimate is requested under `listingId`, and so its
    // record is opened under that name too.
    dispatch(recordOpened({ listingId }))
    dispatch(getPriceEstimate({ listingId, country: 'US' }))
  }
  await waitFor(() => expect(readId(fullService)).toBe(fullService.id))
  // Still the default listing, whose id is empty, because the response is being held.
  expect(readId(plain)).toBe('')
  release()
  await waitFor(() => expect(readId(plain)).toBe(plain.id))
  const estimates = () => [plain, fullService].map(({ id }) => selectPriceEstimate(getState(), id))
  await waitFor(() => expect(estimates()).not.toContain(null))
  expect(estimates()[0]).not.toEqual(estimates()[1])
  expect(server.control.received(PATH)).toHaveLength(2)

  // An unknown id must leave a message under that id and a report that names the worker.
  dispatch(getListing({ _id: 'nowhere' }))
  await waitFor(() => expect(selectListingFailure(getState(), 'nowhere')).not.toBe(''))
  expect(reports.analytics.map(({ properties }) => properties?.location)).toContain(
    'getListingWorker',
  )
})

test('a listing that is requested twice is loading until the newer response arrives', async () => {
  const { dispatch, getState } = createStore()
  const [{ id }, { id: otherId }] = listings
  const path = `${PATH}/${id}`
  const status = () => getState().listingRecords[id]?.state.status
  for (const _id of [id, otherId]) dispatch(recordOpened({ _id }))
  // Returns once the server has received the request, with the function that lets its response go.
  // The count is taken relative to earlier requests, since this path is requested twice. Without
  // the wait, the second hold could be set before the first request had arrived.
  async function requestListing() {
    const requestCount = server.control.received(path).length
    const release = server.control.holdRequests(path)
    dispatch(getListing({ _id: id }))
    await waitFor(() => expect(server.control.received(path)).toHaveLength(requestCount + 1))
    return release
  }
  const releasePrevious = await requestListing()
  const releaseNewer = await requestListing()
  releasePrevious()
  // By the response to a later request, the previous one has been handled.
  dispatch(getListing({ _id: otherId }))
  await waitFor(() => expect(selectListing(getState(), otherId)._id).toBe(otherId))
  // The older response has been handled by now. If it counted, the status would already be SUCCESS
  // while the newer request is still pending.
  expect(status()).toBe(LOADING)
  releaseNewer()
  await waitFor(() => expect(status()).toBe(SUCCESS))
})

// The columns are whether the hours are preselected, the hour from which the space is taken, and
// the expected end. The search is for 9:00 to 10:00 am and the minimum is 4 hours. Free until 15,
// the booking grows to 9 + 4 = 13, or 1:00 pm. Free until 11, it stops at 11:00 am. Hours the
// guest chose stay at 10:00 am.
test.each([
  ['nobody has turned take the minimum', true, 15, '1:00 pm'],
  ['nobody has turned take as much of the minimum as is free', true, 11, '11:00 am'],
  ['the guest has turned stay', false, 11, '10:00 am'],
])('searched hours that %s', async (_name, isPreselected, takenFrom, endTime) => {
  const { dispatch, getState } = createStore()
  const { id } = listings.find((one) => one.hours === 4 && !one.isFullService)!
  // Always 8 to 14 days ahead, so the day is never in the past, and always the same weekday, so
  // the result doesn't depend on when the test runs.
  const day = nextThursday(addDays(new Date(), 7))
  // `getMonth` counts from 0, while the server's dates count months from 1.
  const date = { y: day.getFullYear(), m: day.getMonth() + 1, d: day.getDate() }
  const at = (h: number) => ({ date, time: { h, m: 0 } })
  // Empties the seeded bookings in place, so that the block below is what limits the free hours.
  server.state.bookings.length = 0
  server.state.calendarBlocks = [
    {
      groupId: 'meeting',
      spaceId: `space-${id}`,
      summary: 'Meeting',
      allDay: false,
      start: at(takenFrom),
      end: at(20),
    },
  ]
  // The indexes count half hours: 9:00 am is 6 and 10:00 am is 8, which puts 0 at 6:00 am.
  const times = { startTime: '9:00 am', endTime: '10:00 am', startTimeIndex: 6, endTimeIndex: 8 }
  const dateString = formatDateAs(day, 'YYYY-MM-DD')

  for (const record of [{ _id: id }, { listingId: id }]) dispatch(recordOpened(record))
  dispatch(getListing({ _id: id }))
  await waitFor(() => expect(selectListing(getState(), id)._id).toBe(id))
  dispatch(setPrefilledDate({ ...times, listingId: id, dateString, isPreselected }))
  // One hour is less than the minimum of four. That makes preselected hours 'short', while hours
  // the guest has turned are accepted as they are.
  expect(selectSearchedDay(getState(), id)?.status).toBe(isPreselected ? 'short' : 'found')

  // The search has found the listing: its day is filled in at once.
  const proposed = selectProposedDay(getState(), id)!
  dispatch(submitDateAndTimeForReviewSuccess({ listingId: id, days: [proposed] }))
  dispatch(checkPrefilledDate({ listingId: id }))
  // The end time can be extended once the free hours are known, so the dates are read after they
  // have arrived.
  await waitFor(() => expect(getState().search.freeDays[id]).toBeDefined())
  expect(selectReviewPricingDates(getState(), id)).toMatchObject([{ endTime }])
})

test('an add-on that was made for a single offer is not an optional one', async () => {
  const { dispatch, getState } = createStore()
  const [{ id }] = listings
  // The second add-on is optional by type, but `visible_on_listing: false` keeps it from counting,
  // and the first is included anyway.
  const inventory = [{ type: 'included' }, { type: 'optional', visible_on_listing: false }]
  server.control.rewrite(`${PATH}/${id}`, (listing) => ({
    ...(listing as object),
    has_add_ons: true,
    inventory: { inventory, total_results: inventory.length },
  }))
  dispatch(recordOpened({ _id: id }))
  dispatch(getListing({ _id: id }))
  // Expects false itself, not just a falsy value: the default listing has no such field, so
  // undefined means that the response hasn't arrived.
  await waitFor(() => expect(selectListing(getState(), id).hasOptionalAddOns).toBe(false))
})

test('a listing is not translated while its host previews it', async () => {
  const { dispatch, getState } = createStore()
  const id = '20013'
  const record = () => getState().listingRecords[id]?.state
  dispatch(setPreferredLangSuccess('de-DE'))
  // A null `localeCode` loads the listing in its original language, although the user's language
  // is now German.
  await dispatch(listingsApi.endpoints.getListingById.initiate({ id, localeCode: null }))
  expect(record()?.value?.rules).toMatch(/^Please/)
  // The ordinary request follows the user's language. It must not replace the untranslated text
  // that the preview holds, so the rules still start with the English word.
  dispatch(getListing({ _id: id }))
  await waitFor(() => expect(record()?.status).toBe(SUCCESS))
  expect(record()?.value?.rules).toMatch(/^Please/)
})

test("a partner's token is saved to the profile, and stored on the phone until that succeeds", async () => {
  const { dispatch } = createStore()
  // Nobody is signed in yet, so there is no profile to save to and the token goes to the phone.
  dispatch(setRwgToken('first'))
  await waitFor(async () => expect((await retrieveRwgToken())?.token).toBe('first'))

  // Removes the first token, so that the null below can't be confused with a leftover from the
  // signed-out step.
  await clearRwgToken()
  dispatch(setSession(await server.signIn('guest-1')))
  dispatch(setRwgToken('second'))
  await waitFor(() => {
    // Until a request has arrived the destructuring throws, and `waitFor` tries again.
    const [{ body }] = server.control.received('/v1/profiles/me')
    expect(body).toMatchObject({ gmaps_booking: { rwg_token: 'second' } })
  })
  expect(await retrieveRwgToken()).toBeNull()

  // The save is refused once, so the token must end up on the phone even though the guest is
  // signed in.
  server.control.failNext('/v1/profiles/me', 400)
  dispatch(setRwgToken('third'))
  await waitFor(async () => expect((await retrieveRwgToken())?.token).toBe('third'))
})
