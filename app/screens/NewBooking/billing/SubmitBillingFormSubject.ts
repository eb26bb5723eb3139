import { createSubject } from 'app/services/state/createSubject'

/** Tells the open billing form that Save was pressed in the header. */
export const SubmitBillingFormSubject$ = createSubject<void>()
