import type { NavigationState, PartialState, Route } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>
type OpenRoute = Omit<Route<string>, 'key'> & { state?: State }
type Params = Partial<Record<string, string | string[] | boolean | null>>

const lastOf = ({ index, routes }: State) => index ?? routes.length - 1

/** The routes of a stack up to the focused one; of tabs, those in the history that Back goes through. */
function routesToLeave(state: State): OpenRoute[] {
  if (state.type !== 'tab') return state.routes.slice(0, lastOf(state) + 1)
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
  ((state.type !== 'tab' && lastOf(state) > 0) || isScreenAbove(state.routes[lastOf(state)].state))

type Query = Record<string, unknown>

/** Builds a URL from path segments and query parameters. Empty parameters are left out. */
function address(segments: unknown[], query: Query = {}) {
  const given = Object.entries(query).flatMap(([key, value]) =>
    value ? [[key, String(value)]] : [],
  )
  const path = segments.map((segment) => `/${encodeURIComponent(String(segment))}`).join('')
  return path + (given.length > 0 ? `?${new URLSearchParams(given)}` : '')
}

const ofBoard = ({ externalId, projectInviteId }: Params) =>
  address(['boards', externalId], { project_invite_id: projectInviteId })

const ofChat = ({ bookingId }: Params) => address(['inbox', bookingId])
const ofListing = ({ _id }: Params) => address(['pages', 'listings', _id])

/**
 * The URLs of the screens that a deep link can open. Everybody who sees the page can read its URL, so it contains
 * only those params that the link needs.
 */
const screenAddresses: Partial<Record<string, (params: Params) => string>> = {
  AttendeeInviteScreen: ({ pid }) => address(['invite', `pid-${pid}`]),
  BoardScreen: ofBoard,
  BoardsScreen: () => address(['boards']),
  BookDetailsScreen: ({ bookingId }) => address(['booking_details', bookingId]),
  DeepLinkBoardScreen: ofBoard,
  DeepLinkBoardsScreen: () => address(['boards']),
  HostCalendarScreen: () => address(['calendar']),
  IdeasActivityScreen: ({ activityId, selectedTagIds, selectedLocationId }) =>
    address(['ideas', 'activity', activityId], {
      tags: selectedTagIds,
      location: selectedLocationId,
    }),
  IdeasPhotoDetailScreen: ({ imageId }) => address(['ideas', imageId]),
  IdeasScreen: ({ defaultToActivityTab }) =>
    address(['ideas', defaultToActivityTab ? 'activity' : 'featured']),
  IdeasUploadSheetScreen: () => address(['ideas', 'upload']),
  ListingScreen: ofListing,
  ListingScreenMessages: ofListing,
  ManageBooking: ({ bookingId }) => address(['manage_booking', bookingId]),
  MessageChatScreen: ofChat,
  MessageChatStreamScreen: ofChat,
  MessageThreadsScreen: () => address(['inbox']),
  MySpacesScreen: () => address(['mylistings']),
  NotificationSettings: () => address(['settings']),
  SignUpScreen: ({ referralId }) => address(referralId ? ['referrals', referralId] : ['referrals']),
  SyncCalScreen: ({ spaceId, cronofyAuthCode }) =>
    address(['calendar'], { space_id: spaceId, auth_code: cronofyAuthCode }),
}

/** A navigator whose code is still being fetched has no state yet, only the screen to open in its params. */
function screenToOpen({ params }: OpenRoute): OpenRoute[] {
  const { screen, params: given } = { screen: '', params: {}, ...params }
  return screen ? [{ name: screen, params: given }] : []
}

/** The open screens, the latest last; of tabs only the shown one. */
function openRoutes(state: State): OpenRoute[] {
  const routes = state.type === 'tab' ? [state.routes[lastOf(state)]] : routesToLeave(state)
  return routes.flatMap((route) => [
    route,
    ...(route.state ? openRoutes(route.state) : screenToOpen(route)),
  ])
}

/** The address that leads back to the open screen, or to the nearest one below that has a link. */
export function addressOf(state?: State) {
  const route =
    state && openRoutes(state).findLast(({ name }) => Object.hasOwn(screenAddresses, name))
  return (route && screenAddresses[route.name]?.((route.params ?? {}) as Params)) ?? '/'
}
