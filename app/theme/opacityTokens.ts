export const opacityTokens = {
  initial: 1,
  /** A control while it is pressed, and the dark layer behind a sheet. */
  active: 0.7,
  inactive: 0.5,
  backdrop: 0.1,
} as const
