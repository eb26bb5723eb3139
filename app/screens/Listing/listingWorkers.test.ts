import { waitFor } from '@testing-library/dom'
import { clearReports, reports } from 'app/platform/reports/reports'
import { setSession } from 'app/screens/Auth/authSlice'
import { clearRwgToken, retrieveRwgToken } from 'app/screens/Auth/rwgToken'
import { getFeaturedImageSuccess } from 'app/screens/IdeasPages/ideasSlice'
import { startTestServer } from 'app/services/startTestServer'
import { startTestStore } from 'app/store/startTestStore'
import { listings } from 'server/seed/listings'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import {
  selectActiveListingId,
  selectListingError,
  selectPriceEstimate,
} from 'app/records/listings/listingSelectors'
import {
  getListing,
  getListingSuccess,
  openListing,
  setRwgToken,
} from 'app/records/listings/listingsSlice'
import { listingsWatchers } from './listingState'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
beforeEach(async () => {
  server.control.reset()
  clearReports()
  await clearRwgToken()
})
afterAll(() => server.close())

const createStore = () => startTestStore(listingsWatchers)

const PATH = '/v2/spaces-v2/listings'

test('a listing becomes the active one; while another loads, or when it fails, there is none', async () => {
  const { dispatch, getState } = createStore()
  const fullService = listings.find(({ isFullService }) => isFullService)!
  const plain = listings.find(({ isFullService }) => !isFullService)!

  dispatch(getListing({ listingId: '' }))
  dispatch(getListing({ listingId: plain.id, fetchPriceEstimate: true }))
  await waitFor(() => expect(selectActiveListingId(getState())).toBe(plain.id))
  expect(server.control.received(PATH)).toHaveLength(1)
  expect(server.control.received('/v1/contracts')).toHaveLength(0)

  dispatch(getFeaturedImageSuccess({ listing_id: fullService.id }))
  dispatch(getListing({ listingId: fullService.id, fetchPriceEstimate: true, forIdeas: true }))
  await waitFor(() => expect(selectPriceEstimate(getState(), fullService.id)).not.toBeNull())
  expect(getState().ideas.ideasListing).toMatchObject({ _id: fullService.id })

  dispatch(getListing({ listingId: 'nowhere' }))
  await waitFor(() => expect(selectListingError(getState())).not.toBe(''))
  expect(selectActiveListingId(getState())).toBe('')
  expect(reports.analytics.map(({ properties }) => properties?.location)).toContain(
    'getListingWorker',
  )
})

test('the listing asked for last is the active one, also when another answer comes later', async () => {
  const { dispatch, getState } = createStore()
  const [late, asked, opened] = listings
  server.control.delay(`${PATH}/${late.id}`, 300)
  dispatch(getListing({ listingId: late.id, forIdeas: true }))
  dispatch(getListing({ listingId: asked.id }))
  await waitFor(() => expect(selectActiveListingId(getState())).toBe(asked.id))

  dispatch(getListing({ listingId: late.id, forIdeas: true }))
  dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id: opened.id }))
  dispatch(openListing(opened.id))
  await new Promise((resolve) => setTimeout(resolve, 600))
  expect(server.control.received(PATH)).toHaveLength(3)
  expect(selectActiveListingId(getState())).toBe(opened.id)
  expect(getState().ideas.ideasListing?._id).not.toBe(late.id)
})

test("a partner's token goes to the profile, and waits on the phone until that takes it", async () => {
  const { dispatch } = createStore()
  dispatch(setRwgToken('first'))
  await waitFor(async () => expect((await retrieveRwgToken())?.token).toBe('first'))

  await clearRwgToken()
  dispatch(setSession(await server.signIn('guest-1')))
  dispatch(setRwgToken('second'))
  await waitFor(() => {
    const [{ body }] = server.control.received('/v1/profiles/me')
    expect(body).toMatchObject({ gmaps_booking: { rwg_token: 'second' } })
  })
  expect(await retrieveRwgToken()).toBeNull()

  server.control.failNext('/v1/profiles/me', 400)
  dispatch(setRwgToken('third'))
  await waitFor(async () => expect((await retrieveRwgToken())?.token).toBe('third'))
})
