export type HorizontalList = { getScrollableNode: () => unknown } | null

/** Phones have no mouse: a touch scrolls the list natively. */
export const enableMouseDrag = (
  _list: HorizontalList,
  _snapOffsets?: number[],
): (() => void) | undefined => undefined
