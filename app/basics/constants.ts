/** The states of a request in the store's status blocks. */
export const IDLE = 'STATUS_IDLE'
export const LOADING = 'STATUS_LOADING'
export const SUCCESS = 'STATUS_SUCCESS'
export const FAILURE = 'STATUS_FAILURE'

/** Build environments, compared with the setting ENVIRONMENT. */
export const DEV_ENVIRONMENT = 'DEV'
export const PRODUCTION_ENVIRONMENT = 'PRODUCTION'

/** Title of the row for the user's own area, which heads the lists of suggested places. */
export const CURRENT_METRO = 'Current Metro Area'

/** Which threads the inbox requests. */
export const MSG_TYPE_PRIORITY = 'requested'
export const MSG_TYPE_REGULAR = 'not_requested'

export const COUNTRY_US = 'US'
export const COUNTRY_CA = 'CA'
export const COUNTRY_AU = 'AU'

export const FALLBACK_LOCATION = 'Los Angeles'
/** Hours, when a listing states none. */
export const MINIMUM_BOOKING_DURATION = 1
