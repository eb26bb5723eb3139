/** In browsers screen readers read it all the same. */
export const invisibleButAccessible = { opacity: 0 }
