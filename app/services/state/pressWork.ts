/** A lock against double taps: how many tasks that one button has started are still running. */
type PressWork = { current: number }

let pressed: PressWork | undefined

/** Adds a task to the press that is being handled, if there is one. Returns a function that ends the task. */
export function joinPress() {
  const work = pressed
  if (!work) return () => {}
  work.current++
  return () => void work.current--
}

/**
 * Calls the handler of a press, and ignores further ones until its tasks have ended: the workers that its actions
 * start, and the promise that it returns.
 */
export function handlePress(work: PressWork, press: () => unknown) {
  if (work.current) return
  const outer = pressed
  pressed = work
  try {
    const result = press()
    if (result instanceof Promise) {
      const end = joinPress()
      // The handler that has created the promise is responsible for its errors.
      result.then(end, end)
    }
  } finally {
    pressed = outer
  }
}
