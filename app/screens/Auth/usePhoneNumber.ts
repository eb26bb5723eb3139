import { useDispatch } from 'react-redux'
import type { PhoneChange } from 'app/components/phone/PhoneInput'
import { getLocalCountry } from 'app/i18n/localCountry'
import { useForm } from 'app/services/forms/useForm'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { authStepperPhoneNumberSelector } from './authSelectors'

/** What every screen does that asks for a phone number. `leadOn` opens the one that asks for its code. */
export function usePhoneNumber(leadOn: () => void, onSubmitError: (() => void) | null = null) {
  const dispatch = useDispatch()
  const isShown = useIsStillFocused()
  const { value, country, isValid } = useAppSelector(authStepperPhoneNumberSelector)
  const form = `phone/${useAppSelector(ssoIdSelector)}` as const
  const { values, updateValues, isDirty, isSubmitting, submitError } = useForm(
    form,
    { phoneNumber: value, country, isValid },
    {
      // A late answer must not call the user away from another screen.
      onSaved: () => isShown() && leadOn(),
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
          phoneNumber: values.phoneNumber,
          phoneCountry: values.country,
          phoneCountryCode,
          form,
        }),
      ),
  }
}
