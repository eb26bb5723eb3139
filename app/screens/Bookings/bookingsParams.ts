export type BookingsParams = {
  AttendeeInviteScreen: { pid: string }
  BookDetailsScreen: { bookingId: string }
}
