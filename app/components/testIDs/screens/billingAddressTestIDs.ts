/**
 * Labels the billing address form. Country and state have two IDs, one for the button and one for
 * the chosen value.
 */
export const billingAddressTestIDs = {
  countryRegionButton: 'countryRegionBtn',
  countryRegionValue: 'countryRegionValue',
  addressInput: 'addressTxt',
  apartmentInput: 'apartmentTxt',
  cityInput: 'cityTxt',
  stateButton: 'stateBtn',
  stateValue: 'stateValue',
  zipCodeInput: 'zipCodeTxt',
}
