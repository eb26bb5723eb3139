import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { useBooking } from 'app/records/bookings/useBooking'
import type { CustomOfferParams } from 'app/screens/CustomOffer/customOfferParams'
import { withdrawOfferRequest } from 'app/screens/CustomOffer/customOfferSlice'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { useWithdrawScreen } from 'app/screens/ManageBooking/useWithdrawScreen'
import { useWithdrawStrings } from 'app/screens/ManageBooking/useWithdrawStrings'
import { WithdrawForm } from 'app/screens/ManageBooking/WithdrawForm'

const MIN_LENGTH = 5

/** A host withdraws an offered change of a booking, or an invitation to book. */
export function WithdrawOffer() {
  const dispatch = useDispatch()
  const { bookingId, isUpdate } = useRoute<RouteProp<CustomOfferParams, 'WithdrawOffer'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  const { isOther, otherText, reasonToSend, formProps } = useWithdrawScreen({
    form: isUpdate ? 'updateWithdrawal' : 'offerWithdrawal',
    bookingId,
    strings: useWithdrawStrings({ isOffer: true, isInvitationToBook: !isUpdate }),
  })

  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <WithdrawForm
      {...formProps}
      withdrawDisabled={(isOther && otherText.length < MIN_LENGTH) || !booking}
      onPressWithdraw={() =>
        void dispatch(withdrawOfferRequest({ bookingId, reason: reasonToSend, isUpdate }))
      }
    />
  )
}
