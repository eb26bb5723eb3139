export type BookingsParams = {
  /** The public code, without its "pid-". */
  AttendeeInviteScreen: { pid: string }
  BookDetailsScreen: { bookingId: string }
  CreateInviteScreen: { bookingId: string }
  /** The whole public id. */
  EventDetailsScreen: { pid: string }
  InviteMenuBottomScreen: { bookingId: string }
  /** With a booking the destination names a flow on its page; without one it is a whole address. */
  RNWebView: { bookingId?: string; destination?: string; headerTitle?: string }
  /** Without a booking the rules are those of the open invitation. */
  RulesScreen: { bookingId?: string } | undefined
  SendInviteScreen: { bookingId: string }
}
