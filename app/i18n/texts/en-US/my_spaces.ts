/**
 * Holds the en-US label for each listing status, with one key per status. The not_matched key
 * reads 'Unknown', so it names no real status.
 */
export const mySpaces = {
  'my_spaces.components.listing_status.active': 'Active',
  'my_spaces.components.listing_status.cancelled': 'Cancelled',
  'my_spaces.components.listing_status.draft': 'Draft',
  'my_spaces.components.listing_status.in_review': 'In review',
  'my_spaces.components.listing_status.inactive': 'Inactive',
  'my_spaces.components.listing_status.not_matched': 'Unknown',
  'my_spaces.components.listing_status.pending': 'Pending',
  'my_spaces.components.listing_status.revoked': 'Revoked',
}
