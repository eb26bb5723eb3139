/** Every action names its board by the external id. */
export type BoardPayload = { externalId: string }
