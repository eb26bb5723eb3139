import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import type { GivenParams, Route, RouteName } from './routeParams'

/** The app's one navigation container. Until it is drawn, every call below does nothing. */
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

/** Lets every navigator that the params name return to a screen it already holds. */
const returning = (params: Nested): object =>
  params.screen
    ? { ...params, pop: true, ...(params.params && { params: returning(params.params) }) }
    : params

type State = NavigationState | PartialState<NavigationState>

/** The navigators that are open one inside the other, the innermost first. */
const openNavigators = (state?: State): State[] =>
  state
    ? [...openNavigators(state.routes[state.index ?? state.routes.length - 1].state), state]
    : []

/**
 * Several tabs know the same screens. The open navigator comes first, then those around it, then
 * those that a screen above the tabs covers. The library looks through all others.
 */
function findNavigator(name: string) {
  const root = navigationRef.getRootState()
  const covered = root?.routes.slice(0, -1).reverse() ?? []
  const navigators = [root, ...covered.map(({ state }) => state)].flatMap(openNavigators)
  return navigators.find(({ routeNames }) => routeNames?.includes(name))?.key
}

/** Opens a route that was named earlier. Without `pop` it closes nothing of the screen's record for that. */
export function OpenRoute([name, params]: Route, pop = true) {
  if (!navigationRef.isReady()) return
  const given = returning((params as Nested | undefined) ?? { deeplinkID: null })
  Dispatch({
    ...CommonActions.navigate(name, given, { pop }),
    target: findNavigator(name),
  })
}

/**
 * Opens a screen by its name, wherever it is registered. A stack that holds it returns to it and
 * hands it the new params. A screen inside a navigator can be given as {screen, params}.
 */
export const Navigate = <Name extends RouteName>(name: Name, ...params: GivenParams<Name>) =>
  OpenRoute([name, ...params] as unknown as Route)

export function GoBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

export const Replace = <Name extends RouteName>(name: Name, ...[params]: GivenParams<Name>) =>
  Dispatch(StackActions.replace(name, params))

/** Whoever came by a link has no screen to go back to, and finds the tabs. */
export function GoBackOrTabs() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
  else Replace('TabStack')
}

/** Closes every screen but a sign-up, with all that was entered in it, and opens the home screen. */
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

/** Waits until the open screens are as they should be. */
const untilScreens = (areSo: (state: State) => boolean) =>
  new Promise<void>((resolve) => {
    const look = () => {
      const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
      if (!state || !areSo(state)) return
      stop()
      resolve()
    }
    const stop = navigationRef.addListener('state', look)
    look()
  })

/** Waits for a tab that is drawn only for some users. */
export const untilRouteExists = (name: string) => untilScreens((state) => holds(state, name))

/** Waits until a screen above the tabs is closed, covered or replaced. */
export const untilRouteIsLeft = (name: string) =>
  untilScreens(({ routes }) => routes.at(-1)?.name !== name)

/** Lets the user sign in, or up, over the open screens; ends when they are back there, signed in or not. */
export async function visitSignIn(name: 'SignInScreen' | 'SignUpScreen' = 'SignInScreen') {
  if (!navigationRef.isReady()) return
  Navigate(name)
  const below = navigationRef.getRootState()?.routes.slice(0, -1) ?? []
  const isBelow = (key?: string) => below.some((route) => route.key === key)
  // The welcome screen closes below the steps of a sign-up. Some ways back open the tabs anew.
  await untilScreens(({ routes }) => routes.length === 1 || routes.every(({ key }) => isBelow(key)))
}

/** The innermost route that has the focus. */
export const CurrentRoute = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? null) : null

/** Tells apart two screens that the same route shows. */
export const CurrentRouteKey = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.key ?? null) : null
