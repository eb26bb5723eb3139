/** In browsers screen readers also read elements with `opacity: 0`. */
export const invisibleButAccessible = { opacity: 0 }
