import { useDispatch } from 'react-redux'
import type { PhoneChange } from 'app/components/phone/PhoneInput'
import { getLocalCountry } from 'app/i18n/localCountry'
import { useForm } from 'app/services/forms/useForm'
import { useIsShown } from 'app/services/state/useIsShown'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { authStepperPhoneNumberSelector } from './authSelectors'

/** What every screen does that asks for a phone number. `leadOn` opens the one that asks for its code. */
export function usePhoneNumber(leadOn: () => void, tellRefusal: (() => void) | null = null) {
  const dispatch = useDispatch()
  const isShown = useIsShown()
  const { value, country, isValid } = useAppSelector(authStepperPhoneNumberSelector)
  const form = `phone/${useAppSelector(ssoIdSelector)}` as const
  const { words, type, hasTyped, isSending, refusal } = useForm(
    form,
    { phoneNumber: value, country, isValid },
    {
      // A late answer must not call the user away from another screen.
      onStored: () => isShown() && leadOn(),
      tellRefusal,
    },
  )
  return {
    ...words,
    hasTyped,
    isSending,
    phoneError: refusal,
    setPhoneNumber: (change: PhoneChange) => type(change),
    setPhoneCountry: ({ cca2 }: { cca2: string }) => type({ country: cca2 }),
    clearPhoneNumber: () => type({ phoneNumber: '', country: getLocalCountry(), isValid: false }),
    updateProfilePhoneNumber: (phoneCountryCode?: string) =>
      dispatch(
        updateProfileRequest({
          phoneNumber: words.phoneNumber,
          phoneCountry: words.country,
          phoneCountryCode,
          form,
        }),
      ),
  }
}
