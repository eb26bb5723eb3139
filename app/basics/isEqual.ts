/** Whether two plain values hold the same, however deep. The order of their fields counts. */
export const isEqual = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b)
