/*
 * Opens a series of screens while the server's responses are distorted, and expects that no error
 * is reported. Each case signs in, rewrites the responses with one `Change`, and renders the
 * navigator with the watchers that these screens need. One store serves all screens of a case, so
 * what an earlier screen has loaded is still there for the next.
 */
import { act, cleanup } from '@testing-library/react'
import { isPlainObject } from 'app/basics/isPlainObject'
import { clearReports, reports } from 'app/platform/reports/reports'
import { cardsWatchers } from 'app/records/cards/cardsState'
import { listingsWatchers } from 'app/records/listings/listingsState'
import { getSearchRequest } from 'app/records/search/searchSlice'
import { spacesWatchers } from 'app/records/spaces/spacesState'
import { profileWatchers } from 'app/screens/Account/accountState'
import { setSession } from 'app/screens/Auth/authSlice'
import { referralsWatchers, termsWatchers } from 'app/screens/Auth/authState'
import { boardsWatchers } from 'app/screens/Boards/boardsState'
import { bookingsWatchers, rsvpWatchers } from 'app/screens/Bookings/bookingsState'
import {
  landingWatchers,
  nudgesWatchers,
  popularListingsWatchers,
} from 'app/screens/Landing/landingState'
import { searchWatchers } from 'app/screens/Search/searchState'
import { startTestServer } from 'app/services/startTestServer'
import { getProfileRequest } from 'app/session/profilesSlice'
import { forAllTests } from 'server/forAllTests'
import { listings } from 'server/seed/listings'
import { renderNavigator, openScreen } from './renderNavigator'

const server = forAllTests(startTestServer)
// The reports are shared by all cases: without this, an error in one case would also fail the
// next.
beforeEach(() => clearReports())

type Change = (value: unknown) => unknown

/** Changes the values at any depth, except ids: without them a record is invalid. */
const inside = (change: Change): Change => {
  // Lists and records keep their shape, and only the values in them change, `null` included. With
  // `() => null`, `{ id: 'a', price: 5, tags: ['x'] }` becomes `{ id: 'a', price: null, tags:
  // [null] }`. A key counts as an id if it ends in "id" in upper or lower case, such as `guestId`
  // or `ssoid`.
  const walk = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(walk)
    if (typeof value !== 'object' || value === null) return change(value)
    return Object.fromEntries(
      Object.entries(value).map(([key, part]) => [key, /id$/i.test(key) ? part : walk(part)]),
    )
  }
  return walk
}

/** Changes the fields of a record, or of each record in a list, except ids. It changes no nested fields. */
const fields = (change: Change): Change => {
  // Replaces a field as a whole, unlike `inside`: with `() => null`, `tags: ['x']` becomes `tags:
  // null`. Values that aren't records stay as they are.
  const changeRecord = (value: unknown) =>
    isPlainObject(value)
      ? Object.fromEntries(
          Object.entries(value).map(([key, part]) => [key, /id$/i.test(key) ? part : change(part)]),
        )
      : value
  return (body) => (Array.isArray(body) ? body.map(changeRecord) : changeRecord(body))
}

/**
 * The first four replace the whole body, ids included. The others keep the ids, so that the
 * records get past the check of their ids and their other fields are put to the test.
 */
const invalidBodies: [string, Change][] = [
  ['nothing', () => null],
  ['no fields', () => ({})],
  ['an HTML page', () => '<html><body>Bad gateway</body></html>'],
  ['a text', () => '"sorry"'],
  ['null in every field', fields(() => null)],
  ['a text in every field', fields(() => 'text')],
  ['a number in every field', fields(() => 3)],
  ['an empty record in every field', fields(() => ({}))],
  ['lists of invalid items', fields((part) => (Array.isArray(part) ? [null, 3, {}] : part))],
  ['null in every value', inside(() => null)],
  ['numbers as texts', inside((value) => (typeof value === 'number' ? String(value) : value))],
]

const screens: [string, object?][] = [
  ['ListingScreen', { _id: listings[0].id }],
  ['SearchScreen'],
  ['BoardsScreen'],
  ['AccountScreen'],
  ['BookingsScreen'],
  ['BookDetailsScreen', { bookingId: 'booking-1' }],
  ['EventDetailsScreen', { pid: 'pid-jonahs-party' }],
  ['AttendeeInviteScreen', { pid: 'jonahs-party' }],
]

test.each(invalidBodies)(
  'every screen renders when the server responds with %s',
  async (_case, change) => {
    const consoleError = jest.spyOn(console, 'error').mockImplementation()
    // The session is fetched before the rewriting begins, so the app starts with a valid one.
    const session = await server.signIn('guest-1')
    server.control.rewrite('/', change)
    const watchers = [
      ...profileWatchers,
      ...cardsWatchers,
      ...spacesWatchers,
      ...referralsWatchers,
      ...termsWatchers,
      ...listingsWatchers,
      ...searchWatchers,
      ...boardsWatchers,
      ...bookingsWatchers,
      ...rsvpWatchers,
      ...landingWatchers,
      ...nudgesWatchers,
      ...popularListingsWatchers,
    ]
    const store = await renderNavigator({ watchers })
    store.dispatch(setSession(session))
    store.dispatch(getProfileRequest({ ssoId: session.ssoid ?? '' }))
    for (const [name, params] of screens) {
      await openScreen(name, params)
      // Requests a search explicitly, so that its distorted response is covered, too.
      if (name === 'SearchScreen') store.dispatch(getSearchRequest({}))
      // Gives the responses time to arrive and to be rendered. An error that comes later counts
      // against the next screen.
      await act(async () => new Promise((resolve) => setTimeout(resolve, 400)))
      // The name is on both sides only so that a failure shows which screen caused it.
      expect([name, reports.errors]).toEqual([name, []])
    }
    // Unmounts while `console.error` is still silenced.
    cleanup()
    consoleError.mockRestore()
  },
)
