/** Comes when nobody has touched or scrolled anything for so long. */
export const untouchedFor = (ms: number) =>
  new Promise<void>((resolve) => {
    const listening = new AbortController()
    const end = () => {
      listening.abort()
      resolve()
    }
    let timer = setTimeout(end, ms)
    const beginAnew = () => {
      clearTimeout(timer)
      timer = setTimeout(end, ms)
    }
    const options = { capture: true, signal: listening.signal }
    for (const event of ['pointerdown', 'scroll']) addEventListener(event, beginAnew, options)
  })
