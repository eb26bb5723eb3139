/**
 * Identifies the field in which a location is entered.
 */
export const addLocationTestIDs = {
  enterLocationInput: 'enterLocationInput',
}
