import { useSyncExternalStore } from 'react'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { nowIn, writeDate } from 'app/i18n/dates'
import { onAppActive } from 'app/platform/device/appState'

const getToday = (timeZone?: string) => writeDate(nowIn(timeZone), CLASSIC_DEFAULT_FORMATTING)

/** Tells when the day has changed. */
function watchDay(timeZone: string | undefined, tell: () => void) {
  let timer: ReturnType<typeof setTimeout>
  function wait() {
    const now = nowIn(timeZone)
    const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 0, 0, 1)
    timer = setTimeout(read, +tomorrow - +now)
  }
  function read() {
    clearTimeout(timer)
    tell()
    wait()
  }
  wait()
  // The timer stands still while the phone sleeps.
  const stopListening = onAppActive(read)
  return () => {
    clearTimeout(timer)
    stopListening()
  }
}

/**
 * Today's day key in a time zone, else the phone's own, which follows the clock past midnight.
 * The React Compiler would keep a clock that is read while drawing at its first answer.
 */
export const useToday = (timeZone?: string) =>
  useSyncExternalStore(
    (tell) => watchDay(timeZone, tell),
    () => getToday(timeZone),
  )
