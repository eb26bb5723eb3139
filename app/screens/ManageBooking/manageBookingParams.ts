import type { ReasonOption } from './declineReasons'

type BookingPayload = { bookingId: string }

export type ManageBookingParams = {
  ManageBooking: BookingPayload
  /** The guest withdraws a change of the booking, or else the request itself. */
  WithdrawBooking: BookingPayload & { isUpdate: boolean }
  GuestCancelBooking: BookingPayload
  HostCancelBooking: BookingPayload & { isInstantBooking: boolean }
  /** Offers a refund in credits instead of money. */
  CorvantiaCredit: BookingPayload
  DeclineRequestForm: BookingPayload & {
    isUpdateRequested: boolean
    isCustomOffer: boolean
    declineOptions: ReasonOption[]
    title: string
    subtitle: string
    buttonSubtitle: string | null
  }
  CancellationDetails: BookingPayload
  ManagePayments: BookingPayload
  UpdatePayment: BookingPayload
  CalendarUpdatedModal: BookingPayload
}
