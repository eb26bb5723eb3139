import { useEffect, useState } from 'react'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { writeDate } from 'app/i18n/dates'

export const getToday = () => writeDate(new Date(), CLASSIC_DEFAULT_FORMATTING)

/** Today's day key, which follows the clock past midnight. */
export function useToday() {
  const [today, setToday] = useState(getToday)

  useEffect(() => {
    const now = new Date()
    const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, 0, 0, 1)
    const timer = setTimeout(() => setToday(getToday()), +tomorrow - +now)
    return () => clearTimeout(timer)
  }, [today])

  return today
}
