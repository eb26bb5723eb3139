/** A plain delay: phones scroll while JavaScript runs. */
export const userIdleFor = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, ms)
  })
