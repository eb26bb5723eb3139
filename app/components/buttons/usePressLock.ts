import { useRef } from 'react'
import { ToastsOverSubject$ } from 'app/components/toasts/toast'
import { handlePress } from 'app/services/state/pressWork'

/**
 * The press handler of a button that may send something: locked from the press to the outcome, good,
 * bad or lost. Callers do nothing for it. The lock holds while a `worker()` runs that the press
 * started by an action, while a promise that `onPress` gives back is open, and while `isLoading`. A
 * press that starts nothing, as one that navigates or counts, is over at once and locks nothing.
 *
 * The shared buttons use it. A touchable of your own that sends takes it too:
 * `<Pressable onPress={usePressLock(join)}>`.
 */
export function usePressLock<Arguments extends unknown[]>(
  onPress: ((...args: Arguments) => unknown) | null | undefined,
  isLoading = false,
) {
  const work = useRef(0)
  return (...args: Arguments) => {
    if (!onPress || isLoading) return
    if (!work.current) ToastsOverSubject$.next('failures')
    handlePress(work, () => onPress(...args))
  }
}
