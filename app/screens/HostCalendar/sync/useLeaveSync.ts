import { StackActions, useNavigation } from '@react-navigation/native'

/** Closes the steps of the connection; the calendar comes back, or the connected one above it. */
export function useLeaveSync() {
  const navigation = useNavigation()
  return (isConnected: boolean) => {
    // A link may have opened the step in an empty stack.
    if (navigation.canGoBack()) navigation.dispatch(StackActions.popToTop())
    if (isConnected) navigation.navigate('SyncedCalScreen' as never)
  }
}
