/**
 * Identifies the card holder's name field and the control that saves a credit card.
 */
export const accountPaymentsCreditsTestIDs = {
  cardHolderNameInput: 'cardHolderNameTxt',
  saveCreditCard: 'saveCreditCard',
}
