import { createSubject } from 'app/services/state/createSubject'
import type { ServerErrorIds } from 'app/services/server/serverErrorIds'

/** How the saving of an add-on has ended. */
export const CreateAddOnSubject$ = createSubject<
  { success: true } | { error: keyof typeof ServerErrorIds }
>()
