import { createSubject } from 'app/services/state/createSubject'
import type { ServerErrorIds } from 'app/services/server/serverErrorIds'
import type { CreateAddonPayload } from './createAddonPayload'

/** How the saving of an add-on has ended. */
type Outcome = { success: true } | { error: keyof typeof ServerErrorIds }

/** Each outcome comes with what was sent: the form may hold another add-on by then. */
export const CreateAddOnSubject$ = createSubject<Outcome & { item: CreateAddonPayload }>()
