/** How much of the work that the presses of one button started is still running. */
type PressWork = { current: number }

let pressed: PressWork | undefined

/** Joins the press that is being handled, if there is one. The result ends the part in it. */
export function joinPress() {
  const work = pressed
  if (!work) return () => {}
  work.current++
  return () => void work.current--
}

/**
 * Handles a press. To its work belong the workers that its actions start, and the promise that it
 * gives back. A press on a button whose work still runs is ignored.
 */
export function handlePress(work: PressWork, press: () => unknown) {
  if (work.current) return
  const outer = pressed
  pressed = work
  try {
    const result = press()
    if (result instanceof Promise) {
      const end = joinPress()
      // The one who made the promise answers for its failure.
      result.then(end, end)
    }
  } finally {
    pressed = outer
  }
}
