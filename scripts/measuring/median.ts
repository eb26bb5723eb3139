/**
 * Sorts a copy, then takes the upper middle: 3 of [1, 2, 3, 4].
 */
export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]
