/** Indices of the results sheet's snap points: a band at the lower edge, and the full height. */
export const COLLAPSED = 1
export const FULL = 2
