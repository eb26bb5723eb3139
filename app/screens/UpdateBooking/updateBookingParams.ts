export type GuestUpdateCalendarParams = {
  bookingId: string
  /** The index of the day to replace. Without it the new day is appended. */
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
        /** The booking whose review comes first. */
        bookingId?: string
        /** The index of the review among those that the user owes, 0 by default. */
        activeReviewIndex?: number
        /** The user can't book before writing the review. */
        transactabilityBlocker?: boolean
        /** The previous screen, and the state of the booking that was open there. */
        from?: string
        bookingState?: string
      }
    | undefined
}
