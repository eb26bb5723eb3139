/*
 * Builds the account menu from the session, the user's country and two feature switches, and
 * handles taps on its rows. A row with a route navigates; the others are told apart by their id
 * and open the add-space link, sign out or offer another server. Changing the server while signed
 * in is a chain: the dialog's choice starts a logout, and the switch waits until the session has
 * lost its user id.
 */
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { joinNames } from 'app/i18n/labels'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { OpenRoute } from 'app/navigation/navigationService'
import type { Route } from 'app/navigation/routeParams'
import { useGate } from 'app/platform/experiments/useExperiments'
import { settings } from 'app/platform/settings/settings'
import { showDialog } from 'app/platform/views/dialog'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { useLinking } from 'app/services/links/useLinking'
import { getBaseURL, updateDevServer } from 'app/services/server/baseUrl'
import { EncryptedSession } from 'app/services/session/session'
import { selectIsEditSpaceEnabled } from 'app/session/envSelectors'
import { profilesMeIsHostSelector, profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectUserCountry } from 'app/session/userSelectors'
import {
  AccountRowId,
  filterRowItems,
  getProfileDataRows,
  type AccountMenuRow,
} from './accountRows'

/** The rows that the user may see, and what a tap on one does. */
export function useAccountMenu() {
  const dispatch = useDispatch()
  const changeReferrerSource = useTapSource()
  const { openAddSpace } = useLinking()
  const profile = useAppSelector(profilesMeSelector)
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  const country = useAppSelector(selectUserCountry)
  const isEditSpaceEnabled = useAppSelector(selectIsEditSpaceEnabled)
  const adminDebugGate = useGate('mobile_admin_debug')

  /** Signs out first: each server has its own accounts, and the user's token must not reach the other one. */
  function updatedServer(url: string) {
    // Without a session there is nothing to wait for, so the switch happens at once.
    if (!isAuthorized) return updateDevServer(url)
    // Subscribes before the logout is dispatched, so that the emptied session can't be missed.
    // Updates that still carry an ssoid are ignored. The first one without it ends the
    // subscription, so a later, ordinary logout doesn't switch the server again.
    const stop = EncryptedSession.subscribe(({ ssoid }) => {
      if (ssoid) return
      stop()
      updateDevServer(url)
    })
    dispatch(logoutRequest())
  }

  async function onChangeServer() {
    const title = localized('profile_screen.menu_item.change_server')
    const message = localizedWithArgs(
      'profile_screen.alerts.connected_to_server',
      await getBaseURL(),
    )
    await showDialog(title, message, [
      {
        text: localized('common.environments.beta'),
        onPress: () => updatedServer(settings.BETA_URL),
      },
      {
        text: localized('common.environments.alpha'),
        onPress: () => updatedServer(settings.ALPHA_URL),
      },
      { text: localized('common.actions.alerts.cancel'), style: 'cancel' },
    ])
  }

  // The route is checked first, so a row that has one never reaches the checks on its id.
  function onRowPress({ id, isBoards, navigateParams, navigateTo }: AccountMenuRow) {
    if (navigateTo) {
      if (isBoards) changeReferrerSource(referrerSources.AccountBoardsButton)
      const profileName = joinNames(profile?.first_name, profile?.last_name)
      // The menu's own values come after the row's params and win over them: a row with me set to
      // false would still open with true.
      OpenRoute([navigateTo, { ...navigateParams, me: true, profileName }] as Route)
    } else if (id === AccountRowId.AddSpace) {
      // The address is read at the tap, not at render, so a server changed in the meantime is
      // used.
      void getBaseURL().then(openAddSpace)
    } else if (id === AccountRowId.LogOut) {
      changeReferrerSource(referrerSources.AccountLogoutButton)
      dispatch(logoutRequest())
    } else if (id === AccountRowId.ChangeServer) {
      void onChangeServer()
    }
  }

  const rows = getProfileDataRows(isEditSpaceEnabled, adminDebugGate)
  return { rows: filterRowItems(rows, isAuthorized, isHost, country), onRowPress }
}
