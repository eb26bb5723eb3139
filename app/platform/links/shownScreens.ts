/** What a browser's history has to know of the screens. */
export type ShownScreens = {
  /** How often Back can be pressed before it leaves the app. */
  countBackSteps: () => number
  goBack: () => void
  /** Whether Back would close a screen, and not only show another tab. */
  canClose: () => boolean
  /** The path and query that lead back to the open screen. */
  getAddress: () => string
  /** Tells of every change of the screens; the result ends it. */
  onChange: (listener: () => void) => () => void
}
