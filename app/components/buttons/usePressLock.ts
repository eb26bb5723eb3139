import { useRef } from 'react'
import { CloseToastsSubject$ } from 'app/components/toasts/toast'
import { handlePress } from 'app/services/state/pressWork'

/**
 * The press handler of a button that may submit something. Prevents double submits: ignores presses until the
 * outcome of the previous one, be it a success, an error or a lost response. The lock holds while a `worker()` runs
 * whose action `onPress` has dispatched before its first `await`, while a promise that `onPress` has returned is
 * pending, and while `isLoading`. A press that starts no such work, for example navigation, locks nothing.
 *
 * The shared buttons use it. Use it also for a touchable of your own that submits something:
 * `<Pressable onPress={usePressLock(join)}>`.
 */
export function usePressLock<Arguments extends unknown[]>(
  onPress: ((...args: Arguments) => unknown) | null | undefined,
  isLoading = false,
) {
  const work = useRef(0)
  return (...args: Arguments) => {
    if (!onPress || isLoading) return
    if (!work.current) CloseToastsSubject$.next('failures')
    handlePress(work, () => onPress(...args))
  }
}
