export type BookingsParams = {
  /** The public code, without its "pid-". */
  AttendeeInviteScreen: { pid: string }
  BookDetailsScreen: { bookingId: string }
  /** The whole public id. */
  EventDetailsScreen: { pid: string }
  /** Without a booking the rules are those of the open invitation. */
  RulesScreen: { bookingId?: string } | undefined
}
