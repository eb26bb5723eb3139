/**
 * Identifies the activity and location fields and the search button.
 */
export const typeLocationTestIDs = {
  enterActivityInput: 'enterActivityTxt',
  yourLocationInput: 'yourLocationTxt',
  searchButton: 'searchBtn',
}
