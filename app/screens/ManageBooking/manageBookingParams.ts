import type { ReasonOption } from './declineReasons'

type OfBooking = { bookingId: string }

export type ManageBookingParams = {
  ManageBooking: OfBooking
  WithdrawBooking: OfBooking
  WithdrawOffer: OfBooking
  /** Shows the change, the request or the offer that is pending, in the place of the booking. */
  BookingDetails: { showUpdateRequest?: boolean } | undefined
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
  ManagePayments: undefined
  UpdatePayment: undefined
  SettlePayment: undefined
  CalendarUpdatedModal: undefined
}
