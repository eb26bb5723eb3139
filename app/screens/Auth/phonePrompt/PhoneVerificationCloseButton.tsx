import { StackActions } from '@react-navigation/native'
import { Dispatch } from 'app/navigation/navigationService'
import { CloseIconAction } from 'app/screens/Auth/stepper/CloseIconAction'

/** Closes every screen of the phone verification at once. */
export const PhoneVerificationCloseButton = () => (
  <CloseIconAction goBack={() => Dispatch(StackActions.popToTop())} />
)
