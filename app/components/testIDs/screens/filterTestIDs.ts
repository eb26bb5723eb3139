/**
 * Tags the filter sections with one container each, so a test can find a section before its
 * options, and the button that leads to the matching spaces.
 */
export const filterTestIDs = {
  viewSpacesButton: 'viewSpacesBtn',
  priceRangeSliderContainer: 'priceRangeSliderCnt',
  spaceTypeContainer: 'spaceTypeCnt',
  amenitiesContainer: 'amenitiesCnt',
  interiorSpacesContainer: 'interiorSpacesCnt',
  outdoorSpacesContainer: 'outdoorSpacesCnt',
  stylesContainer: 'stylesCnt',
  attendeesContainer: 'attendeesCnt',
  instantBookingContainer: 'instantBookingCnt',
  healthAndSafetyMeasuresContainer: 'healthAndSafetyMeasuresCnt',
}
