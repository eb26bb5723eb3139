import type { NavigationState, PartialState, Route } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>
type OpenRoute = Omit<Route<string>, 'key'> & { state?: State }
type Params = Partial<Record<string, string | string[] | boolean | null>>

const getFocusedIndex = ({ index, routes }: State) => index ?? routes.length - 1

/** The routes of a stack up to the focused one; of tabs, those in the history that Back goes through. */
function routesToLeave(state: State): OpenRoute[] {
  if (state.type !== 'tab') return state.routes.slice(0, getFocusedIndex(state) + 1)
  const history = (state.history ?? []) as { key?: string }[]
  return history.flatMap(({ key }) => state.routes.filter((route) => route.key === key))
}

/** How many screens Back can close, one after the other. */
export function countScreensAbove(state?: State): number {
  if (!state) return 0
  const routes = routesToLeave(state)
  const inner = routes.map((route) => countScreensAbove(route.state))
  return inner.reduce((sum, count) => sum + count, Math.max(routes.length - 1, 0))
}

/** Whether the open screen lies above another one, in its own stack or in a parent. */
export const isScreenAbove = (state?: State): boolean =>
  !!state &&
  ((state.type !== 'tab' && getFocusedIndex(state) > 0) ||
    isScreenAbove(state.routes[getFocusedIndex(state)].state))

type Query = Record<string, unknown>

/** Builds a URL from path segments and query parameters. Empty parameters are left out. */
function url(segments: unknown[], query: Query = {}) {
  const given = Object.entries(query).flatMap(([key, value]) =>
    value ? [[key, String(value)]] : [],
  )
  const path = segments.map((segment) => `/${encodeURIComponent(String(segment))}`).join('')
  return path + (given.length > 0 ? `?${new URLSearchParams(given)}` : '')
}

const boardUrl = ({ externalId, projectInviteId }: Params) =>
  url(['boards', externalId], { project_invite_id: projectInviteId })

const chatUrl = ({ bookingId }: Params) => url(['inbox', bookingId])
const listingUrl = ({ _id }: Params) => url(['pages', 'listings', _id])

/**
 * The URLs of the screens that a deep link can open. Everybody who sees the page can read its URL, so it contains
 * only those params that the link needs.
 */
const screenUrls: Partial<Record<string, (params: Params) => string | undefined>> = {
  AttendeeInviteScreen: ({ pid }) => url(['invite', `pid-${pid}`]),
  BoardScreen: boardUrl,
  BoardsScreen: () => url(['boards']),
  BookDetailsScreen: ({ bookingId }) => url(['booking_details', bookingId]),
  DeepLinkBoardScreen: boardUrl,
  DeepLinkBoardsScreen: () => url(['boards']),
  HostCalendarScreen: () => url(['calendar']),
  IdeasActivityScreen: ({ activityId, selectedTagIds, selectedLocationId }) =>
    url(['ideas', 'activity', activityId], {
      tags: selectedTagIds,
      location: selectedLocationId,
    }),
  IdeasPhotoDetailScreen: ({ imageId }) => url(['ideas', imageId]),
  IdeasScreen: ({ defaultToActivityTab }) =>
    url(['ideas', defaultToActivityTab ? 'activity' : 'featured']),
  IdeasUploadSheetScreen: () => url(['ideas', 'upload']),
  ListingScreen: listingUrl,
  ListingScreenMessages: listingUrl,
  ManageBooking: ({ bookingId }) => url(['manage_booking', bookingId]),
  MessageChatScreen: chatUrl,
  MessageChatStreamScreen: chatUrl,
  MessageThreadsScreen: () => url(['inbox']),
  MySpacesScreen: () => url(['mylistings']),
  NotificationSettings: () => url(['settings']),
  SignInScreen: ({ nextScreen }) =>
    nextScreen === 'IdeasUploadSheetScreen' ? url(['ideas', 'upload']) : undefined,
  // Only a referral link leads there. Otherwise the URL stays that of the screen below, such as a board with an
  // invitation, which a reload must not lose.
  SignUpScreen: ({ referralId }) =>
    referralId === undefined ? undefined : url(['referrals', referralId].filter(Boolean)),
  SyncCalScreen: ({ spaceId, cronofyAuthCode }) =>
    url(['calendar'], { space_id: spaceId, auth_code: cronofyAuthCode }),
}

/** A navigator whose code is still being fetched has no state yet, only the screen to open in its params. */
function screenToOpen({ params }: OpenRoute): OpenRoute[] {
  const { screen, params: given } = { screen: '', params: {}, ...params }
  return screen ? [{ name: screen, params: given }] : []
}

/** The open screens, the latest last; of tabs only the shown one. */
function openRoutes(state: State): OpenRoute[] {
  const routes =
    state.type === 'tab' ? [state.routes[getFocusedIndex(state)]] : routesToLeave(state)
  return routes.flatMap((route) => [
    route,
    ...(route.state ? openRoutes(route.state) : screenToOpen(route)),
  ])
}

const getRouteUrl = ({ name, params = {} }: OpenRoute) =>
  Object.hasOwn(screenUrls, name) ? screenUrls[name]?.(params as Params) : undefined

/** The address that leads back to the open screen, or to the nearest one below that has a link. */
export const getScreenUrl = (state?: State) =>
  (state && openRoutes(state).map(getRouteUrl).findLast(Boolean)) ?? '/'
