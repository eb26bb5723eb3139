const nothing = {}

/** Holds the place of a store key whose feature has no state yet. */
export const emptyReducer = (state: object = nothing) => state
