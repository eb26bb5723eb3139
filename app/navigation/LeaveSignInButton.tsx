/*
 * Handles a press on the close button in two steps: it clears the listing kept in the boards
 * state, then leaves the screen in the way that the route's params ask for.
 */
import { CommonActions, useRoute } from '@react-navigation/native'
import { TouchableOpacity } from 'react-native'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import type { AuthParams } from 'app/screens/Auth/authParams'
import { resetBoardsActiveListing } from 'app/screens/Boards/allBoardsSlice'
import { opacity } from 'app/theme/legacyTheme'
import { Dispatch, GoBack } from './navigationService'

/** Closes the sign-in and sign-up screens, and with them the saving of a listing that led there. */
export function LeaveSignInButton() {
  const dispatch = useDispatch()
  const params = useRoute().params as AuthParams['SignInScreen'] | undefined

  function leave() {
    dispatch(resetBoardsActiveListing())
    // The reset leaves TabStack as the only root route, so a FilterScreen open below the sign-up
    // closes too, while GoBack would return to it.
    if (params?.resetOnBack) {
      Dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'TabStack' }] }))
    } else {
      GoBack()
    }
  }

  return (
    <TouchableOpacity
      role="button"
      aria-label={localized('common.actions.close')}
      activeOpacity={opacity.active}
      hitSlop={12}
      onPress={leave}
    >
      <CloseIcon />
    </TouchableOpacity>
  )
}
