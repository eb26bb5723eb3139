/**
 * Runs the asynchronous work of an effect, and gives back what ends the effect. `isShown` tells the work
 * whether its outcome is still wanted: `useEffect(() => whileMounted(async (isShown) => …), [id])`.
 */
export function whileMounted(work: (isShown: () => boolean) => unknown) {
  let isShown = true
  work(() => isShown)
  return () => {
    isShown = false
  }
}
