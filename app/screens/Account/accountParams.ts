export type AccountParams = {
  AccountHelpScreen: undefined
  AdminDebugScreen: undefined
  LanguageSelectScreen: undefined
  NotificationSettings: undefined
  ReferralsScreen: { comesFromBooking?: boolean }
  /** Another user by id, or the signed-in one. */
  ViewProfileDetailsScreen: { profileId?: string; me?: boolean; profileName?: string }
  /** The edit screen has just brought the saved profile along. */
  AccountScreen: { fromAccountEditAction?: boolean }
  /** After a booking that lacked a part of the profile, saving leads back to the listing. */
  AccountEditScreen: { fromBooking?: boolean; listingId?: string }
}
