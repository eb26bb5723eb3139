/** Waits until no other tab holds the lock of that name. The result gives it back, as closing the tab does. */
export const acquireTabLock = (name: string) =>
  new Promise<() => void>((take) => {
    const hold = () => new Promise<void>((giveBack) => take(giveBack))
    // A page that came unencrypted has none, and one that may store nothing gets none.
    if ('locks' in navigator) navigator.locks.request(name, hold).catch(hold)
    else void hold()
  })
