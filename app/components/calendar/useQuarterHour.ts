import { useEffect, useState } from 'react'
import { nowIn } from 'app/i18n/dates'

const QUARTER = 15 * 60_000

const getQuarter = () => Math.floor(Date.now() / QUARTER) * QUARTER

/**
 * When the running quarter of an hour began. In every time zone slots begin with one, so whoever
 * judges them by this time judges them anew when one has passed. It is read off the space's clock, or
 * without a zone off the phone's.
 */
export function useQuarterHour(timeZone?: string) {
  const [quarter, setQuarter] = useState(getQuarter)

  useEffect(() => {
    const timer = setTimeout(() => setQuarter(getQuarter()), quarter + QUARTER - Date.now())
    return () => clearTimeout(timer)
  }, [quarter])

  return +nowIn(timeZone, quarter)
}
