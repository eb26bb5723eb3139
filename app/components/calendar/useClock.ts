import { useSyncExternalStore } from 'react'
import { onAppActive } from 'app/platform/device/appState'

const MINUTE = 60_000

/** Tells each minute, and at the return to the app: timers stand still while the phone sleeps. */
function watchClock(tell: () => void) {
  let timer: ReturnType<typeof setTimeout>
  const wait = () => {
    timer = setTimeout(read, MINUTE - (Date.now() % MINUTE))
  }
  function read() {
    clearTimeout(timer)
    tell()
    wait()
  }
  wait()
  const stopListening = onAppActive(read)
  return () => {
    clearTimeout(timer)
    stopListening()
  }
}

/**
 * What `read` makes of the present time. Whoever shows it is drawn anew once that has changed.
 * The React Compiler would keep a clock that is read while drawing at its first answer.
 */
export const useClock = <Reading extends string | number | boolean>(read: () => Reading) =>
  useSyncExternalStore(watchClock, read)
