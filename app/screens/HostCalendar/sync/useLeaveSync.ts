import { StackActions, useNavigation } from '@react-navigation/native'

/** Closes all steps of the connection, and opens the connected calendar after a success. */
export function useLeaveSync() {
  const navigation = useNavigation()
  return (isConnected: boolean) => {
    // A link may have opened the step as the only screen of the stack.
    if (navigation.canGoBack()) navigation.dispatch(StackActions.popToTop())
    if (isConnected) navigation.navigate('SyncedCalScreen' as never)
  }
}
