/** A browser's screen reader reads it all the same. */
export const unseen = { opacity: 0 }
