/** What the sheet package offers for one drawn sheet. */
type RenderedSheet = {
  expand(): void
  close(): void
  collapse(): void
  snapToIndex(index: number): void
}

/**
 * Moves one sheet. The package ignores a move before its first layout, and one that follows another
 * in the same moment; the handle sees to it that the latest wish comes true.
 */
export function createSheetHandle() {
  let drawn: RenderedSheet | null = null
  let isReady = false
  let isShown = false
  let isClosing = false
  let waitingMove: ((sheet: RenderedSheet) => void) | undefined
  let lastMove: ((sheet: RenderedSheet) => void) | undefined
  let afterClose: (() => void)[] = []

  function move(step: (sheet: RenderedSheet) => void) {
    if (!drawn || !isReady || isClosing) {
      waitingMove = step
      return
    }
    waitingMove = undefined
    isShown = true
    lastMove = step
    step(drawn)
  }

  function makeWaitingMove() {
    if (waitingMove) move(waitingMove)
  }

  return {
    attach(sheet: RenderedSheet | null) {
      drawn = sheet
    },
    expand: () => move((sheet) => sheet.expand()),
    collapse: () => move((sheet) => sheet.collapse()),
    snapToIndex: (index: number) => move((sheet) => sheet.snapToIndex(index)),
    /** Runs `then` when the sheet is out of sight: at once when it already is. */
    close(then?: () => void) {
      waitingMove = undefined
      if (!isShown) {
        then?.()
        return
      }
      if (then) afterClose.push(then)
      isClosing = true
      drawn?.close()
    },
    isClosing: () => isClosing,
    /** The package has measured the sheet. One that was closed below another screen still stands open. */
    ready() {
      isReady = true
      if (isClosing) drawn?.close()
      makeWaitingMove()
    },
    /** The sheet can't be measured, since its screen is not drawn. */
    hidden() {
      isReady = false
    },
    shown() {
      isShown = true
    },
    /** The sheet is on its way to where its point no longer is. */
    missed() {
      if (lastMove && !isClosing) move(lastMove)
    },
    /** The sheet stands still at one of its points, maybe because a finger held it while it closed. */
    rested() {
      if (isClosing) drawn?.close()
    },
    closed() {
      isShown = false
      isClosing = false
      const steps = afterClose
      afterClose = []
      for (const step of steps) step()
      makeWaitingMove()
    },
  }
}

export type SheetHandle = ReturnType<typeof createSheetHandle>
