/** On phones screen readers skip what has no opacity at all. */
export const invisibleButAccessible = { opacity: 0.02 }
