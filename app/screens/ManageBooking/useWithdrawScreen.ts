import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { GoBack } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { explainChange } from 'app/records/bookings/explainChange'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { WithdrawReasons } from './reasons'
import { useShowBookingError } from './useShowBookingError'
import type { useWithdrawStrings } from './useWithdrawStrings'

type Options = {
  form: 'withdrawal' | 'updateWithdrawal' | 'offerWithdrawal'
  bookingId: string
  strings: ReturnType<typeof useWithdrawStrings>
}

/**
 * The form of a screen that withdraws something. The screen closes after a successful withdrawal, and stays open
 * after an error.
 */
export function useWithdrawScreen({ form, bookingId, strings }: Options) {
  const { withdrawHeaderTitle: title, withdrawReasons: reasons } = strings
  const navigation = useNavigation()
  const showError = useShowBookingError(bookingId, GoBack)
  const booking = useAppSelector((state) => selectBooking(state, bookingId))
  const [opened, setOpened] = useState(booking)
  if (!opened && booking) setOpened(booking)
  const initialValues = { reason: reasons[0].value, otherText: '' }
  const { values, updateValues, isSubmitting, isSaved } = useForm(
    `${form}/${bookingId}`,
    initialValues,
    {
      // The booking may have been refetched before the withdrawal was sent, and rejected.
      onSubmitError: (reason) => showError((booking && explainChange(opened, booking)) || reason),
    },
  )

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  useRunWhileFocused(() => {
    if (isSaved) GoBack()
  }, [isSaved])

  // The stored reason may be one for withdrawing an offer, which is no option for a later change.
  const { value: reason } = reasons.find(({ value }) => value === values.reason) ?? reasons[0]
  const { otherText } = values
  const isOther = reason === WithdrawReasons.Other
  return {
    isOther,
    otherText,
    reasonToSend: isOther ? otherText : reason,
    /** Props of the `WithdrawForm`. */
    formProps: {
      withdrawDescription: strings.withdrawDescription,
      withdrawReasonVariants: reasons,
      withdrawReason: reason,
      onVariantChange: (chosen: string) => updateValues({ reason: chosen }),
      otherText,
      onOtherTextChange: (text: string) => updateValues({ otherText: text }),
      withdrawSubtitle: strings.withdrawSubtitle,
      isLoading: isSubmitting,
      buttonTitle: strings.withdrawButtonTitle,
    },
  }
}
