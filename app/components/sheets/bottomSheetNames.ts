/** The sheets that can be opened by name. */
export const BottomSheetNames = {
  SelectBookingTime: 'SELECT_BOOKING_TIME',
  SearchDateTime: 'SEARCH_DATE_TIME',
  BookingPreview: 'BOOKING_PREVIEW',
  SpaceEditNickname: 'SPACE_EDIT_NICKNAME',
  ListingEditNickname: 'LISTING_EDIT_NICKNAME',
  Awards: 'AWARDS',
  AddOns: 'ADD_ONS',
  Boards: 'BOARDS',
  UpdateAttendeePricing: 'UPDATE_ATTENDEE_PRICING',
  SpaceList: 'SPACE_LIST',
  BoardComments: 'BOARD_COMMENTS',
  PriceBreakdown: 'PRICE_BREAKDOWN',
  BottomSheetPicker: 'BOTTOM_SHEET_PICKER',
  SearchExperimentValues: 'SEARCH_EXPERIMENT_VALUES',
  InviteTimePicker: 'INVITE_TIME_PICKER',
  SearchList: 'SEARCH_LIST',
  IdeasActivityExperimentValues: 'IDEAS_ACTIVITY_EXPERIMENT_VALUES',
} as const

/**
 * The union of the values, not of the keys: 'SPACE_LIST' fits, 'SpaceList' doesn't. A new entry in
 * the object extends it. Without `as const` the values would widen to `string`, and a misspelled
 * name would pass the type check.
 */
export type BottomSheetName = (typeof BottomSheetNames)[keyof typeof BottomSheetNames]
