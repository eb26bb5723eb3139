/** A browser's screen reader reads it all the same. */
export const invisibleButAccessible = { opacity: 0 }
