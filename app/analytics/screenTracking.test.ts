/*
 * Drives a screen tracker through focus changes and taps, and compares the screen views that reach
 * the recorded reports. Timing matters: a tap is used up in a microtask after the focus, so
 * `visit` waits between routes while the second test deliberately doesn't. The last test covers
 * the reducer that holds the source and action of a flow.
 */
import { clearReports, reports } from 'app/platform/reports/reports'
import { analyticsReducer, changeSource, resetSource } from './analyticsSlice'
import { createScreenTracking } from './screenTracking'

let tracking: ReturnType<typeof createScreenTracking>

// The history and the pending tap live inside the tracker, so a new one keeps the tests
// independent.
beforeEach(() => {
  clearReports()
  tracking = createScreenTracking()
})

/** Focuses the routes one after another, each in a microtask of its own. */
async function visit(...routes: string[]) {
  for (const route of routes) {
    tracking.handleFocus(route)
    // Lets the microtask queued by `handleFocus` run, which ends the tap before the next route.
    await null
  }
}
const views = () => reports.analytics.map(({ name, properties }) => [name, properties])

test('a screen view contains the previous screen and the tap that led to it', async () => {
  await visit('TabStack', 'LandingScreen')
  tracking.changeReferrerSource('bookings nav button', true)
  await visit('BookingsScreen')
  tracking.changeReferrerSource('Confirm booking')
  tracking.setScreenProps({ a: 1 })
  // Replaces the props set before, so `a` is not sent, but keeps the tap. Its `referrer_screen`
  // overrides the tracked one.
  tracking.setScreenProps({ referrer_screen: 'Ideas' })
  // IdeasScreen neither sends a view nor uses up the tap. FilterScreen sends none either but
  // enters the history, so the last view has no referrer.
  await visit('IdeasScreen', 'SendInviteScreen', 'FilterScreen', 'LandingScreen')

  expect(views()).toEqual([
    ['Explore', {}],
    [
      'Bookings Overview',
      { referrer_screen: 'Explore', referrer_tap_source: 'explore bookings nav button' },
    ],
    ['Send Invite', { referrer_screen: 'Ideas', referrer_tap_source: 'confirm booking' }],
    ['Explore', {}],
  ])
})

test('a navigator and its screen that gain focus together share the tap', async () => {
  tracking.changeReferrerSource('deeplink')
  tracking.handleFocus('StreamMessagesStack')
  tracking.handleFocus('MessageChatStreamScreen')
  // Visits nothing; the wait alone ends the shared tap.
  await visit()
  await visit('LandingScreen')
  expect(views()).toEqual([
    ['Message Details Stream', { referrer_tap_source: 'deeplink' }],
    ['Explore', { referrer_screen: 'Message Details Stream' }],
  ])
})

test('only the screen that is shown is reported again', async () => {
  await visit('LandingScreen', 'ListingScreen')
  clearReports()
  // Ignored, because ListingScreen is the latest route.
  tracking.forceRedundantScreenAnalytic('LandingScreen', 'deeplink')
  tracking.forceRedundantScreenAnalytic('ListingScreen', 'deeplink')
  expect(views()).toEqual([['Listing Detail', { referrer_tap_source: 'deeplink' }]])
})

test('the flow in progress keeps its action until it is given another', () => {
  const login = { origin: 'log_in nav', action: 'log_in' }
  // The empty action leaves 'log_in' in place; only the reset clears it.
  const later = [changeSource(login), changeSource({ origin: 'first launch', action: '' })]
  const state = later.reduce(analyticsReducer, undefined)
  expect(state).toEqual({ source: 'first launch', action: 'log_in' })
  expect(analyticsReducer(state, resetSource())).toEqual({ source: '', action: '' })
})
