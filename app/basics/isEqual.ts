/** Deep equality of plain values. The order of their fields counts. */
export const isEqual = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b)
