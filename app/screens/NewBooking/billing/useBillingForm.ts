import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { convertLocaleCodeToShort } from 'app/i18n/locale'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { BillingFormSubject$ } from 'app/screens/NewBooking/checkout/BillingFormSubject'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import { selectBillingAddressData } from 'app/screens/NewBooking/feesSelectors'
import {
  createBillingRequest,
  updateBillingForm,
  updateBillingRequest,
  updateGuestBillingForOfferReview,
} from 'app/screens/NewBooking/feesSlice'
import { selectSpaceCountryStatus } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { getSpaceCountryStatusRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { getFormattedCountry } from 'app/services/addresses/countries'
import { useSubject } from 'app/services/state/useSubject'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { SubmitBillingFormSubject$ } from './SubmitBillingFormSubject'
import { validateForm, type BillingValues } from './validateBillingForm'

const fields = ['street', 'unit', 'city', 'state', 'country', 'zip'] as const

/** What is typed, and its way to the server. The Save button in the header sends it. */
export function useBillingForm() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<NewBookingParams, 'BillingFormScreen'>>()
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const profile = useAppSelector(selectBillingAddressData)
  const ownSpaces = useAppSelector(selectSpaceCountryStatus)
  const language = convertLocaleCodeToShort(useUserLocale())

  const [typed, setTyped] = useState(
    () => Object.fromEntries(fields.map((name) => [name, profile[name] ?? ''])) as BillingValues,
  )
  // A host's bills go to the country of their spaces, which may arrive after the form has opened.
  const hostCountry = ownSpaces.spaces?.at(0)?.country
  const values = { ...typed, country: typed.country || hostCountry || '' }
  const country = getFormattedCountry(language, values.country)
  const isFormDirty = fields.some((name) => values[name] !== profile[name])

  useEffect(() => {
    dispatch(getSpaceCountryStatusRequest(undefined))
  }, [dispatch])

  // The form of another booking may lie below.
  const isFocused = useIsFocused()
  const isSent = useRef(false)
  const [isSaved, setIsSaved] = useState(false)
  useSubject(BillingFormSubject$, () => {
    if (!isSent.current) return
    setIsSaved(true)
    const bookingId = params?.offeredBookingId
    if (bookingId) dispatch(updateGuestBillingForOfferReview({ bookingId }))
  })
  useRunWhileFocused(() => {
    if (isSaved) navigation.goBack()
  }, [isSaved])

  useSubject(SubmitBillingFormSubject$, () => {
    if (!isFocused || !validateForm(values, getFormattedCountry('en', values.country))) return
    isSent.current = true
    const billingPayload = { ...values, obj_state: 'ACTIVE', type: 'BILLING' }
    if (profile._id) {
      const feeProfileId = profile._id
      const update = { ...billingPayload, sso_id: ssoId }
      dispatch(updateBillingRequest({ feeProfileId, billingPayload: update }))
    } else {
      dispatch(createBillingRequest({ ssoId, billingPayload }))
    }
  })
  useEffect(() => {
    if (isFocused) dispatch(updateBillingForm({ isFormDirty }))
  }, [dispatch, isFocused, isFormDirty])

  return {
    values,
    country,
    state: country?.zones?.find(({ code }) => code === values.state),
    isCountryFixed: Boolean(hostCountry),
    change: (changes: Partial<BillingValues>) => setTyped((latest) => ({ ...latest, ...changes })),
  }
}
