import { createSubject } from 'app/services/state/createSubject'

/** Tells an open billing form that the address is saved. */
export const BillingFormSubject$ = createSubject<void>()
