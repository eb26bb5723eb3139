import { createScreenResult } from 'app/services/state/createScreenResult'

/** Notifies the screen that has opened the identity check that the guest is verified. */
export const identityResult = createScreenResult()
