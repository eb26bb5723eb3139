import { useRoute, type RouteProp } from '@react-navigation/native'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { convertLocaleCodeToShort } from 'app/i18n/locale'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectBillingAddressData } from 'app/records/fees/feesSelectors'
import { createBillingRequest, updateBillingRequest } from 'app/records/fees/feesSlice'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { selectSpaceCountryStatus } from 'app/screens/NewBooking/spaceCountrySlice'
import { getFormattedCountry } from 'app/services/addresses/countries'
import { useFormValues } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { validateForm, type BillingValues } from './validateBillingForm'

const fields = ['street', 'unit', 'city', 'state', 'country', 'zip'] as const

/** The values of the billing form and their submit function, for the form and for the Save button in its header. */
export function useBillingForm() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<NewBookingParams, 'BillingFormScreen'>>()
  const offeredBookingId = params?.offeredBookingId
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const profile = useAppSelector(selectBillingAddressData)
  const ownSpaces = useAppSelector(selectSpaceCountryStatus)
  const language = convertLocaleCodeToShort(useUserLocale())

  // Another booking's form may be open below this one, so each has a key of its own.
  const form = `billingAddress/${offeredBookingId ?? ssoId}` as const
  const stored = Object.fromEntries(fields.map((name) => [name, profile[name] ?? '']))
  const { updateValues, changes, ...formState } = useFormValues(form, stored as BillingValues)
  // The billing country of a host is that of their spaces, which may load after the form has opened.
  const hostCountry = ownSpaces.spaces?.at(0)?.country
  const values = { ...formState.values, country: formState.values.country || hostCountry || '' }
  const country = getFormattedCountry(language, values.country)

  function save() {
    if (!validateForm(values, getFormattedCountry('en', values.country))) return
    // The loader replaces the fields, and Android leaves the keyboard of a removed field open.
    Keyboard.dismiss()
    const billingPayload = { ...values, obj_state: 'ACTIVE', type: 'BILLING' }
    const { _id: feeProfileId } = profile
    if (feeProfileId) {
      const update = { ...billingPayload, sso_id: ssoId }
      dispatch(
        updateBillingRequest({ feeProfileId, billingPayload: update, form, offeredBookingId }),
      )
    } else {
      dispatch(createBillingRequest({ billingPayload, form, offeredBookingId }))
    }
  }

  return {
    form,
    values,
    country,
    state: country?.zones?.find(({ code }) => code === values.state),
    isCountryFixed: Boolean(hostCountry),
    /** Always true for an incomplete address: Save then shows what is missing. */
    isDirty: Object.keys(changes).length > 0 || !profile.has_full_address,
    change: updateValues,
    save,
  }
}
