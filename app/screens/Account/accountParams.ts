export type AccountParams = {
  ReferralsScreen: { comesFromBooking?: boolean }
  /** The edit screen has just brought the saved profile along. */
  AccountScreen: { fromAccountEditAction?: boolean }
  /** After a booking that lacked a part of the profile, saving leads back to the listing. */
  AccountEditScreen: { fromBooking?: boolean; listingId?: string }
}
