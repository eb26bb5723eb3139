/** The places of the results sheet: a band at the lower edge, and the whole height. */
export const COLLAPSED = 1
export const FULL = 2
