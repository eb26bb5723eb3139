const touches = ['pointerdown', 'scroll']

/** Comes when nobody has touched or scrolled anything for so long. */
export const untouchedFor = (ms: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      for (const touch of touches) removeEventListener(touch, beginAnew, true)
      resolve()
    }
    let timer = setTimeout(end, ms)
    function beginAnew() {
      clearTimeout(timer)
      timer = setTimeout(end, ms)
    }
    for (const touch of touches) addEventListener(touch, beginAnew, true)
  })
