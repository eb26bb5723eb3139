/*
 * Renders the stack of the Account tab, whose routes depend on whether the signed-in user is a
 * host. A fromSearch parameter on the tab's own route is handed down to the board screen.
 */
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { boardsRoutes } from 'app/screens/Boards/boardsRoutes'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { TabRoutes } from './navigationService'
import { RouteStack } from './RouteStack'
import { pickRoutes } from './screenRoutes'
import { useTabPressListener } from './useTabPressListener'

export const accountStackRoutes = pickRoutes(accountRoutes, [
  'AccountScreen',
  'ViewProfileDetailsScreen',
  'AdminDebugScreen',
])

type Props = { route: { params?: { fromSearch?: boolean } } }

/** Hosts have no Boards tab, so their boards are here. */
export function AccountStack({ route }: Props) {
  useTabPressListener(TabRoutes.Account)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  // Missing params give false, never undefined.
  const initialParams = { fromSearch: route.params?.fromSearch === true }
  // Copies the route instead of changing the shared table. It has to be spread after boardsRoutes
  // to take effect.
  const BoardScreen = { ...boardsRoutes.BoardScreen, initialParams }
  return (
    <RouteStack
      routes={isHost ? { ...accountStackRoutes, ...boardsRoutes, BoardScreen } : accountStackRoutes}
    />
  )
}
