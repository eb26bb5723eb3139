import type { TimeSide } from 'app/components/calendar/TimeWheels'
import { getEndIndex } from 'app/records/bookings/reviewDates'

/** The selected slots of the two wheels of a time picker. */
type Wheels = { startIndex: number; endIndex: number }

type Rules = {
  /** The booking comes with full service, and always has the minimum length. */
  isFSV: boolean
  minimumHours: number
  /** Only the host may make a booking with full service longer. */
  isGuest: boolean
}

/** The selection after one of the wheels has been turned. The end always stays after the start. */
export function turnWheel(
  side: TimeSide,
  index: number,
  { startIndex, endIndex }: Wheels,
  { isFSV, minimumHours, isGuest }: Rules,
): Wheels {
  if (side === 'start') {
    const chosen = { startIndex: index, endIndex }
    return { ...chosen, endIndex: getEndIndex(chosen, { isFSV, minimumHours }) }
  }
  if (isFSV && isGuest) return { startIndex, endIndex }
  return { startIndex: index <= startIndex ? index - 1 : startIndex, endIndex: index }
}
