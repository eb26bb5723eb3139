import { CommonActions, StackActions, useNavigation } from '@react-navigation/native'

/** Leaves exactly this screen: a sign-in may open another one above it before it has ended. */
export function useOwnRoute() {
  const navigation = useNavigation()
  const dispatch = (action: CommonActions.Action | ReturnType<typeof StackActions.replace>) =>
    navigation.dispatch((state) => ({ ...action, target: state.key }))
  return {
    close: () => dispatch(CommonActions.goBack()),
    replace: (name: string, params?: object) => dispatch(StackActions.replace(name, params)),
  }
}
