import { useEffect, useState } from 'react'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { writeDate } from 'app/i18n/dates'
import { onAppActive } from 'app/platform/device/appState'

const getToday = () => writeDate(new Date(), CLASSIC_DEFAULT_FORMATTING)

/** Today's day key, which follows the clock past midnight. */
export function useToday() {
  const [today, setToday] = useState(getToday)

  useEffect(() => {
    const read = () => setToday(getToday())
    const now = new Date()
    const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 0, 0, 1)
    const timer = setTimeout(read, +tomorrow - +now)
    // The timer stands still while the phone sleeps.
    const stopListening = onAppActive(read)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [today])

  return today
}
