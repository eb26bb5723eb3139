import { createScreenResult } from 'app/services/state/createScreenResult'

/** The guest has proved who they are, and goes on with what asked for it. */
export const identityResult = createScreenResult()
