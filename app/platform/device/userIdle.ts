/** Phones scroll while the app works: here it only passes the time. */
export const userIdleFor = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, ms)
  })
