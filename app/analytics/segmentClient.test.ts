/*
 * Drives the analytics helpers and checks what ends up in the shared `reports` record:
 * breadcrumbs, tags, the crash user and the events. `beforeEach` clears that record, so indexes
 * such as `reports.analytics[0]` count from the start of the current test.
 */
import { getExperimentsUser, startExperiments } from 'app/platform/experiments/experimentsService'
import { clearReports, reports } from 'app/platform/reports/reports'
import { IdentifyUser } from './IdentifyUser'
import { getAnonymousId, segmentClient } from './segmentClient'
import { TrackAppCrash } from './TrackAppCrash'
import { trackButtonClicked } from './trackButtonClicked'
import { TrackError } from './TrackError'

beforeEach(clearReports)

test('events and screen views leave breadcrumbs and the path of visited screens', () => {
  segmentClient.track('account login')
  segmentClient.screen('Search', { city: 'Oakland' })
  segmentClient.screen('Inbox')
  segmentClient.screen('Search')

  const crumb = { type: 'info', level: 'info' }
  // The slice stops before the later two screens. The first crumb has no `data`, since
  // `leaveBreadcrumb` adds it only when properties were passed.
  expect(reports.breadcrumbs.slice(0, 2)).toEqual([
    { ...crumb, category: 'track', message: 'account login' },
    { ...crumb, category: 'screen', message: 'Search', data: { city: 'Oakland' } },
  ])
  // The second visit to Search keeps the place of the first, because the path comes from a set.
  // That set lives as long as the module, so a screen viewed in an earlier test would show up here
  // too.
  expect(reports.tags.screen_path).toBe('Search,Inbox')
  // One event and three screen views: a repeated screen is still sent, though the path ignores it.
  expect(reports.analytics).toHaveLength(4)
})

test('an error event carries the message only', () => {
  const report = { ssoid: '', location: 'getProfile', detail: new Error('Gone'), service: 'x' }
  TrackError(report)
  expect(reports.analytics[0]).toEqual({
    type: 'track',
    name: 'user error',
    properties: {
      ssoid: '',
      category: 'Error',
      location: 'getProfile',
      detail: 'Gone',
      integrations: { All: true },
    },
  })
})

test('identifying a user replaces the custom ids of the experiments user', async () => {
  const custom = { isHost: false }
  // Starts with a custom id that identifying must drop, and with `isHost: false`, which must
  // survive.
  await startExperiments('', { userID: '', customIDs: { other: '1' }, custom }, 'staging')
  await IdentifyUser('Ada', 'Lovelace', 'ada@example.com', 'u1', true)

  const anonymousId = getAnonymousId()
  const customIDs = { segmentAnonymousID: anonymousId }
  expect(getExperimentsUser()).toEqual({ userID: 'u1', customIDs, custom })
  expect(reports.crashUser).toEqual({ anonymousId, ssoId: 'u1', isHost: true })
  expect(reports.analytics[0].properties).toMatchObject({
    email: 'ada@example.com',
    is_host: true,
    integrations: '{"All":true}',
  })
})

test('a button event lets extra properties win; an empty crash event can be summarised', () => {
  // Uses the same key that `buttonLocation` is sent under, so "header" is replaced.
  const extraProps = { button_location: 'footer' }
  trackButtonClicked({ buttonName: 'Save', buttonLocation: 'header', extraProps })
  TrackAppCrash({})
  expect(reports.analytics[0].properties).toEqual({
    button_name: 'Save',
    button_location: 'footer',
  })
  expect(reports.analytics[1].name).toBe('app crashed')
})
