const touches = ['pointerdown', 'scroll']

const rests = new Map<number, Promise<void>>()

function waitForRest(ms: number) {
  return new Promise<void>((resolve) => {
    let last = performance.now()
    // A scrolled page tells of it so often that a new timer for each time would be felt.
    const note = () => (last = performance.now())
    for (const touch of touches) addEventListener(touch, note, true)
    function look() {
      const rest = last + ms - performance.now()
      if (rest > 0) return void setTimeout(look, rest)
      for (const touch of touches) removeEventListener(touch, note, true)
      rests.delete(ms)
      resolve()
    }
    setTimeout(look, ms)
  })
}

/** Comes when nobody has touched or scrolled anything for so long. All who wait for it share one timer. */
export function userIdleFor(ms: number) {
  const rest = rests.get(ms) ?? waitForRest(ms)
  rests.set(ms, rest)
  return rest
}
