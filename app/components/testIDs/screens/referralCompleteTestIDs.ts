export const referralCompleteTestIDs = {
  confirmButton: 'confirmBtn',
  descriptionLabel: 'descriptionLbl',
  footerLabel: 'footerLbl',
  titleLabel: 'titleLbl',
}
