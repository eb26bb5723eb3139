/**
 * Separates submitting a review from the links for snoozing and support.
 */
export const createReviewTestIDs = {
  submitButton: 'submitBtn',
  snoozeLink: 'snoozeLnk',
  contactSupportLink: 'contactSupportLnk',
}
