import { useSyncExternalStore } from 'react'
import { onAppActive } from 'app/platform/device/appState'

const MINUTE = 60_000

/** Notifies every minute, and when the app returns to the foreground: timers pause while the phone sleeps. */
function subscribeToClock(notify: () => void) {
  let timer: ReturnType<typeof setTimeout>
  const schedule = () => {
    timer = setTimeout(read, MINUTE - (Date.now() % MINUTE))
  }
  function read() {
    clearTimeout(timer)
    notify()
    schedule()
  }
  schedule()
  const stopListening = onAppActive(read)
  return () => {
    clearTimeout(timer)
    stopListening()
  }
}

/**
 * A value that `read` computes from the current time. The component re-renders when it changes. If a component read
 * the clock while rendering, the React Compiler would memoise the first result.
 */
export const useClock = <Reading extends string | number | boolean>(read: () => Reading) =>
  useSyncExternalStore(subscribeToClock, read)
