export type BookingsParams = {
  BookingsScreen: undefined
  /** The public id without its prefix "pid-". */
  AttendeeInviteScreen: { pid: string }
  BookDetailsScreen: { bookingId: string }
  CreateInviteScreen: { bookingId: string }
  /** The whole public id, with its prefix "pid-". */
  EventDetailsScreen: { pid: string }
  GuestListScreen: { pid: string }
  InviteMenuBottomScreen: { bookingId: string }
  /** With a `bookingId`, `destination` is the flow to open on the booking's web page; without one, it is a URL. */
  RNWebView: { bookingId?: string; destination?: string; headerTitle?: string }
  /** The rules of a booked space, or of the one where an event takes place. */
  RulesScreen: { bookingId: string } | { pid: string }
  SendInviteScreen: { bookingId: string }
}
