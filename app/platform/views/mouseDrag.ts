export type Strip = { getScrollableNode: () => unknown } | null

/** Phones have no mouse: a touch scrolls the list natively. */
export const enableMouseDrag = (_strip: Strip, _stops?: number[]): (() => void) | undefined =>
  undefined
