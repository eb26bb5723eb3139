import { createSubject } from 'app/services/state/createSubject'

/** How saving a card has ended, with the text to show when it failed. */
export const AddNewCreditCardSubject$ = createSubject<{ success: boolean; message?: string }>()
