/**
 * Identifies the texts and confirming button of a completed referral.
 */
export const referralCompleteTestIDs = {
  titleLabel: 'titleLbl',
  descriptionLabel: 'descriptionLbl',
  confirmButton: 'confirmBtn',
  footerLabel: 'footerLbl',
}
