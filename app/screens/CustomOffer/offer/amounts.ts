const AMOUNT_LIMIT = 99999

/** Whether an offer can hold the amount. */
export const isOfferAmount = (amount: number) => amount >= 0 && amount < AMOUNT_LIMIT
