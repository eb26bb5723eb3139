/*
 * Checks that the address computed from a navigation state fits the links that the app can open.
 * Handmade states go through `getScreenUrl`, and the two tables feed the result back to
 * `getDeepLink`: the first expects the same screen and params, the second only that some link
 * matches. The remaining tests compare addresses and Back counts of nested states with fixed
 * values.
 */
import { getDeepLink } from './deepLinks'
import { getScreenUrl, countScreensAbove } from './screenUrls'

/**
 * Without an `index` the last route counts as the focused one. The cast lets these bare objects
 * stand in for full navigation states.
 */
const inStack = (...routes: object[]) => ({ type: 'stack', routes }) as never

// The listing's id becomes `%C3%89t%C3%A9%201%2F2`, so its slash doesn't split the path. Null and
// empty params are left out of the address, yet the link has to give them back as null and as an
// empty string.
test.each([
  ['ListingScreen', { _id: 'Été 1/2', rwg_token: 'secret', from: 'SearchScreen' }],
  ['DeepLinkBoardScreen', { externalId: 'b1', projectInviteId: 'p&1' }],
  ['DeepLinkBoardScreen', { externalId: 'b1', projectInviteId: null }],
  ['DeepLinkBoardsScreen', undefined],
  ['AttendeeInviteScreen', { pid: '42' }],
  ['IdeasScreen', { defaultToActivityTab: true }],
  ['IdeasScreen', { defaultToActivityTab: false }],
  ['MessageThreadsScreen', undefined],
  ['SignUpScreen', { referralId: 'r 1' }],
  ['SignUpScreen', { referralId: '' }],
])('the address of %s with %j leads back to it', (name, params) => {
  const address = getScreenUrl(inStack({ name, params }))
  const [screen, given] = getDeepLink(`https://www.corvantia.com${address}`)?.route ?? []
  expect(screen).toBe(name)
  // The URL contains neither `from` nor a reservation partner's token, which is stored separately.
  const { rwg_token, from, ...shared } = (params ?? {}) as Record<string, unknown>
  expect(given ?? {}).toMatchObject(shared)
  expect(address).not.toContain('secret')
})

// Some of these share an address with another screen or drop params, so they can't all lead back
// exactly. The activity's address is `/ideas/activity/4?tags=a%2Cb`, without the empty location.
test.each([
  ['ManageBooking', { bookingId: '7' }],
  ['BookDetailsScreen', { bookingId: '7' }],
  ['MessageChatScreen', { bookingId: '7' }],
  ['HostCalendarScreen', { showAvailability: true }],
  ['IdeasActivityScreen', { activityId: '4', selectedTagIds: ['a', 'b'], selectedLocationId: '' }],
  ['IdeasPhotoDetailScreen', { imageId: 'event 1', imageType: 'featured' }],
  ['IdeasUploadSheetScreen', undefined],
  ['MySpacesScreen', undefined],
  ['NotificationSettings', undefined],
  ['SignInScreen', { nextScreen: 'IdeasUploadSheetScreen' }],
  ['SyncCalScreen', { spaceId: 's1', cronofyAuthCode: 'c0de' }],
  ['ListingScreenMessages', { _id: '10062' }],
])('%s has the address of a link', (name, params) => {
  const address = getScreenUrl(inStack({ name, params }))
  expect(getDeepLink(`https://www.corvantia.com${address}`)).toBeDefined()
})

test('a chat has its address also while its screens are still being fetched', () => {
  const params = { screen: 'MessageChatStreamScreen', params: { bookingId: '7' }, channelId: 'c' }
  const tabs = { name: 'TabStack', state: inStack({ name: 'LandingScreen' }) }
  expect(getScreenUrl(inStack(tabs, { name: 'StreamMessagesStack', params }))).toBe('/inbox/7')
})

// Here `referralId` is undefined, so the sign-up has no address of its own; an empty one, as in
// the first table, gives `/referrals`.
test('a sign-up without a referral keeps the address of the invitation below', () => {
  const board = { name: 'DeepLinkBoardScreen', params: { externalId: 'b1', projectInviteId: 'p1' } }
  const signUp = { name: 'SignUpScreen', params: { deeplinkID: null } }
  expect(getScreenUrl(inStack(board, signUp))).toBe('/boards/b1?project_invite_id=p1')
})

test('a screen without a link has the address of the one below; tabs hide one another', () => {
  const listing = { name: 'ListingScreen', params: { _id: '9' } }
  const search = { key: 's', name: 'Search', state: inStack({ name: 'LandingScreen' }, listing) }
  const account = { key: 'a', name: 'Account', state: inStack({ name: 'AccountScreen' }) }
  const tabs = (index: number) => ({
    name: 'TabStack',
    state: {
      type: 'tab',
      index,
      routes: [search, account],
      history: [search, account].slice(0, index + 1).map(({ key }) => ({ type: 'route', key })),
    },
  })
  const inSearch = inStack(tabs(0), { name: 'FilterScreen', params: { phone: '555' } })
  expect(getScreenUrl(inSearch)).toBe('/pages/listings/9')
  // One for the filter above the tabs, one for the listing above the landing screen.
  expect(countScreensAbove(inSearch)).toBe(2)

  // Back leads from the account to the search, and there to the home screen.
  expect(getScreenUrl(inStack(tabs(1)))).toBe('/')
  expect(countScreensAbove(inStack(tabs(1)))).toBe(2)
})
