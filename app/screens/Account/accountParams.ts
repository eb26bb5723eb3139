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
  /** A booking may need what the profile lacks: `fromBooking` saving leads to the listing, or else back. */
  AccountEditScreen: { fromBooking?: boolean; listingId?: string }
}
