import { CommonActions, useRoute } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { Dispatch, GoBack } from 'app/navigation/navigationService'
import { resetBoardsActiveListing } from 'app/records/boards/allBoardsSlice'
import type { AuthParams } from 'app/screens/Auth/authParams'

/** Closes the sign-in or sign-up screen. If saving a listing has led there, that is cancelled, too. */
export function LeaveSignInButton() {
  const dispatch = useDispatch()
  const params = useRoute().params as AuthParams['SignInScreen'] | undefined

  function leave() {
    dispatch(resetBoardsActiveListing())
    if (params?.resetOnBack) {
      Dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'TabStack' }] }))
    } else {
      GoBack()
    }
  }

  return <CloseButton onPress={leave} />
}
