/** On phones screen readers skip elements with `opacity: 0`. */
export const invisibleButAccessible = { opacity: 0.02 }
