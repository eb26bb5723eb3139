/** Every action names its board by the external id. */
export type OfBoard = { externalId: string }
