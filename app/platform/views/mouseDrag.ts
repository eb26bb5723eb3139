export type Strip = { getScrollableNode: () => unknown } | null

/** Phones have no mouse: a finger moves a strip by itself. */
export const letMouseDrag = (_strip: Strip, _stops?: number[]): (() => void) | undefined =>
  undefined
