import { CommonActions, StackActions, useNavigation } from '@react-navigation/native'

/** Closes or replaces exactly this screen, even if another one has opened above it, as during a sign-in. */
export function useOwnRoute() {
  const navigation = useNavigation()
  const dispatch = (action: CommonActions.Action | ReturnType<typeof StackActions.replace>) =>
    navigation.dispatch((state) => ({ ...action, target: state.key }))
  return {
    close: () => dispatch(CommonActions.goBack()),
    replace: (name: string, params?: object) => dispatch(StackActions.replace(name, params)),
  }
}
