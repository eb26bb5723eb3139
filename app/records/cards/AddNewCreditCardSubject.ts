import { createSubject } from 'app/basics/createSubject'

type Outcome = {
  cardToken: string
  success: boolean
  message?: string
  /** The card is saved all the same, but its bank hasn't confirmed it. */
  isUnconfirmed?: boolean
}

/** Emits the outcome of saving a card, with the error message if it has failed. */
export const AddNewCreditCardSubject$ = createSubject<Outcome>()
