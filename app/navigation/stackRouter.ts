import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
  RouterConfigOptions,
} from '@react-navigation/native'

/**
 * How the app's stacks handle `navigate`, `push` and Back. Form 1 and Form 2 show records 1 and 2 (`recordParam` in
 * screenRoutes.ts); Tabs, Filter and Picker show none. The last screen is on top. `navigate` has `pop: true` unless
 * the table says otherwise. With `pop: false` only the first row changes.
 *
 * | open                           | asked for            | what happens                                         |
 * | ------------------------------ | -------------------- | ---------------------------------------------------- |
 * | Tabs, Form 1, Picker           | Form 1               | closes Picker                                        |
 * | Tabs, Form 1                   | Form 1               | stays, with the new params                           |
 * | Tabs, Form 1, Picker           | Form 2               | opens on top                                         |
 * | Tabs, Form 1, Form 2           | Form 1               | moves to the top, so that Form 2 stays open          |
 * | Tabs, Form 1, Picker, Form 2   | Form 1               | opens again: Back from Picker leads to the first one |
 * | Tabs, Form 1, Picker, Form 2   | Picker               | opens again: the first one belongs to Form 1         |
 * | Tabs, Filter, Form 1           | Filter, or Tabs      | closes all above it, since no record is below it     |
 * | Tabs, Form 1, Picker           | Form 1, `pop: false` | opens again, so that Picker stays open               |
 * | Tabs, Form 1, Picker           | Form 1, no `pop`     | moves to the top, as in React Navigation             |
 * | Tabs, Filter, Picker           | Filter, no `pop`     | opens again, as in React Navigation                  |
 * | Tabs, Form 1; Picker preloaded | Picker               | opens the preloaded one; the library would not       |
 * | Tabs, Form 1                   | `push` of Form 1     | opens again; the library would reuse the first one   |
 * | Tabs, Form 1; Picker closing   | Back from Picker     | nothing: a second tap must not close Form 1          |
 * | Tabs, Picker with a new stack  | Back from that stack | closes Picker                                        |
 */

type State = NavigationState | PartialState<NavigationState>

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (!!route.state && holds(route.state, key)))

type OpenRoute = { name: string; params?: object; pop?: boolean }

function keepOtherRecords<Action extends NavigationAction>(
  { routes }: State,
  action: Action,
  { routeGetIdList: records }: RouterConfigOptions,
): Action {
  if (action.type !== 'NAVIGATE') return action
  const target = action.payload as OpenRoute
  const hasRecord = ({ name }: OpenRoute) => Boolean(records[name])
  const recordOf = ({ name, params }: OpenRoute) => records[name]?.({ params })
  const isOther = (route: OpenRoute) => hasRecord(route) && recordOf(route) !== recordOf(target)
  const targetIndex = routes.findLastIndex(
    (route) => route.name === target.name && recordOf(route) === recordOf(target),
  )
  const above = routes.slice(targetIndex + 1)
  const isOfRecord = routes.slice(0, targetIndex + 1).some(hasRecord)
  const keepsAll = target.pop === false
  const mustStay = isOfRecord && above.some((route) => keepsAll || isOther(route))
  if (targetIndex >= 0 && !mustStay) {
    return keepsAll ? { ...action, payload: { ...target, pop: true } } : action
  }
  const hasOpenedOthers = targetIndex >= 0 && !above.every(isOther)
  return hasOpenedOthers
    ? { ...action, type: 'PUSH' }
    : { ...action, payload: { ...target, pop: false } }
}

/** A stack that has just mounted in the top screen isn't in the state yet, and may contain the key. */
const mayHoldInside = (
  { routes, index = routes.length - 1, routeNames = [] }: State,
  key: string,
) => !routes[index].state && !routeNames.some((name) => key === name || key.startsWith(`${name}-`))

const isSecondBack = (state: State, { type, source }: NavigationAction) =>
  type === 'GO_BACK' && !!source && !holds(state, source) && !mayHoldInside(state, source)

/** Overrides React Navigation's stack router, as the table above says. */
export const stackRouter = <S extends NavigationState, Action extends NavigationAction>(
  original: Router<S, Action>,
): Partial<Router<S, Action>> => ({
  getStateForAction(state, action, options) {
    if (isSecondBack(state, action)) return state
    const next = keepOtherRecords(state, action, options)
    // Without `getId`, a push opens a second screen for the same record.
    const routerOptions = next.type === 'PUSH' ? { ...options, routeGetIdList: {} } : options
    return original.getStateForAction(state, next, routerOptions)
  },
})
