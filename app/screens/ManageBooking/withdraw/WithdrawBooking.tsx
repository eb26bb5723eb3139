/*
 * Connects the withdrawal form to the store for one booking. `isUpdate` from the route picks the
 * form's name, the texts and the action, and these three must agree on what is withdrawn. The form
 * hook turns the input into `reasonToSend`, the button dispatches it, and the hook closes the
 * screen once the form is saved.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { useBooking } from 'app/records/bookings/useBooking'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  withdrawBookingRequest,
  withdrawUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { hasMinLength } from 'app/screens/ManageBooking/reasons'
import { useWithdrawScreen } from 'app/screens/ManageBooking/useWithdrawScreen'
import { useWithdrawStrings } from 'app/screens/ManageBooking/useWithdrawStrings'
import { WithdrawForm } from 'app/screens/ManageBooking/WithdrawForm'

/** Lets a guest withdraw a request, or a change of a booking. */
export function WithdrawBooking() {
  const dispatch = useDispatch()
  const { bookingId, isUpdate } =
    useRoute<RouteProp<ManageBookingParams, 'WithdrawBooking'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  // The two names keep the input for a request apart from that for a later change of the same
  // booking.
  const { isOther, otherText, reasonToSend, formProps } = useWithdrawScreen({
    form: isUpdate ? 'updateWithdrawal' : 'withdrawal',
    bookingId,
    strings: useWithdrawStrings({ isUpdate }),
  })
  const withdraw = isUpdate ? withdrawUpdateRequest : withdrawBookingRequest

  // A failed reload doesn't replace the form while a booking is held.
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  // With the Other reason the typed text is what gets sent, so it must not be empty. Until the
  // booking is there, the form is visible but its button is disabled.
  return (
    <WithdrawForm
      {...formProps}
      withdrawDisabled={(isOther && !hasMinLength(otherText, 1)) || !booking}
      onPressWithdraw={() => void dispatch(withdraw({ bookingId, reason: reasonToSend }))}
    />
  )
}
