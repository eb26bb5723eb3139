/** Tells that the user, not the app, moves a list in a sheet. */
export const useScrollEvents = (onScroll: () => void) => ({
  onScrollBeginDrag: onScroll,
  onMomentumScrollBegin: onScroll,
})
