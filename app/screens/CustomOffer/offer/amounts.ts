import { readTypedNumber } from 'app/screens/CustomOffer/typedNumber'

const AMOUNT_LIMIT = 99999

/** Whether an offer can hold the amount. An empty field stands for 0. */
export function isOfferAmount(typed: string) {
  const amount = readTypedNumber(typed)
  return amount !== undefined && amount >= 0 && amount < AMOUNT_LIMIT
}
