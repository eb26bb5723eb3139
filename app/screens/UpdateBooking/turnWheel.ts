import type { TimeSide } from 'app/components/calendar/TimeWheels'
import { getEndIndex } from 'app/records/bookings/reviewDates'

/** The slots on which the two wheels stand. */
type Wheels = { startIndex: number; endIndex: number }

type Rules = {
  /** The booking comes with full service, and always takes the minimum. */
  isFSV: boolean
  fsvMinimumHours: number
  /** Only the host may make a booking with full service longer. */
  isGuest: boolean
}

/** Where the wheels stand once one of them was turned: the end always comes after the start. */
export function turnWheel(
  side: TimeSide,
  index: number,
  { startIndex, endIndex }: Wheels,
  { isFSV, fsvMinimumHours, isGuest }: Rules,
): Wheels {
  if (side === 'start') {
    const chosen = { startIndex: index, endIndex }
    return { ...chosen, endIndex: getEndIndex(chosen, { isFSV, minimumHours: fsvMinimumHours }) }
  }
  if (isFSV && isGuest) return { startIndex, endIndex }
  return { startIndex: index <= startIndex ? index - 1 : startIndex, endIndex: index }
}
