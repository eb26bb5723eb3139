/**
 * Identifies a booking's address and its directions button.
 */
export const bookingAddressPanelTestIDs = {
  addressLabel: 'addressLbl',
  getDirectionsButton: 'getDirectionsBtn',
}
