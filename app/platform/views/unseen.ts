/** A phone's screen reader leaves out what is clear altogether. */
export const unseen = { opacity: 0.02 }
