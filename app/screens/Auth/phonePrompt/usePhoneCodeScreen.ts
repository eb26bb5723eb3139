import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { authStepperCodeSelector } from 'app/screens/Auth/authSelectors'
import { clearVerificationCode } from 'app/screens/Auth/authStepperSlice'
import { usePhoneNumberConfirmation } from 'app/screens/Auth/usePhoneNumberConfirmation'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  selectIsVerificationLoading,
  selectShouldContactSupportShow,
} from 'app/session/userSelectors'
import {
  resetProfileCodeCheckVerification,
  resetVerifyCodeFailCounter,
} from 'app/session/userSlice'

/** Requests a code when the screen opens, and opens `ContactSupportScreen` after too many requests or wrong codes. */
export function usePhoneCodeScreen(getNextScreen: () => void) {
  const dispatch = useDispatch()
  const code = useAppSelector(authStepperCodeSelector)
  const isChecking = useAppSelector(selectIsVerificationLoading)
  const shouldContactSupport = useAppSelector(selectShouldContactSupportShow)
  const phone = usePhoneNumberConfirmation(getNextScreen)
  const { requestCode } = phone

  useEffect(() => {
    const reset = () => {
      dispatch(resetProfileCodeCheckVerification())
      dispatch(clearVerificationCode())
      dispatch(resetVerifyCodeFailCounter())
    }
    // A code that was entered in another form may have been rejected after that was closed.
    reset()
    requestCode()
    return reset
  }, [requestCode, dispatch])

  useEffect(() => {
    if (shouldContactSupport) Navigate('ContactSupportScreen')
  }, [shouldContactSupport])

  return { ...phone, code: code.value, canVerify: code.isValid && !isChecking }
}
