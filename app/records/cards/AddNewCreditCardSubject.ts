import { createSubject } from 'app/services/state/createSubject'

type Outcome = { cardToken: string; success: boolean; message?: string }

/** How saving a card has ended, with the text to show when it failed. */
export const AddNewCreditCardSubject$ = createSubject<Outcome>()
