import { createSubject } from 'app/services/state/createSubject'
import type { ServerErrorIds } from 'app/services/server/serverErrorIds'

/** How the saving of an add-on has ended. */
type Outcome = { success: true } | { error: keyof typeof ServerErrorIds }

/** Tells the form beside the offer for this booking, unless it was left before. */
export const CreateAddOnSubject$ = createSubject<Outcome & { bookingId: string }>()
