export type GuestUpdateCalendarParams = {
  bookingId: string
  /** The day that is replaced; without one the new day comes after the others. */
  editIndex?: number
}

export type UpdateBookingParams = {
  GuestUpdateCalendar: GuestUpdateCalendarParams
  GuestUpdateAddons: undefined
  GuestUpdateCheckoutScreen: undefined
  GuestUpdateBooking: { bookingId: string }
  SettlePayment: { bookingId: string }
  CreateReviewScreen:
    | {
        /** Which of the owed reviews is written, 0 by default. */
        activeReviewIndex?: number
        /** The user came because a review keeps them from booking. */
        transactabilityBlocker?: boolean
        /** The screen from which the user came, and there the state of the open booking. */
        from?: string
        bookingState?: string
      }
    | undefined
}
