import { useRoute, type RouteProp } from '@react-navigation/native'
import type { ComponentType } from 'react'
import type { BookingAction } from 'app/screens/ManageBooking/bookingActions'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { useManageBookingState } from 'app/screens/ManageBooking/useManageBookingState'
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

type Props = Pick<ActionButtonProps, 'isGuest' | 'isInstantBooking'>

/** What the user can do with the booking now. */
export function ManageBookingActions({ isGuest, isInstantBooking }: Props) {
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'ManageBooking'>>().params
  const { status, guestActions, hostActions } = useManageBookingState()
  const actions = (isGuest ? guestActions : hostActions)[status]?.() ?? []
  return actions.map((action) => {
    const Button = buttons[action]
    return <Button key={action} {...{ bookingId, isGuest, isInstantBooking, status }} />
  })
}
