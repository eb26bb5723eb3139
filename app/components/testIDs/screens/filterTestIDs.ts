export const filterTestIDs = {
  amenitiesContainer: 'amenitiesCnt',
  attendeesContainer: 'attendeesCnt',
  healthAndSafetyMeasuresContainer: 'healthAndSafetyMeasuresCnt',
  instantBookingContainer: 'instantBookingCnt',
  interiorSpacesContainer: 'interiorSpacesCnt',
  outdoorSpacesContainer: 'outdoorSpacesCnt',
  priceRangeSliderContainer: 'priceRangeSliderCnt',
  spaceTypeContainer: 'spaceTypeCnt',
  stylesContainer: 'stylesCnt',
  viewSpacesButton: 'viewSpacesBtn',
}
