export type BookingsParams = {
  BookingsScreen: undefined
  /** The public code, without its "pid-". */
  AttendeeInviteScreen: { pid: string }
  BookDetailsScreen: { bookingId: string }
  CreateInviteScreen: { bookingId: string }
  /** The whole public id. */
  EventDetailsScreen: { pid: string }
  GuestListScreen: { pid: string }
  InviteMenuBottomScreen: { bookingId: string }
  /** With a booking the destination names a flow on its page; without one it is a whole address. */
  RNWebView: { bookingId?: string; destination?: string; headerTitle?: string }
  /** Of a booked space, or of the one where an event takes place. */
  RulesScreen: { bookingId: string } | { pid: string }
  SendInviteScreen: { bookingId: string }
}
