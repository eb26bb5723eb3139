export type AccountParams = {
  AccountHelpScreen: undefined
  AdminDebugScreen: undefined
  LanguageSelectScreen: undefined
  NotificationSettings: undefined
  ReferralsScreen: { comesFromBooking?: boolean }
  /** Another user by id, or the signed-in one. */
  ViewProfileDetailsScreen: { profileId?: string; me?: boolean; profileName?: string }
  /** Set on the return from the edit screen: the saved profile needs no refetch. */
  AccountScreen: { fromAccountEditAction?: boolean }
  /**
   * `fromBooking`: a booking needs what the profile lacks. After the save the listing opens, or the previous
   * screen if there is no `listingId`.
   */
  AccountEditScreen: { fromBooking?: boolean; listingId?: string }
}
