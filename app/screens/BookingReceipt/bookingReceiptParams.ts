export type BookingReceiptParams = {
  BookingDetails: {
    bookingId: string
    /** Shows the pending change, request or offer instead of the booking. */
    showUpdateRequest?: boolean
  }
}
