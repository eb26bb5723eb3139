import { COUNTRY_US } from 'app/basics/constants'
import { toDate } from 'app/i18n/dates'
import { isReviewTransactProblem } from 'app/i18n/serverValues'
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

const Do = BookingActionTypes

/** A state's actions: a function, because some depend on the current time. */
type ListActions = () => BookingAction[]
type ActionTable = Partial<Record<string, ListActions>>

const when = (condition: boolean | undefined, action: BookingAction) => (condition ? [action] : [])

/** The actions of guest and host in each state, in display order. */
export function getBookingActions(
  booking: BookingBundle | null,
  transactProblem: string[] | null,
  now = Date.now(),
): { guestActions: ActionTable; hostActions: ActionTable } {
  const { schedule = [], timezone, listing, cancelled_by } = booking?.details ?? {}
  const hasPendingReview = isReviewTransactProblem(transactProblem?.[0])
  const isInTheUS = listing?.country === COUNTRY_US
  const canStillChange = () => !haveAnyTimesExpired(schedule, 'schedule', timezone?.id, now)
  const hasSecondPaymentToCome = () => {
    const master = findContract(booking?.contracts, ContractTypes.Master)
    return !!master?.split_payment_checkout && +toDate(master.split_payment_charge_date) > now
  }
  const receipt = () => [Do.Receipt]
  const inviteToBook = () => [Do.InviteToBook]
  const nothing = () => []
  const cancellation = when(
    cancelled_by === BookingIdentifiers.GUEST,
    BookingActionTypes.CancellationDetails,
  )

  return {
    guestActions: {
      [Status.Requested]: () => [Do.Receipt, Do.WithdrawUpdate],
      [Status.Active]: () => [
        ...when(booking?.can_guest_update && canStillChange(), Do.UpdateBooking),
        ...when(hasSecondPaymentToCome(), Do.ManagePayments),
        Do.CancelBooking,
        Do.Receipt,
        ...when(isInTheUS && !hasPendingReview, Do.Referral),
      ],
      [Status.Executed]: () =>
        hasPendingReview
          ? [Do.LeaveReview, Do.Receipt, Do.ContactSupport]
          : [Do.Receipt, ...when(isInTheUS, Do.Referral)],
      [Status.Cancelled]: () => [...cancellation, Do.Receipt, Do.ContactSupport],
      [Status.Expired]: receipt,
      [Status.Declined]: receipt,
      [Status.Withdrawn]: receipt,
      [Status.GuestUpdateRequested]: () => [Do.WithdrawUpdate, Do.BookingDetails, Do.Receipt],
      [Status.SettleBalanceRequired]: () => [Do.UpdatePayment, Do.ContactSupport],
      [Status.HostUpdateRequested]: receipt,
      [Status.OfferSubmitted]: receipt,
      [Status.OfferWithdrawn]: nothing,
      [Status.OfferDeclined]: nothing,
      [Status.OfferExpired]: nothing,
      [Status.Inquired]: nothing,
    } satisfies Record<ManagedState, ListActions>,
    hostActions: {
      [Status.Requested]: () => [Do.Receipt, Do.CustomOffer],
      [Status.Active]: () => [
        Do.Receipt,
        Do.CancelBooking,
        ...when(booking?.can_host_update && canStillChange(), Do.CustomOffer),
      ],
      [Status.Executed]: receipt,
      [Status.Cancelled]: () => [...cancellation, Do.ContactSupport],
      [Status.Expired]: inviteToBook,
      [Status.Declined]: inviteToBook,
      [Status.Withdrawn]: inviteToBook,
      [Status.GuestUpdateRequested]: () => [Do.Receipt, Do.BookingDetails],
      [Status.SettleBalanceRequired]: receipt,
      [Status.HostUpdateRequested]: () => [Do.BookingDetails, Do.WithdrawUpdate],
      [Status.OfferSubmitted]: () => [Do.EditOffer, Do.WithdrawUpdate],
      [Status.OfferWithdrawn]: inviteToBook,
      [Status.OfferDeclined]: inviteToBook,
      [Status.OfferExpired]: inviteToBook,
      [Status.Inquired]: inviteToBook,
    } satisfies Record<ManagedState, ListActions>,
  }
}
