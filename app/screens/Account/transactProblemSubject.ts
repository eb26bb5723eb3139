import { createSubject } from 'app/services/createSubject'

/** Something keeps the user from booking; the checkout screen shows what. */
export const TransactProblemSubject$ = createSubject<{ showTransactProblem: boolean }>()
