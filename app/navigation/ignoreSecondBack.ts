import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
} from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (!!route.state && holds(route.state, key)))

/**
 * A screen can be touched while it slides out. Whatever closes it there a second time would close the
 * screen below.
 */
export const ignoreSecondBack = <S extends NavigationState, Action extends NavigationAction>(
  original: Router<S, Action>,
): Partial<Router<S, Action>> => ({
  getStateForAction(state, action, options) {
    const isLate = action.type === 'GO_BACK' && !!action.source && !holds(state, action.source)
    return isLate ? state : original.getStateForAction(state, action, options)
  },
})
