/** A phone's screen reader leaves out what is clear altogether. */
export const invisibleButAccessible = { opacity: 0.02 }
