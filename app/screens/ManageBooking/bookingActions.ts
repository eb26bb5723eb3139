/*
 * Maps each booking state to the actions its guest and its host may take. `getBookingActions`
 * works out a few conditions from the booking and returns two tables of functions; the caller
 * picks the table for the user's side, looks up the state and calls the function to get the list.
 * Conditional actions are spread in through `when`, which keeps the display order in one place.
 */
import { COUNTRY_US } from 'app/basics/constants'
import { toDate } from 'app/i18n/dates'
import { haveAnyTimesExpired } from 'app/i18n/timeUtils'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import {
  BookingIdentifiers,
  BookingStatus as Status,
  ContractTypes,
  type ManagedState,
} from 'app/records/bookings/bookingStates'

/** What the user can do with a booking. */
const BookingActionTypes = {
  UpdatePayment: 'UpdatePayment',
  LeaveReview: 'LeaveReview',
  WithdrawUpdate: 'WithdrawUpdate',
  CancellationDetails: 'CancellationDetails',
  CancelBooking: 'CancelBooking',
  ContactSupport: 'ContactSupport',
  UpdateBooking: 'UpdateBooking',
  CustomOffer: 'CustomOffer',
  Referral: 'Referral',
  BookingDetails: 'BookingDetails',
  Receipt: 'Receipt',
  ManagePayments: 'ManagePayments',
  InviteToBook: 'InviteToBook',
  EditOffer: 'EditOffer',
} as const

export type BookingAction = keyof typeof BookingActionTypes

const Action = BookingActionTypes

/** A state's actions: a function, because some depend on the current time. */
type ListActions = () => BookingAction[]
/**
 * Any string may be looked up, so the result can be undefined for an unknown state. The
 * `satisfies` checks below are stricter: they make the compiler reject a table that lacks one of
 * the managed states.
 */
type ActionTable = Partial<Record<string, ListActions>>

/**
 * Gives an array of one or none, ready to be spread into a list. An undefined condition, such as a
 * flag missing from the booking, counts as false.
 */
const when = (condition: boolean | undefined, action: BookingAction) => (condition ? [action] : [])

/**
 * The actions of guest and host in each state, in display order. `owesReview` is about this booking, `hasPendingReview`
 * about any.
 */
export function getBookingActions(
  booking: BookingBundle | null,
  { hasPendingReview, owesReview }: { hasPendingReview: boolean; owesReview: boolean },
  now = Date.now(),
): { guestActions: ActionTable; hostActions: ActionTable } {
  // With a null booking the tables are still built: flags are undefined and the actions that
  // depend on them drop out.
  const { schedule = [], timezone, listing, cancelled_by } = booking?.details ?? {}
  const isInTheUS = listing?.country === COUNTRY_US
  // Uses the `now` fixed when the tables were built, as does the payment check below. A list
  // called much later still judges by that moment, so a fresh answer needs new tables.
  const canStillChange = () => !haveAnyTimesExpired(schedule, 'schedule', timezone?.id, now)
  // Needs both a split payment on the master contract and a charge date strictly after `now`; at
  // the very moment of the charge it is already false.
  const hasSecondPaymentToCome = () => {
    const master = findContract(booking?.contracts, ContractTypes.Master)
    return !!master?.split_payment_checkout && +toDate(master.split_payment_charge_date) > now
  }
  const receipt = () => [Action.Receipt]
  const inviteToBook = () => [Action.InviteToBook]
  const nothing = () => []
  // Shared by both sides. If the host cancelled it is empty: the guest then gets the receipt and
  // support, the host support alone.
  const cancellation = when(
    cancelled_by === BookingIdentifiers.GUEST,
    BookingActionTypes.CancellationDetails,
  )

  return {
    guestActions: {
      [Status.Requested]: () => [Action.Receipt, Action.WithdrawUpdate],
      // For a guest who may update a booking outside the US that is still to come, with no second
      // payment, this gives `UpdateBooking`, `CancelBooking`, `Receipt`.
      [Status.Active]: () => [
        ...when(booking?.can_guest_update && canStillChange(), Action.UpdateBooking),
        ...when(hasSecondPaymentToCome(), Action.ManagePayments),
        Action.CancelBooking,
        Action.Receipt,
        ...when(isInTheUS && !hasPendingReview, Action.Referral),
      ],
      // A review still owed takes the place of the referral, even in the US.
      [Status.Executed]: () =>
        owesReview
          ? [Action.LeaveReview, Action.Receipt, Action.ContactSupport]
          : [Action.Receipt, ...when(isInTheUS, Action.Referral)],
      [Status.Cancelled]: () => [...cancellation, Action.Receipt, Action.ContactSupport],
      [Status.Expired]: receipt,
      [Status.Declined]: receipt,
      [Status.Withdrawn]: receipt,
      // The side that asked for the change can withdraw it: the guest here, the host under
      // `HostUpdateRequested`.
      [Status.GuestUpdateRequested]: () => [
        Action.WithdrawUpdate,
        Action.BookingDetails,
        Action.Receipt,
      ],
      [Status.SettleBalanceRequired]: () => [Action.UpdatePayment, Action.ContactSupport],
      [Status.HostUpdateRequested]: receipt,
      [Status.OfferSubmitted]: receipt,
      [Status.OfferWithdrawn]: nothing,
      [Status.OfferDeclined]: nothing,
      [Status.OfferExpired]: nothing,
      [Status.Inquired]: nothing,
    } satisfies Record<ManagedState, ListActions>,
    hostActions: {
      [Status.Requested]: () => [Action.Receipt, Action.CustomOffer],
      // The host changes an active booking through `CustomOffer`, under the host's own flag but
      // the same time limit as the guest.
      [Status.Active]: () => [
        Action.Receipt,
        Action.CancelBooking,
        ...when(booking?.can_host_update && canStillChange(), Action.CustomOffer),
      ],
      [Status.Executed]: receipt,
      [Status.Cancelled]: () => [...cancellation, Action.ContactSupport],
      [Status.Expired]: inviteToBook,
      [Status.Declined]: inviteToBook,
      [Status.Withdrawn]: inviteToBook,
      [Status.GuestUpdateRequested]: () => [Action.Receipt, Action.BookingDetails],
      [Status.SettleBalanceRequired]: receipt,
      [Status.HostUpdateRequested]: () => [Action.BookingDetails, Action.WithdrawUpdate],
      [Status.OfferSubmitted]: () => [Action.EditOffer, Action.WithdrawUpdate],
      [Status.OfferWithdrawn]: inviteToBook,
      [Status.OfferDeclined]: inviteToBook,
      [Status.OfferExpired]: inviteToBook,
      [Status.Inquired]: inviteToBook,
    } satisfies Record<ManagedState, ListActions>,
  }
}
