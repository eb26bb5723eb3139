import { createSubject } from 'app/services/state/createSubject'

/** Something keeps the user from booking; the checkout screen shows what. */
export const TransactProblemSubject$ = createSubject<{ showTransactProblem: boolean }>()
