/** What the browser's history needs to know about the screens. */
export type ShownScreens = {
  /** How often Back can be pressed before it leaves the app. */
  countBackSteps: () => number
  goBack: () => void
  /** Whether Back would close a screen, and not only show another tab. */
  canClose: () => boolean
  /** The path and query that lead back to the open screen. */
  getUrl: () => string
  /** Calls the listener after every navigation. Returns the unsubscribe function. */
  onChange: (listener: () => void) => () => void
}
