import { useEffect, useState } from 'react'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { nowIn, writeDate } from 'app/i18n/dates'
import { onAppActive } from 'app/platform/device/appState'

const getToday = (timeZone?: string) => writeDate(nowIn(timeZone), CLASSIC_DEFAULT_FORMATTING)

/** Today's day key in a time zone, else the phone's own, which follows the clock past midnight. */
export function useToday(timeZone?: string) {
  const [, setRead] = useState('')
  const today = getToday(timeZone)

  useEffect(() => {
    const read = () => setRead(getToday(timeZone))
    const now = nowIn(timeZone)
    const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 0, 0, 1)
    const timer = setTimeout(read, +tomorrow - +now)
    // The timer stands still while the phone sleeps.
    const stopListening = onAppActive(read)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [today, timeZone])

  return today
}
