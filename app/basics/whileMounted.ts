/**
 * Runs the asynchronous work of an effect, and returns its cleanup. `isMounted` returns false after the cleanup, so
 * also when a dependency has changed. With it the work ignores a stale response:
 * `useEffect(() => whileMounted(async (isMounted) => …), [id])`.
 */
export function whileMounted(work: (isMounted: () => boolean) => unknown) {
  let isMounted = true
  work(() => isMounted)
  return () => {
    isMounted = false
  }
}
