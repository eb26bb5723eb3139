import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { PhoneChange } from 'app/components/phone/PhoneInput'
import { hidePhoneNumber } from 'app/components/phone/phoneNumbers'
import { useStepId } from 'app/session/useStepId'
import {
  resetProfileCodeCheckVerification,
  resetProfileVerification,
  verifyProfile,
  verifyProfileCode,
} from 'app/session/userSlice'
import { authStepperCodeSelector, authStepperPhoneNumberSelector } from './authSelectors'
import {
  changeCode,
  changePhoneNumber,
  changePhoneNumberCallingCode,
  changePhoneNumberCountry,
  clearAuthStepperFields,
} from './authStepperSlice'
import { useIsShown } from 'app/services/state/useIsShown'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { profilesMeSelector, selectProfilePhoneErrorMessage } from 'app/session/profileSelectors'
import { setPhoneErrorMessage, updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectVerificationErrorMessage } from 'app/session/userSelectors'

const CODE_LENGTH = 4

/**
 * What every screen does that asks for a phone number or for its code. `leadOn` opens the screen after
 * it; what is typed stays in the store until a screen clears it.
 */
export function usePhoneNumberConfirmation(leadOn?: () => void) {
  const dispatch = useDispatch()
  const isShown = useIsShown()
  const profile = useAppSelector(profilesMeSelector)
  const phoneNumber = useAppSelector(authStepperPhoneNumberSelector)
  const code = useAppSelector(authStepperCodeSelector)
  const phoneError = useAppSelector(selectProfilePhoneErrorMessage)
  const codeError = useAppSelector(selectVerificationErrorMessage)

  useEffect(() => () => void dispatch(setPhoneErrorMessage('')), [dispatch])

  /** A late answer must not call the user away from another screen. */
  const askedBy = useStepId(() => {
    if (isShown()) leadOn?.()
  })

  function setPhoneCountry({ cca2, callingCode }: { cca2: string; callingCode: string[] }) {
    dispatch(setPhoneErrorMessage(''))
    dispatch(changePhoneNumberCountry(cca2))
    dispatch(changePhoneNumberCallingCode(callingCode[0]))
  }

  function setPhoneNumber(change: PhoneChange) {
    dispatch(setPhoneErrorMessage(''))
    dispatch(changePhoneNumber(change))
  }

  function updateProfilePhoneNumber(phoneCountryCode?: string) {
    if (!phoneNumber.callingCode && phoneCountryCode) {
      dispatch(changePhoneNumberCallingCode(phoneCountryCode))
    }
    dispatch(
      updateProfileRequest({
        phoneNumber: phoneNumber.value,
        phoneCountry: phoneNumber.country,
        phoneCountryCode,
        askedBy,
      }),
    )
  }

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
  const resendCode = useUnchangingHandler<void>(
    () => void dispatch(verifyProfile({ method: 'phone', askedBy })),
  )

  const clearFields = useUnchangingHandler<void>(() => {
    dispatch(clearAuthStepperFields())
    dispatch(resetProfileVerification())
  })

  return {
    setPhoneCountry,
    setPhoneNumber,
    updateProfilePhoneNumber,
    verifyPhoneCode,
    setVerifyCode,
    resendCode,
    clearFields,
    hiddenPhoneNumber: hidePhoneNumber(profile?.phone_formatted),
    phoneError,
    codeError,
  }
}
