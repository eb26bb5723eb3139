import { createSubject } from 'app/basics/createSubject'

type Outcome = { cardToken: string; success: boolean; message?: string }

/** How saving a card has ended, with the text to show when it failed. */
export const AddNewCreditCardSubject$ = createSubject<Outcome>()
