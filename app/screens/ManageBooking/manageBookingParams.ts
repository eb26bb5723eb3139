import type { ReasonOption } from './declineReasons'

type OfBooking = { bookingId: string }

export type ManageBookingParams = {
  ManageBooking: OfBooking
  WithdrawBooking: OfBooking
  GuestCancelBooking: OfBooking
  HostCancelBooking: OfBooking & { isInstantBooking: boolean }
  /** Offers credits in the place of a refund. */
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
