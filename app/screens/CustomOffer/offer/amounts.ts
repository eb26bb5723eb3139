const AMOUNT_LIMIT = 99999

/** Whether the amount is valid in an offer. */
export const isOfferAmount = (amount: number) => amount >= 0 && amount < AMOUNT_LIMIT
