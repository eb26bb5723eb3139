/** A mutex across tabs (Web Locks). Resolves with the function that releases it, as closing the tab does. */
export const acquireTabLock = (name: string) =>
  new Promise<() => void>((resolve) => {
    const hold = () => new Promise<void>((release) => resolve(release))
    // Without HTTPS there are no locks, and where storage is blocked the request rejects: the caller then goes on
    // without a lock.
    if ('locks' in navigator) navigator.locks.request(name, hold).catch(hold)
    else void hold()
  })
