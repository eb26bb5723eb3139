export type Strip = { getScrollableNode: () => unknown } | null

/** Phones have no mouse: a finger moves a strip by itself. */
export const enableMouseDrag = (_strip: Strip, _stops?: number[]): (() => void) | undefined =>
  undefined
