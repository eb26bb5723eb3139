import { deepLinkHandlers, getDeepLink } from './deepLinks'
import { getScreenUrl } from './screenUrls'

const site = 'https://www.corvantia.com/'

test.each([
  [`${site}referrals`, ['SignUpScreen', { referralId: '' }]],
  [
    `${site}boards/b1?project_invite_id=p`,
    ['DeepLinkBoardScreen', { externalId: 'b1', projectInviteId: 'p' }],
  ],
  [`${site}boards`, ['DeepLinkBoardsScreen']],
  [`${site}Inbox#top`, ['MessageThreadsScreen']],
  [
    `${site}pages/listings/%C3%89t%C3%A9%201%2F2`,
    ['ListingScreen', { _id: 'Été 1/2', rwg_token: null }],
  ],
  [`${site}referrals/100%`, ['SignUpScreen', { referralId: '100%' }]],
  ['corvantia://pages/listings/9/token', ['ListingScreen', { _id: '9', rwg_token: 'token' }]],
  ['corvantia://www.corvantia.com/boards', ['DeepLinkBoardsScreen']],
  ['https://other.example/boards', ['DeepLinkBoardsScreen']],
  [`${site}invite/party-pid-42`, ['AttendeeInviteScreen', { pid: '42' }]],
  [`${site}ideas/activity/`, ['IdeasScreen', { defaultToActivityTab: true }]],
  [`${site}ideas/featured`, ['IdeasScreen', { defaultToActivityTab: false }]],
  [`${site}mylistings`, ['EditListingScreen', { screen: 'MySpacesScreen' }]],
])('%s opens its screen', (link, route) => {
  expect(getDeepLink(link)?.route).toEqual(route)
})

test.each(
  ['', 'cleared', site, `${site}pages/Listings/9`, `${site}invite/42`, `${site}ideas`].concat(
    `${site}manage_booking`,
    `${site}constructor`,
    `${site}__proto__/x`,
  ),
)('the link "%s" opens nothing', (link) => expect(getDeepLink(link)).toBeUndefined())

test.each([
  [`${site}inbox/123`, { bookingId: '123', deeplink: true }],
  ['corvantia://inbox/123', { bookingId: '123', deeplink: true }],
  [`${site}ideas/img1`, { imageId: 'img1' }],
  [`${site}ideas/activity/42?sort=old&sort=recent`, 'recent'],
])('%s runs a job first', (link, actionPayload) => {
  expect(getDeepLink(link)).toMatchObject({ isAsync: true, payload: { actionPayload } })
})

test('an ideas link fills the Search tab up to the activity with its filters', () => {
  const link = `${site}ideas/activity/42?tags=t1,t2&sort=oldest`
  const search = (params: object) => [
    { name: 'LandingScreen' },
    { name: 'IdeasScreen', params: { defaultToActivityTab: true } },
    { name: 'IdeasActivityScreen', params },
  ]
  const routes = (url: string) => {
    const action = getDeepLink(url)?.dispatchAction
    const [{ state }] = (action?.payload as { routes: { state: never }[] }).routes
    return (state as { routes: { state: { routes: object[] } }[] }).routes[0].state.routes
  }
  expect(routes(link)).toEqual(
    search({ activityId: '42', selectedTagIds: ['t1', 't2'], selectedLocationId: '' }),
  )
  expect(routes(`${site}ideas/activity/42`)).toEqual(search({ activityId: '42' }))
})

const read = (page: string) => JSON.stringify(getDeepLink(site + page))
const names = Object.keys(deepLinkHandlers)
/** The pages of the web site that the app opens. */
const opened = [
  ...names.filter(read),
  // With an id, unless the page ignores what follows its name.
  ...names
    .map((name) => `${name}/7`)
    .filter((page) => read(page) && read(page) !== read(page.slice(0, -2))),
  'invite/party-pid-42',
  'pages/listings/9',
]

test('each screen that a link opens has its own URL (screenUrls.ts), so that a reload keeps it open', () => {
  const screens = opened.flatMap((page) => {
    const [name, params] = getDeepLink(site + page)?.route ?? []
    return name ? [{ name, params }] : []
  })
  const hasNoUrl = (screen: object) => getScreenUrl({ routes: [screen] } as never) === '/'
  expect(screens.filter(hasNoUrl)).toEqual([])
})

test('the Android intent filters claim those pages of the web site that the app opens (app.config.ts)', async () => {
  process.env.LINK_HOSTS = 'www.corvantia.com'
  const { default: config } = await import('../../app.config')
  const claims = [config.android?.intentFilters?.[0].data ?? []].flat()
  const isClaimed = (page: string) =>
    claims.some(({ path, pathPrefix }) =>
      pathPrefix ? `/${page}`.startsWith(pathPrefix) : `/${page}` === path,
    )
  // Every handler is covered. If neither its name nor a number after it opens a screen, add a page above.
  expect(new Set(opened.map((page) => page.split('/')[0]))).toEqual(new Set(names))
  // Lists the pages that are missing in `webPages`.
  expect(opened.filter((page) => !isClaimed(page))).toEqual([])
  const forBrowsers = ['legal/terms', 'uk/legal/privacy', 'pages/about', 'profiles/9']
  const isWronglyClaimed = (page: string) => !opened.includes(page) && isClaimed(page)
  expect([...forBrowsers, ...names].filter(isWronglyClaimed)).toEqual([])
})
