/*
 * Turns the state of a booking into its menu rows. `useManageBookingState` supplies a table of
 * actions for each side, the status picks the entry, and `buttons` maps each action to the
 * component that draws it. Separately, when the screen gains focus, a guest's past booking may
 * trigger a request that finds out whether a review is owed.
 */
import { useCallback, type ComponentType } from 'react'
import { useDispatch } from 'react-redux'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { selectHasPendingReview } from 'app/screens/Account/reviewsSlice'
import type { BookingAction } from 'app/screens/ManageBooking/bookingActions'
import { useManageBookingState } from 'app/screens/ManageBooking/useManageBookingState'
import { getProfileTransactRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  BookingDetailsButton,
  CancelButton,
  CancelDetailsButton,
  CustomOfferButton,
  InviteToBookButton,
  InvoiceButton,
  ManagePaymentsButton,
  ReferralButton,
  ReviewButton,
  SupportButton,
  UpdateBookingButton,
  UpdatePaymentButton,
  WithdrawUpdateButton,
  type ActionButtonProps,
} from './actionButtons'

/**
 * The `Record` type demands an entry for each action, so a new `BookingAction` doesn't compile
 * until it has a button here. Two actions share `InviteToBookButton`, which picks its label by
 * status.
 */
const buttons: Record<BookingAction, ComponentType<ActionButtonProps>> = {
  UpdatePayment: UpdatePaymentButton,
  LeaveReview: ReviewButton,
  WithdrawUpdate: WithdrawUpdateButton,
  CancellationDetails: CancelDetailsButton,
  CancelBooking: CancelButton,
  ContactSupport: SupportButton,
  UpdateBooking: UpdateBookingButton,
  CustomOffer: CustomOfferButton,
  Referral: ReferralButton,
  BookingDetails: BookingDetailsButton,
  Receipt: InvoiceButton,
  ManagePayments: ManagePaymentsButton,
  InviteToBook: InviteToBookButton,
  EditOffer: InviteToBookButton,
}

type Props = Pick<ActionButtonProps, 'bookingId' | 'isGuest' | 'isInstantBooking'> & {
  booking: BookingBundle
}

/** What the user can do with the booking now. */
export function ManageBookingActions({ booking, bookingId, isGuest, isInstantBooking }: Props) {
  const dispatch = useDispatch()
  const hasPendingReview = useAppSelector(selectHasPendingReview)
  const { status, guestActions, hostActions } = useManageBookingState(booking)

  // Only the server knows whether the guest owes a review. Its last response may be from before the event.
  const mayOweReview = isGuest && status === BookingStatus.Executed && !hasPendingReview
  // Once a review is known to be pending, `mayOweReview` turns false and the request isn't
  // repeated.
  const checkReviews = useCallback(() => {
    if (mayOweReview) dispatch(getProfileTransactRequest())
  }, [dispatch, mayOweReview])
  useOnScreenFocus(checkReviews)

  // The entries are functions, called only for the current status. A status without an entry gives
  // an empty menu, not an error.
  const actions = (isGuest ? guestActions : hostActions)[status]?.() ?? []
  return actions.map((action) => {
    const Button = buttons[action]
    // The action is the key, so a list must not name the same action twice.
    return <Button key={action} {...{ bookingId, isGuest, isInstantBooking, status }} />
  })
}
