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
import { useStepId } from './useStepId'

const CODE_LENGTH = 4

/**
 * What every screen does that asks for the code of a phone number. `leadOn` opens the screen after it; what
 * is typed stays in the store until a screen clears it.
 */
export function usePhoneNumberConfirmation(leadOn?: () => void) {
  const dispatch = useDispatch()
  const isShown = useIsStillFocused()
  const profile = useAppSelector(profilesMeSelector)
  const code = useAppSelector(authStepperCodeSelector)
  const codeError = useAppSelector(selectVerificationErrorMessage)

  /** A late answer must not call the user away from another screen. */
  const askedBy = useStepId(() => {
    if (isShown()) leadOn?.()
  })

  const verifyPhoneCode = (typed = code.value) =>
    void dispatch(
      verifyProfileCode({
        updateProfile: true,
        method: 'phone',
        code: typed,
        askedBy,
        showErrorMessage: true,
      }),
    )

  function setVerifyCode(text: string) {
    if (codeError) dispatch(resetProfileCodeCheckVerification())
    dispatch(changeCode(text))
    if (text.length === CODE_LENGTH) verifyPhoneCode(text)
  }

  // Screens ask for a code when they open: another function would send another text message.
  const resendCode = useStableCallback<void>(
    () => void dispatch(verifyProfile({ method: 'phone', askedBy })),
  )

  const clearFields = useStableCallback<void>(() => {
    dispatch(clearAuthStepperFields())
    dispatch(resetProfileVerification())
  })

  return {
    verifyPhoneCode,
    setVerifyCode,
    resendCode,
    clearFields,
    hiddenPhoneNumber: hidePhoneNumber(profile?.phone_formatted),
    codeError,
  }
}
