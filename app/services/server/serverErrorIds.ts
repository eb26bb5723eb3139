/** The error ids of the server that the app handles. */
export const ServerErrorIds = {
  something_went_wrong: 'something_went_wrong',
  duplicate_name_error: 'duplicate_name_error',
  tax_not_configurable: 'tax_not_configurable',
  ERROR_START_TIME_IN_PAST: 'ERROR_START_TIME_IN_PAST',
  ERROR_SPACE_IS_UNAVAILABLE: 'ERROR_SPACE_IS_UNAVAILABLE',
} as const

/** The entry of an id, if the app knows it. */
export const findServerError = (id?: string | null) =>
  Object.values(ServerErrorIds).find((known) => known === id)
