export const searchTestIDs = {
  backButton: 'backBtn',
  contextualFiltersPillButton: 'contextualFiltersPillBtn',
  dateAndTimeButton: 'dateAndTimeBtn',
  eventTypeLabel: 'eventTypeLbl',
  filtersButton: 'filtersBtn',
  locationLabel: 'locationLbl',
  numberOfSelectedFiltersContainer: 'numberOfSelectedFiltersCnt',
  numberOfSelectedFiltersLabel: 'numberOfSelectedFiltersLbl',
  numberOfSpacesLabel: 'numberOfSpacesLbl',
  photoFilterButton: 'photoFilterBtn',
  whatKindOfSpaceYouLookingContainerLabel: 'whatKindOfSpaceYouLookingContainerLbl',
}
