import { useDispatch } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { hidePhoneNumber } from 'app/components/phone/phoneNumbers'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectVerificationErrorMessage } from 'app/session/userSelectors'
import {
  resetProfileCodeCheckVerification,
  resetProfileVerification,
  verifyProfile,
  verifyProfileCode,
} from 'app/session/userSlice'
import { authStepperCodeSelector } from './authSelectors'
import { changeCode, clearAuthStepperFields } from './authStepperSlice'
import { CODE_LENGTH } from './parseCode'
import { useStepId } from './useStepId'

/**
 * The form for the code that confirms a phone number, shared by several screens. The code stays in the store until a
 * screen clears it.
 */
export function usePhoneNumberConfirmation(openNextScreen?: () => void) {
  const dispatch = useDispatch()
  const isStillFocused = useIsStillFocused()
  const profile = useAppSelector(profilesMeSelector)
  const code = useAppSelector(authStepperCodeSelector)
  const codeError = useAppSelector(selectVerificationErrorMessage)

  /** A late response must not navigate away from another screen. */
  const askedBy = useStepId(() => {
    if (isStillFocused()) openNextScreen?.()
  })

  const verifyPhoneCode = (enteredCode = code.value) =>
    void dispatch(
      verifyProfileCode({
        updateProfile: true,
        method: 'phone',
        code: enteredCode,
        askedBy,
        showErrorMessage: true,
      }),
    )

  function setVerifyCode(text: string) {
    if (codeError) dispatch(resetProfileCodeCheckVerification())
    dispatch(changeCode(text))
    if (text.length === CODE_LENGTH) verifyPhoneCode(text)
  }

  // Must be stable: screens call it in an effect on mount, and a new function would send another text message.
  const requestCode = useStableCallback<void>(
    () => void dispatch(verifyProfile({ method: 'phone', askedBy })),
  )
  /** If this fails, the form stays open: the first code may still arrive. */
  const resendCode = () => void dispatch(verifyProfile({ method: 'phone' }))

  const clearFields = useStableCallback<void>(() => {
    dispatch(clearAuthStepperFields())
    dispatch(resetProfileVerification())
  })

  return {
    verifyPhoneCode,
    setVerifyCode,
    requestCode,
    resendCode,
    clearFields,
    hiddenPhoneNumber: hidePhoneNumber(profile?.phone_formatted),
    codeError,
  }
}
