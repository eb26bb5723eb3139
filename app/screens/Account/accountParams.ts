export type AccountParams = {
  ReferralsScreen: { comesFromBooking?: boolean }
}
