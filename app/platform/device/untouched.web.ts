const touches = ['pointerdown', 'scroll']

const rests = new Map<number, Promise<void>>()

function waitForRest(ms: number) {
  return new Promise<void>((resolve) => {
    const end = () => {
      for (const touch of touches) removeEventListener(touch, beginAnew, true)
      rests.delete(ms)
      resolve()
    }
    let timer = setTimeout(end, ms)
    function beginAnew() {
      clearTimeout(timer)
      timer = setTimeout(end, ms)
    }
    for (const touch of touches) addEventListener(touch, beginAnew, true)
  })
}

/** Comes when nobody has touched or scrolled anything for so long. All who wait for it share one timer. */
export function untouchedFor(ms: number) {
  const rest = rests.get(ms) ?? waitForRest(ms)
  rests.set(ms, rest)
  return rest
}
