export type HorizontalList = { getScrollableNode: () => unknown } | null

/** Phones have no mouse: a touch scrolls the list natively. */
export const enableMouseDrag = (
  _list: HorizontalList,
  _stops?: number[],
): (() => void) | undefined => undefined
