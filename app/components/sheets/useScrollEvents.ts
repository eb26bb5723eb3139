/** Calls `onScroll` when the user, not the app, scrolls a list in a sheet. */
export const useScrollEvents = (onScroll: () => void) => ({
  onScrollBeginDrag: onScroll,
  onMomentumScrollBegin: onScroll,
})
