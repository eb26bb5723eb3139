import { useDispatch } from 'react-redux'
import type { PhoneChange } from 'app/components/phone/PhoneInput'
import { toNational } from 'app/components/phone/phoneNumbers'
import { getLocalCountry } from 'app/i18n/localCountry'
import { useForm } from 'app/services/forms/useForm'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { authStepperPhoneNumberSelector } from './authSelectors'

/** The phone number form, shared by several screens. `openNextScreen` opens the one that asks for the code. */
export function usePhoneNumber(
  openNextScreen: () => void,
  onSubmitError: (() => void) | null = null,
) {
  const dispatch = useDispatch()
  const isStillFocused = useIsStillFocused()
  const { value, country, isValid } = useAppSelector(authStepperPhoneNumberSelector)
  const form = `phone/${useAppSelector(ssoIdSelector)}` as const
  const { values, updateValues, isDirty, isSubmitting, submitError } = useForm(
    form,
    { phoneNumber: value, country, isValid },
    {
      // A late response must not navigate away from another screen.
      onSaved: () => isStillFocused() && openNextScreen(),
      onSubmitError,
    },
  )
  return {
    ...values,
    isDirty,
    isSubmitting,
    phoneError: submitError,
    setPhoneNumber: (change: PhoneChange) => updateValues(change),
    setPhoneCountry: ({ cca2 }: { cca2: string }) => updateValues({ country: cca2 }),
    clearPhoneNumber: () =>
      updateValues({ phoneNumber: '', country: getLocalCountry(), isValid: false }),
    updateProfilePhoneNumber: (phoneCountryCode?: string) =>
      dispatch(
        updateProfileRequest({
          // Without a code, it is the saved number, which stays as it is.
          phoneNumber: phoneCountryCode
            ? toNational(values.phoneNumber, values.country)
            : values.phoneNumber,
          phoneCountry: values.country,
          phoneCountryCode,
          form,
        }),
      ),
  }
}
