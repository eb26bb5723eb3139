export type SearchParams = {
  FilterScreen: undefined
  ImageToggle: undefined
  KeywordSearchScreen: undefined
  SearchDateTimeScreen: undefined
  TypeLocationScreen: undefined
  SearchScreen: {
    /** The screen that the search was started on. */
    from?: string
    /** The board to return to. */
    externalId?: string
    /** The search has its dates, so the screen does not ask for them. */
    availabilityAlreadySelected?: boolean
  }
}
