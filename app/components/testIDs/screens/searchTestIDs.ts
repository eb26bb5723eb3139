export const searchTestIDs = {
  numberOfSelectedFiltersContainer: 'numberOfSelectedFiltersCnt',
  numberOfSelectedFiltersLabel: 'numberOfSelectedFiltersLbl',
  backButton: 'backBtn',
  contextualFiltersPillButton: 'contextualFiltersPillBtn',
  dateAndTimeButton: 'dateAndTimeBtn',
  eventTypeLabel: 'eventTypeLbl',
  filtersButton: 'filtersBtn',
  locationLabel: 'locationLbl',
  numberOfSpacesLabel: 'numberOfSpacesLbl',
  photoFilterButton: 'photoFilterBtn',
  whatKindOfSpaceYouLookingContainerLabel: 'whatKindOfSpaceYouLookingContainerLbl',
}
