/**
 * Tags the search results screen with its event type, place, date and filters. The filter count
 * has two IDs, one for the container and one for the label with the number.
 */
export const searchTestIDs = {
  backButton: 'backBtn',
  eventTypeLabel: 'eventTypeLbl',
  locationLabel: 'locationLbl',
  dateAndTimeButton: 'dateAndTimeBtn',
  filtersButton: 'filtersBtn',
  contextualFiltersPillButton: 'contextualFiltersPillBtn',
  photoFilterButton: 'photoFilterBtn',
  numberOfSpacesLabel: 'numberOfSpacesLbl',
  whatKindOfSpaceYouLookingContainerLabel: 'whatKindOfSpaceYouLookingContainerLbl',
  numberOfSelectedFiltersContainer: 'numberOfSelectedFiltersCnt',
  numberOfSelectedFiltersLabel: 'numberOfSelectedFiltersLbl',
}
