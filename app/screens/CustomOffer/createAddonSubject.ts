import { createSubject } from 'app/services/createSubject'
import type { ServerErrorIds } from 'app/services/serverErrorIds'

/** How the saving of an add-on has ended. */
export const CreateAddOnSubject$ = createSubject<
  { success: true } | { error: keyof typeof ServerErrorIds }
>()
