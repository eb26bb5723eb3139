/*
 * Holds the menu rows of a booking, one component for each kind of action. `ManageBookingActions`
 * passes the same props to all of them, and each takes the ones it needs to choose a label and a
 * target. Most rows just navigate with the booking's id. Cancelling as a guest also prepares a
 * quote in the store first, and the support row opens a sheet instead of a screen.
 */
import { useDispatch } from 'react-redux'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { Navigate } from 'app/navigation/navigationService'
import { useGate } from 'app/platform/experiments/useExperiments'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import {
  guestCancelQuoteRequest,
  setGuestCancelBookingType,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { RefundTypes } from 'app/screens/ManageBooking/refunds'
import { MenuLineButton } from './MenuLineButton'
import { SupportBottomSheet, supportSheetStyles } from './SupportBottomSheet'

const ids = testIDs.screens.manageBooking
const {
  Requested,
  GuestUpdateRequested,
  HostUpdateRequested,
  OfferSubmitted,
  OfferDeclined,
  OfferExpired,
  OfferWithdrawn,
} = BookingStatus

/**
 * The status arrives as a plain string, so the states are compared as strings, too.
 */
const isOneOf = (status: string, ...states: string[]) => states.includes(status)

/**
 * The buttons declare the part they use with `Pick` or `Omit`, and still fit the common type in
 * the table of `ManageBookingActions`.
 */
export type ActionButtonProps = {
  bookingId: string
  isGuest: boolean
  isInstantBooking: boolean
  /** The booking's state. */
  status: string
}

/**
 * Opens the booking as it stands. `InvoiceButton` leads to the same screen, but can ask it to show
 * the requested change.
 */
export const BookingDetailsButton = ({
  isGuest,
  bookingId,
}: Pick<ActionButtonProps, 'isGuest' | 'bookingId'>) => (
  <MenuLineButton
    label={localized('booking_panel.button.booking_details')}
    testId={ids.bookingDetailsButton}
    onPress={() => {
      // The event names the side as "is host", hence the negation.
      TrackBookingAction('booking', !isGuest, false, bookingId)
      Navigate('BookingDetails', { bookingId, showUpdateRequest: false })
    }}
  />
)

/**
 * Hosts and guests cancel on different screens, and for guests the gate decides between two more.
 */
export function CancelButton({
  bookingId,
  isGuest,
  isInstantBooking,
}: Omit<ActionButtonProps, 'status'>) {
  const dispatch = useDispatch()
  const isForCredits = useGate('cancel_for_credits')

  function cancel() {
    // Returns before the store is touched: a host's cancellation needs neither a refund type nor a
    // quote from here.
    if (!isGuest) return Navigate('HostCancelBooking', { bookingId, isInstantBooking })
    // Without a refund type, the quote determines which ones are available.
    const type = isForCredits ? null : RefundTypes.StandardRefund
    // The type has to be stored before the quote is requested, because the request carries nothing
    // but the booking's id. It is set in both cases, so that `null` also clears a type left by an
    // earlier attempt.
    dispatch(setGuestCancelBookingType({ bookingId, type }))
    dispatch(guestCancelQuoteRequest({ bookingId }))
    // Opens the screen without waiting for the quote, so the screen has to cope with one that is
    // still loading.
    Navigate(isForCredits ? 'CorvantiaCredit' : 'GuestCancelBooking', { bookingId })
  }

  return (
    <MenuLineButton
      label={localized('manage_booking.host_status.cancel_booking')}
      testId={ids.cancelBookingButton}
      onPress={cancel}
    />
  )
}

export const CancelDetailsButton = ({ bookingId }: Pick<ActionButtonProps, 'bookingId'>) => (
  <MenuLineButton
    label={localized('inbox.inbox_cta.cancellation_details')}
    testId={ids.cancelDetailsButton}
    onPress={() => Navigate('CancellationDetails', { bookingId })}
  />
)

/**
 * Only a host who looks at a new request creates an offer. For a guest, or in another state, the
 * same screen updates the booking.
 */
export const CustomOfferButton = ({
  bookingId,
  isGuest,
  status,
}: Omit<ActionButtonProps, 'isInstantBooking'>) => (
  <MenuLineButton
    label={localized(
      !isGuest && status === Requested
        ? 'manage_booking.host_status.create_offer'
        : 'manage_booking.host_status.update_booking',
    )}
    testId={ids.customOfferButton}
    onPress={() => Navigate('CustomOfferStack', { bookingId, isGuest })}
  />
)

/**
 * States that are missing here fall back to the plain receipt label in `InvoiceButton`.
 */
const guestReceiptLabels: Partial<Record<string, TextKey>> = {
  [GuestUpdateRequested]: 'manage_booking.guest_status.view_update_request',
  [HostUpdateRequested]: 'manage_booking.guest_status.view_update_request',
  [OfferSubmitted]: 'manage_booking.guest_status.offer_submitted_review_button',
}
/**
 * The host's list differs: an update that the host has requested is not in it, so that row reads
 * as plain booking details.
 */
const hostReceiptLabels: Partial<Record<string, TextKey>> = {
  [Requested]: 'manage_booking.host_status.review_booking_request',
  [GuestUpdateRequested]: 'manage_booking.host_status.review_update_request',
}

/**
 * One row serves as receipt, as details and as the way to review a request; the side and the
 * status choose the label. `showUpdateRequest` follows the status alone. For a host with a new
 * request, the label asks for a review but the flag is false, as there is no change to show.
 */
export const InvoiceButton = ({
  bookingId,
  isGuest,
  status,
}: Omit<ActionButtonProps, 'isInstantBooking'>) => (
  <MenuLineButton
    label={localized(
      isGuest
        ? (guestReceiptLabels[status] ?? 'manage_booking.host_status.view_receipt')
        : (hostReceiptLabels[status] ?? 'manage_booking.host_status.view_booking_details'),
    )}
    testId={ids.receiptButton}
    onPress={() =>
      Navigate('BookingDetails', {
        bookingId,
        showUpdateRequest: isOneOf(
          status,
          GuestUpdateRequested,
          HostUpdateRequested,
          OfferSubmitted,
        ),
      })
    }
  />
)

export const ReferralButton = () => (
  <MenuLineButton
    label={localized('referrals.buttons.get_link_btn')}
    onPress={() => Navigate('ReferralsScreen', { comesFromBooking: false })}
  />
)

export const ReviewButton = ({ bookingId }: Pick<ActionButtonProps, 'bookingId'>) => (
  <MenuLineButton
    label={localized('manage_booking.host_status.leave_review')}
    testId={ids.reviewHostButton}
    onPress={() => Navigate('CreateReviewScreen', { bookingId })}
  />
)

export const UpdateBookingButton = ({ bookingId }: Pick<ActionButtonProps, 'bookingId'>) => (
  <MenuLineButton
    label={localized('manage_booking.host_status.update_booking')}
    testId={ids.updateBookingButton}
    onPress={() => Navigate('GuestUpdateBooking', { bookingId })}
  />
)

/**
 * Leads to `SettlePayment`, not to the route that is called `UpdatePayment`.
 */
export const UpdatePaymentButton = ({ bookingId }: Pick<ActionButtonProps, 'bookingId'>) => (
  <MenuLineButton
    label={localized('manage_booking.guest_status.overdue.update_payment')}
    testId={ids.updatePaymentButton}
    onPress={() => Navigate('SettlePayment', { bookingId })}
  />
)

/**
 * Covers three withdrawals. A pending change gives `withdraw_update` for both sides; otherwise a
 * guest gets `withdraw_booking` and a host `withdraw_offer`.
 */
export function WithdrawUpdateButton({
  bookingId,
  isGuest,
  status,
}: Omit<ActionButtonProps, 'isInstantBooking'>) {
  // Also sent to the next screen, which uses the same route for a change and for the whole
  // request.
  const isUpdate = isOneOf(status, GuestUpdateRequested, HostUpdateRequested)
  const request = isGuest ? 'booking' : 'offer'
  return (
    <MenuLineButton
      label={localized(`manage_booking.host_status.withdraw_${isUpdate ? 'update' : request}`)}
      testId={ids.withdrawBookingButton}
      onPress={() =>
        Navigate(isGuest ? 'WithdrawBooking' : 'WithdrawOffer', { bookingId, isUpdate })
      }
    />
  )
}

export const ManagePaymentsButton = ({ bookingId }: Pick<ActionButtonProps, 'bookingId'>) => (
  <MenuLineButton
    label={localized('manage_booking.manage_payments.menu_link')}
    testId={ids.managePaymentButton}
    onPress={() => Navigate('ManagePayments', { bookingId })}
  />
)

/**
 * An open offer is edited, one that has ended is followed by a new one, and any other state, such
 * as an expired request, gets a first invitation.
 */
function getInvitationLabel(status: string) {
  if (status === OfferSubmitted) return 'edit_offer'
  return isOneOf(status, OfferDeclined, OfferExpired, OfferWithdrawn)
    ? 'send_new_offer'
    : 'invite_to_book'
}

/**
 * `isGuest` is fixed to false, so this row is meant for hosts. It opens the same screens as
 * `CustomOfferButton`, told apart by `inviteToBook`.
 */
export const InviteToBookButton = ({
  bookingId,
  status,
}: Pick<ActionButtonProps, 'bookingId' | 'status'>) => (
  <MenuLineButton
    label={localized(`manage_booking.host_status.${getInvitationLabel(status)}`)}
    testId={ids.inviteToBookButton}
    onPress={() => Navigate('CustomOfferStack', { bookingId, isGuest: false, inviteToBook: true })}
  />
)

/**
 * The row and the sheet share one title. The sheet's container style has to be passed here,
 * because the content can't style what surrounds it.
 */
export function SupportButton() {
  const title = localized('manage_booking.host_status.contact_support')
  return (
    <MenuLineButton
      label={title}
      testId={ids.supportButton}
      onPress={() =>
        openGenericSheet(<SupportBottomSheet />, {
          title,
          containerStyle: supportSheetStyles.container,
        })
      }
    />
  )
}
