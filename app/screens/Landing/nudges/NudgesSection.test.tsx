/*
 * Tests the prompts inside the real navigator and store: records are put into the state, the card
 * is tapped, and the route, the reported source and the loading flag are checked. It also covers
 * how the last search is resumed and what a change of user does. The last tests call nudgeCards
 * directly, with fixed times, to check days and hours in the time zone of the space.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { addDays, formatDateAs } from 'app/i18n/dates'
import { navigationRef } from 'app/navigation/navigationService'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { reports } from 'app/platform/reports/reports'
import {
  getNudgesSuccess,
  setIsReturningUser,
  setNudgeSearch,
} from 'app/screens/Landing/landingSlice'
import { convertBooking, type Nudges } from 'app/screens/Landing/nudgeRecords'
import { NudgeType } from 'app/screens/Landing/nudgeRules'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { nudgeCards } from './nudgeCards'

const HOUR = 3_600_000
/**
 * Relative to the real time, because the rendered section judges the records by the current time.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString()
const day = (days: number) => formatDateAs(addDays(new Date(), days), 'YYYY-MM-DD')

/**
 * Sends server-style data through convertBooking, so the tests cover the conversion too. The
 * booking lasts 3 hours and has a title, which counts as an invitation and keeps the invite prompt
 * from winning. Fields in more replace whole top-level fields.
 */
const booking = (start: number, more = {}) =>
  convertBooking({
    _id: 'b1',
    guest_id: 'u1',
    start: { timestamp: inHours(start), timezone: { id: 'Asia/Tokyo' } },
    end: { timestamp: inHours(start + 3), timezone: { id: 'Asia/Tokyo' } },
    tags: { activity: 'PHOTO shoot' },
    public_fields: { guest_title: 'Invited' },
    listing: { title: 'Brick loft', city: 'OAKLAND', state: 'CA' },
    host: { ssoid: 'h1', name: { first: 'Inés', last: '' } },
    ...more,
  })

/**
 * Already in the converted shape. The timestamp has no zone and is read as local time, so the card
 * says Mar 4 wherever the test runs.
 */
const review = {
  id: 'r1',
  bookingId: 'b1',
  hostId: 'h1',
  guestId: 'u1',
  activity: 'Dinner',
  booking: { start: { timestamp: '2026-03-04T12:00:00' } },
}
/**
 * Has no activity date, so it doesn't expire.
 */
const board = { externalId: 'x1', name: 'Rooftops', location: 'Oakland', createdBySsoId: 'u1' }
const photo = { externalId: 'p1', activityTitle: 'Party', activatedAt: inHours(-5) }

/**
 * Renders the home screen of a returning user with the given records. They go in last, and
 * getNudgesSuccess also clears isNudgesLoading, so the tests start with the flag at false.
 */
async function renderHome(nudges: unknown) {
  setLocalValues({ experiments: { returning_user_homepage_nudges: { variant: 1 } } })
  const store = await renderNavigator({ user: 'guest' })
  await act(async () => {
    // The searches below refer to this id, and the dropdown text is the keyword they expect in the
    // filter.
    const searchActivities = [{ id: 'dinner', dropdown: 'dinner party', use_type: 'Event' }]
    store.dispatch(getEnvUserSettingsSuccess({ searchActivities } as never))
    // The same ID as the guest and the board's creator in the records above; with another one the
    // rules would reject them.
    const credentials = { ssoId: 'u1', accessToken: 'token' }
    store.dispatch(postContextToState({ credentials }))
    store.dispatch(setIsReturningUser(true))
  })
  // By now the section has requested its own records.
  act(() => void store.dispatch(getNudgesSuccess(nudges as Nudges)))
  return store
}

/**
 * The state that validateInviteToBook asks for.
 */
const offer = { obj_state: 'OFFER_SUBMITTED' }

// The hours select the prompt. A start in 2 hours means an end in 5, which is within the day. A
// start in 80 hours is also a coming booking, but without public fields the invite has priority. A
// start in 49 hours is just past two days and already has its invitation. The last column says
// whether the prompt is loaded again on return.
test.each([
  [
    'today',
    { upcomingBooking: booking(2) },
    /starting soon/,
    /^Photo shoot/,
    'BookDetailsScreen',
    'day of booking nudge',
    false,
  ],
  [
    'an event without invitations',
    { upcomingBooking: booking(80, { public_fields: null }) },
    /invites/,
    'Oakland, CA',
    'CreateInviteScreen',
    'invites nudge',
    true,
  ],
  [
    'a booking in days',
    { upcomingBooking: booking(49) },
    /until your booking/,
    'Oakland, CA',
    'BookDetailsScreen',
    'upcoming booking nudge',
    false,
  ],
  ['a past booking', { review }, /feedback/, 'Mar 4', 'CreateReviewScreen', 'review nudge', true],
  [
    'an offer',
    { requestedBooking: booking(80, offer) },
    'Inés invited you to book',
    'Brick loft',
    'MessageChatScreen',
    'invite to book nudge',
    true,
  ],
  ['a board', { board }, /your board/, 'Rooftops', 'BoardScreen', 'boards nudge', true],
  [
    'a featured photo',
    { mic: photo },
    /featured/,
    'Party',
    'IdeasPhotoDetailScreen',
    'mic live nudge',
    false,
  ],
])(
  'the card of %s opens its screen, and is refreshed if the step may be completed there',
  async (_case, nudges, title, detail, route, source, isReloaded) => {
    const store = await renderHome(nudges)
    expect(screen.getByText(detail)).toBeTruthy()
    await act(async () => void fireEvent.click(screen.getByText(title)))
    expect(navigationRef.getCurrentRoute()?.name).toBe(route)
    const referrals = reports.analytics.map(({ properties }) => properties?.referrer_tap_source)
    expect(referrals).toContain(`explore ${source}`)

    // The tap alone doesn't reload anything; that waits until the guest is back on the home
    // screen.
    expect(store.getState().landing.isNudgesLoading).toBe(false)
    // pop goes back to the home screen that is already open instead of adding another, so its
    // section still knows about the tap.
    await act(async () => navigationRef.navigate('Search', { screen: 'LandingScreen', pop: true }))
    expect(store.getState().landing.isNudgesLoading).toBe(isReloaded)
  },
)

// Days that have passed are dropped: yesterday and the day in three days leave only the latter. If
// nothing is left, the guest has to choose the availability again. A day 62 days ago lies in an
// earlier month on any date, and when that month goes, its weekday goes too.
test.each([
  ['days still to come', { dates: [day(-1), day(3)] }, { dates: [day(3)] }, true],
  ['days that have passed', { dates: [day(-9), day(-1)] }, { dates: [] }, false],
  [
    'a month that has passed',
    { months: [day(-62).slice(0, 7)], dows: [6] },
    { months: [], dows: [] },
    false,
  ],
  ['no days', {}, { dates: [] }, false],
])(
  'the last search continues with %s',
  async (_case, chosen, filter, availabilityAlreadySelected) => {
    const store = await renderHome({})
    const calendarType = 'months' in chosen ? 'flexible' : 'multiple'
    // The case's own days or months come last and replace the empty lists. The current time as
    // searchDate keeps the search within its 30 days.
    const search = { activityId: 'dinner', searchDate: Date.now(), dows: [], months: [], ...chosen }
    act(() => void store.dispatch(setNudgeSearch({ ...search, calendarType } as never)))
    await act(async () => void fireEvent.click(screen.getByText(/left off/)))
    expect(store.getState().search.filter).toMatchObject({ ...filter, keyword: 'dinner party' })
    // The screen may open only after the tap has been handled, so the route is polled.
    await waitFor(() =>
      expect(navigationRef.getCurrentRoute()).toMatchObject({
        name: 'SearchScreen',
        params: { availabilityAlreadySelected },
      }),
    )
  },
)

// The records belong to a user, so a new ssoId must set off another load even though the screen
// stays open.
test('the next step is checked again for another user', async () => {
  const store = await renderHome({})
  expect(store.getState().landing.isNudgesLoading).toBe(false)
  const credentials = { ssoId: 'u2', accessToken: 'token' }
  await act(async () => void store.dispatch(postContextToState({ credentials })))
  expect(store.getState().landing.isNudgesLoading).toBe(true)
})

/**
 * Input that the tests below share. String returns an activity unchanged, so turning 'PHOTO shoot'
 * into 'Photo shoot' is the work of the card.
 */
const context = { locale: 'en-US', nameActivity: String, searchDates: '', city: '' }

// Los Angeles is 8 hours behind UTC in winter. The first case goes from December 30, 9:36am to
// January 1, 8am: under 48 hours, but two calendar days. The second goes from December 30, 8pm to
// December 31, 11pm: 27 hours and one day.
test.each([
  ['2026-12-30T17:36:00Z', '2027-01-01T16:00:00Z', '2 days until your booking'],
  ['2026-12-31T04:00:00Z', '2027-01-01T07:00:00Z', '1 day until your booking'],
])('at %s a booking at %s is in whole days at the space: %s', (now, timestamp, title) => {
  // Replaces Date.now alone; new Date() without arguments still gives the real time.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now))
  const start = { timestamp, timezone: { id: 'America/Los_Angeles' } }
  const nudges = { upcomingBooking: booking(0, { start }) }
  expect(nudgeCards[NudgeType.BOOKING_COMING_UP]({ nudges, ...context })?.title).toBe(title)
  jest.restoreAllMocks()
})

// Tokyo is 9 hours ahead of UTC, so 06:00 and 08:30 become 15:00 and 17:30. Full hours go without
// minutes, and the locale decides between the 12-hour and the 24-hour clock.
test.each([
  ['en-US', '3pm-5:30pm'],
  ['de-DE', '15-17:30'],
])('a booking of today shows its hours in the time zone of the space, in %s', (locale, hours) => {
  const timezone = { id: 'Asia/Tokyo' }
  const upcomingBooking = booking(0, {
    start: { timestamp: '2026-06-14T06:00:00Z', timezone },
    end: { timestamp: '2026-06-14T08:30:00Z', timezone },
  })
  // The locale comes after the spread so that it replaces the one in context.
  const card = nudgeCards[NudgeType.DAY_OF_BOOKING]({
    nudges: { upcomingBooking },
    ...context,
    locale,
  })
  expect(card?.descriptionItems).toEqual(['Photo shoot', hours])
})
