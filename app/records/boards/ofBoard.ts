/** Every action names its board by the external id. */
export type OfBoard = { externalId: string }

/** A board that is being made has no id yet. */
export const NEW_BOARD = ''
