/** Phones scroll while the app works: here it only passes the time. */
export const untouchedFor = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, ms)
  })
