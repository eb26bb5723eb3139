import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { useBooking } from 'app/records/bookings/useBooking'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  changeWithdrawReasonText,
  resetWithdrawState,
  setWithdrawReason,
  withdrawBookingRequest,
  withdrawUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { WithdrawReasons } from 'app/screens/ManageBooking/reasons'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { isUpdateWithdrawable } from 'app/screens/ManageBooking/useManageBookingState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { useWithdrawScreen } from 'app/screens/ManageBooking/useWithdrawScreen'
import { useWithdrawStrings } from 'app/screens/ManageBooking/useWithdrawStrings'
import { WithdrawForm } from 'app/screens/ManageBooking/WithdrawForm'

/** A guest takes back a request, or a change of a booking. */
export function WithdrawBooking() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'WithdrawBooking'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  const canWithdrawUpdate = booking !== null && isUpdateWithdrawable(booking)
  const strings = useWithdrawStrings({ isUpdate: canWithdrawUpdate })
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const {
    withdrawReason: reason,
    withdrawReasonText: otherText,
    withdraw: progress,
  } = useManagedBooking(bookingId)

  useWithdrawScreen({
    bookingId,
    title: strings.withdrawHeaderTitle,
    errorText: localized(
      canWithdrawUpdate
        ? 'manage_booking.update_booking.error.withdraw_update'
        : 'bookings.withdraw_update_booking.error.withdraw_booking',
    ),
    progress,
    reset: () => dispatch(resetWithdrawState({ bookingId })),
  })

  const isReasonGiven = reason === WithdrawReasons.Other ? otherText.isValid : !!reason
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  return (
    <WithdrawForm
      withdrawDescription={strings.withdrawDescription}
      withdrawReasonVariants={strings.withdrawReasons}
      withdrawReason={reason}
      onVariantChange={(value) => dispatch(setWithdrawReason({ bookingId, reason: value }))}
      otherText={otherText.value}
      onOtherTextChange={(text) => dispatch(changeWithdrawReasonText({ bookingId, text }))}
      withdrawSubtitle={strings.withdrawSubtitle}
      withdrawDisabled={!isReasonGiven || !booking}
      onPressWithdraw={() =>
        void dispatch(
          canWithdrawUpdate
            ? withdrawUpdateRequest({ bookingId, ssoId })
            : withdrawBookingRequest({ bookingId }),
        )
      }
      isLoading={progress.isProcessing}
      buttonTitle={strings.withdrawButtonTitle}
    />
  )
}
