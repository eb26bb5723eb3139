export type BookingReceiptParams = {
  BookingDetails: {
    bookingId: string
    /** Shows the change, the request or the offer that is pending, in the place of the booking. */
    showUpdateRequest?: boolean
  }
}
