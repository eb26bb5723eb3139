import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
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
 * A screen can be touched while it slides out. Whatever closes it there a second time would close the
 * screen below.
 */
const isSecondBack = (state: State, { type, source }: NavigationAction) =>
  type === 'GO_BACK' && !!source && !holds(state, source)

/** What the stacks do otherwise than the library's own. */
export const stackRouter = <S extends NavigationState, Action extends NavigationAction>(
  original: Router<S, Action>,
): Partial<Router<S, Action>> => ({
  getStateForAction: (state, action, options) =>
    isSecondBack(state, action)
      ? state
      : original.getStateForAction(state, openDrawnAhead(state, action), options),
})
