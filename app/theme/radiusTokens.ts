export const radiusTokens = {
  rounded0: 0,
  rounded2: 2,
  rounded4: 4,
  rounded6: 6,
  rounded9: 9,
  rounded12: 12,
  /** Larger than any control: a box becomes a circle or a pill. */
  roundedCircular: 999,
} as const
