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

/** The library never opens a screen drawn ahead when it is told to return to an open one first. */
function openDrawnAhead<Action extends NavigationAction>(state: State, action: Action): Action {
  if (action.type !== 'NAVIGATE') return action
  const { name } = action.payload as { name: string }
  const isOpen = state.routes.some((route) => route.name === name)
  return isOpen ? action : { ...action, payload: { ...action.payload, pop: false } }
}

/**
 * An open screen is returned to. One that a former record has opened would show that record again, and
 * makes way for its like.
 */
function closeFormer<S extends NavigationState>(
  state: S,
  { type, payload }: NavigationAction,
  { routeGetIdList: records }: RouterConfigOptions,
): S {
  const { name } = (payload ?? {}) as { name?: string }
  if (type !== 'NAVIGATE' || !name || records[name]) return state
  const findRecord = (place: number) =>
    state.routes.slice(0, place + 1).findLast((route) => records[route.name])
  const place = state.routes.findLastIndex((route) => route.name === name)
  const record = findRecord(place)
  if (!record || record === findRecord(state.index)) return state
  const routes = state.routes.filter((_route, index) => index !== place)
  return { ...state, routes, index: state.index - 1 }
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
    const left = closeFormer(state, action, options)
    return original.getStateForAction(left, openDrawnAhead(left, action), options)
  },
})
