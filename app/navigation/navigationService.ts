import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import type { StackNavigationOptions } from '@react-navigation/stack'
import { storedSession } from 'app/services/session/session'
import type { GivenParams, Route, RouteName } from './routeParams'

/** The app's one navigation container. Until it is ready, every call below does nothing. */
export const navigationRef = createNavigationContainerRef<ParamListBase>()

/** The bottom tabs. */
export const TabRoutes = {
  Search: 'Search',
  Calendar: 'Calendar',
  Inbox: 'Inbox',
  Bookings: 'Bookings',
  Boards: 'Boards',
  Account: 'Account',
} as const

type Nested = { screen?: string; params?: object; deeplinkID?: null }

/** Adds `pop` to nested params, so that every nested navigator returns to a screen that is already open. */
const withPop = (params: Nested): object =>
  params.screen
    ? { ...params, pop: true, ...(params.params && { params: withPop(params.params) }) }
    : params

type State = NavigationState | PartialState<NavigationState>

/** The focused navigators, nested in one another, the innermost first. */
const openNavigators = (state?: State): State[] =>
  state
    ? [...openNavigators(state.routes[state.index ?? state.routes.length - 1].state), state]
    : []

/**
 * Several tabs have the same routes. The focused navigator comes first, then its parents, then those that are covered
 * by a screen above the tabs. If none has the route, React Navigation searches the others.
 */
function findNavigator(name: string) {
  const root = navigationRef.getRootState()
  const covered = root?.routes.slice(0, -1).reverse() ?? []
  const navigators = [root, ...covered.map(({ state }) => state)].flatMap(openNavigators)
  return navigators.find(({ routeNames }) => routeNames?.includes(name))?.key
}

/** Opens a route. With `pop: false` it keeps the open screens of the same record: see the table in stackRouter.ts. */
export function OpenRoute([name, params]: Route, pop = true) {
  if (!navigationRef.isReady()) return
  const given = withPop((params as Nested | undefined) ?? { deeplinkID: null })
  Dispatch({
    ...CommonActions.navigate(name, given, { pop }),
    target: findNavigator(name),
  })
}

/**
 * Opens a screen by its name, wherever it is registered. If it is already open, the stack returns to it with the new
 * params: see the table in stackRouter.ts. A screen inside a navigator can be given as {screen, params}.
 */
export const Navigate = <Name extends RouteName>(name: Name, ...params: GivenParams<Name>) =>
  OpenRoute([name, ...params] as unknown as Route)

export function GoBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Does what a swipe does on iPhones: closes the open screen, if its options allow that. It never changes the tab. */
export function SwipeBack() {
  if (!navigationRef.isReady()) return
  const { gestureEnabled } = (navigationRef.getCurrentOptions() ?? {}) as StackNavigationOptions
  if (gestureEnabled !== false) Dispatch(StackActions.pop())
}

export const Replace = <Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>) =>
  Dispatch(StackActions.replace(name, params))

/** Goes back. If there is no screen to go back to, as after a link, it opens the tabs. */
export function GoBackOrTabs() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
  else Replace('TabStack')
}

/** Resets the app to the home screen. An open sign-up screen stays above it, with all that was entered there. */
export function StartOver() {
  if (!navigationRef.isReady()) return
  const open = navigationRef.getRootState()?.routes.at(-1)
  const isSignUp = open?.name === 'SignUpScreen'
  const signUp = isSignUp ? [{ name: open.name, key: open.key, params: open.params }] : []
  navigationRef.resetRoot({ routes: [{ name: 'TabStack' }, ...signUp] })
}

export function Dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

const holds = (state: State | undefined, name: string): boolean =>
  !!state?.routes.some((route) => route.name === name || holds(route.state, name))

/** Resolves once the navigation state matches the predicate. */
const untilScreens = (predicate: (state: State) => boolean) =>
  new Promise<void>((resolve) => {
    const check = () => {
      const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
      if (!state || !predicate(state)) return
      stop()
      resolve()
    }
    const stop = navigationRef.addListener('state', check)
    check()
  })

/** Waits for a tab that only some users have. */
export const untilRouteExists = (name: string) => untilScreens((state) => holds(state, name))

/** Waits until a screen above the tabs is closed, covered or replaced. */
export const untilRouteIsLeft = (name: string) =>
  untilScreens(({ routes }) => routes.at(-1)?.name !== name)

/** Resolves when the user leaves the screen that has the focus. */
export function untilScreenIsLeft() {
  const left = CurrentRouteKey()
  return untilScreens(() => CurrentRouteKey() !== left)
}

/**
 * Opens the sign-in or sign-up above the open screens. Resolves when the user is back there: with their id, or null if
 * they are still signed out.
 */
export async function signInAndReturn(name: 'SignInScreen' | 'SignUpScreen' = 'SignInScreen') {
  if (!navigationRef.isReady()) return null
  Navigate(name)
  const below = navigationRef.getRootState()?.routes.slice(0, -1) ?? []
  const isBelow = (key?: string) => below.some((route) => route.key === key)
  // The welcome screen below may close during a sign-up. Some ways back reset the app to the tabs.
  await untilScreens(({ routes }) => routes.length === 1 || routes.every(({ key }) => isBelow(key)))
  return (await storedSession()).ssoid
}

/** The innermost route that has the focus. */
export const CurrentRoute = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? null) : null

/** Distinguishes two open screens of the same route. */
export const CurrentRouteKey = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.key ?? null) : null
