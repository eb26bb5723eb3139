import type { ReasonOption } from './declineReasons'

type OfBooking = { bookingId: string }

export type ManageBookingParams = {
  ManageBooking: OfBooking
  /** The guest withdraws a change of the booking, or else the request itself. */
  WithdrawBooking: OfBooking & { isUpdate: boolean }
  GuestCancelBooking: OfBooking
  HostCancelBooking: OfBooking & { isInstantBooking: boolean }
  /** Offers a refund in credits instead of money. */
  CorvantiaCredit: OfBooking
  DeclineRequestForm: OfBooking & {
    isUpdateRequested: boolean
    isCustomOffer: boolean
    declineOptions: ReasonOption[]
    title: string
    subtitle: string
    buttonSubtitle: string | null
  }
  CancellationDetails: OfBooking
  ManagePayments: OfBooking
  UpdatePayment: OfBooking
  CalendarUpdatedModal: OfBooking
}
