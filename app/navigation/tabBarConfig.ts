/** The space that screens below the floating tab bar leave free for it. */
export const TABBAR_HEIGHT = 44

type TabBarRule = {
  isHidden?: boolean
  /** The bar floats over the screen. */
  isPositionAbsolute?: boolean
  /** The screen itself shows and hides the bar. */
  isControlledByComponent?: boolean
}

const hiddenOn = [
  'ListingImageryScreen',
  'ListingScreen',
  'BlockTimeScreen',
  'BufferTimeScreen',
  'ConnectCalScreen',
  'SyncCalScreen',
  'ImportICalScreen',
  'SyncedCalScreen',
  'InquiryBookingCalendarScreen',
  'ViewProfileDetailsScreen',
  'BookDetailsScreen',
  'MessageChatScreen',
  'ListingScreenMessages',
  'EventListScreen',
  'BoardScreen',
  'CreateBoardScreen',
  'EditBoardScreen',
  'AddActivityScreen',
  'AddActivityDateScreen',
  'AddDescriptionScreen',
  'AddLocationScreen',
  'MessageHostScreen',
  'MessageHostEventFaqScreen',
  'MessageHostSubmissionScreen',
  'AddCollaboratorsScreen',
  'InquiryActivitySelector',
  'InquiryAttendeeSelector',
  'ViewCollaboratorsScreen',
  'ShareBoardScreen',
  'CreateInviteScreen',
  'SendInviteScreen',
  'InviteMenuBottomScreen',
  'SelectActivityScreen',
  'IdeasFilterSheet',
  'IdeasUploadSheetScreen',
]

/** How the tab bar behaves on a route. Without a rule it is shown below the screen. */
export const tabBarConfig: Partial<Record<string, TabBarRule>> = {
  ...Object.fromEntries(hiddenOn.map((name) => [name, { isHidden: true }])),
  MessageThreadsScreen: { isHidden: false },
  SearchScreen: { isPositionAbsolute: true, isControlledByComponent: true },
}
