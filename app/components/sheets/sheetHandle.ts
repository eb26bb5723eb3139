/** The methods of the sheet package for one rendered sheet. */
type RenderedSheet = {
  expand(): void
  close(): void
  collapse(): void
  snapToIndex(index: number): void
}

/**
 * Moves one sheet. The package ignores a move before its first layout, and one that immediately follows another.
 * The handle makes sure that the latest one takes effect.
 */
export function createSheetHandle() {
  let rendered: RenderedSheet | null = null
  let isReady = false
  let isShown = false
  let hasAppeared = false
  let isClosing = false
  let pendingMove: ((sheet: RenderedSheet) => void) | undefined
  let lastMove: ((sheet: RenderedSheet) => void) | undefined
  let afterClose: (() => void)[] = []

  function move(step: (sheet: RenderedSheet) => void) {
    if (!rendered || !isReady || isClosing) {
      pendingMove = step
      return
    }
    pendingMove = undefined
    isShown = true
    lastMove = step
    step(rendered)
  }

  function runPendingMove() {
    if (pendingMove) move(pendingMove)
  }

  return {
    attach(sheet: RenderedSheet | null) {
      rendered = sheet
    },
    expand: () => move((sheet) => sheet.expand()),
    collapse: () => move((sheet) => sheet.collapse()),
    snapToIndex: (index: number) => move((sheet) => sheet.snapToIndex(index)),
    /** Runs `then` when the sheet has closed, or at once if it is already closed. */
    close(then?: () => void) {
      pendingMove = undefined
      if (!isShown) {
        then?.()
        return
      }
      if (then) afterClose.push(then)
      isClosing = true
      // The package would never report that a sheet has closed which hadn't appeared yet.
      if (hasAppeared) rendered?.close()
    },
    isClosing: () => isClosing,
    /** The package has measured the sheet. A sheet that was closed while its screen was covered is still open. */
    ready() {
      isReady = true
      if (isClosing) rendered?.close()
      runPendingMove()
    },
    /** The sheet can't be measured, since its screen is hidden. */
    hidden() {
      isReady = false
    },
    /** The sheet has appeared, or is still there. */
    shown() {
      isShown = true
      if (isClosing && !hasAppeared) rendered?.close()
      hasAppeared = true
    },
    /** The snap point has moved, and the sheet is animating to its old position. */
    snapPointMoved() {
      if (lastMove && !isClosing) move(lastMove)
    },
    /** The sheet has settled at a snap point, perhaps because the user held it while it was closing. */
    rested() {
      if (isClosing) rendered?.close()
    },
    closed() {
      isShown = false
      hasAppeared = false
      isClosing = false
      const steps = afterClose
      afterClose = []
      for (const step of steps) step()
      runPendingMove()
    },
  }
}

export type SheetHandle = ReturnType<typeof createSheetHandle>
