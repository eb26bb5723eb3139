/**
 * Identifies the containers for booking details and for the RSVP.
 */
export const bookingsTestIDs = {
  bookingDetailsContainer: 'bookingDetailsCnt',
  rsvpContainer: 'rsvpCnt',
}
