import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
  RouterConfigOptions,
} from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (!!route.state && holds(route.state, key)))

type OpenRoute = { name: string; params?: object; pop?: boolean }

/**
 * An open screen is returned to, which closes all above it: the library does so where it is told to `pop`.
 * Here it is told otherwise
 * - where that would close the screens of another record, or any where it is told not to `pop`. The screen
 *   then comes to the front; but one that has opened others opens a second time, as they lead back to it. So
 *   does one without a record, unless it lies below all records, as the tabs do;
 * - where the screen isn't open: one that was drawn ahead would stay closed.
 */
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
  const place = routes.findLastIndex(
    (route) => route.name === target.name && recordOf(route) === recordOf(target),
  )
  const above = routes.slice(place + 1)
  const isOfRecord = routes.slice(0, place + 1).some(hasRecord)
  const keepsAll = target.pop === false
  const mustStay = isOfRecord && above.some((route) => keepsAll || isOther(route))
  if (place >= 0 && !mustStay) {
    return keepsAll ? { ...action, payload: { ...target, pop: true } } : action
  }
  const hasOpenedOthers = place >= 0 && !above.every(isOther)
  return hasOpenedOthers
    ? { ...action, type: 'PUSH' }
    : { ...action, payload: { ...target, pop: false } }
}

/** A navigator that has just opened inside the front screen has not told yet which screens it holds. */
const mayHoldInside = (
  { routes, index = routes.length - 1, routeNames = [] }: State,
  key: string,
) => !routes[index].state && !routeNames.some((name) => key === name || key.startsWith(`${name}-`))

/**
 * A screen can be touched while it slides out. Whatever closes it there a second time would close the
 * screen below.
 */
const isSecondBack = (state: State, { type, source }: NavigationAction) =>
  type === 'GO_BACK' && !!source && !holds(state, source) && !mayHoldInside(state, source)

/** What the stacks do otherwise than the library's own. */
export const stackRouter = <S extends NavigationState, Action extends NavigationAction>(
  original: Router<S, Action>,
): Partial<Router<S, Action>> => ({
  getStateForAction(state, action, options) {
    if (isSecondBack(state, action)) return state
    const next = keepOtherRecords(state, action, options)
    // What is pushed is a further screen, also for a record that has one.
    const own = next.type === 'PUSH' ? { ...options, routeGetIdList: {} } : options
    return original.getStateForAction(state, next, own)
  },
})
