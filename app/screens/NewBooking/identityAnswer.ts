import { createAnswer } from 'app/services/state/createAnswer'

/** The guest has proved who they are, and goes on with what asked for it. */
export const identityAnswer = createAnswer()
