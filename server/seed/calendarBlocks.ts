/*
 * Creates all-day calendar entries for two listings, counted from the day of the call.
 */
import { addDays } from 'date-fns'
import type { CalendarBlock } from '../state'

/** Theo's own plans, as [listing, days from today, number of days, title]. */
const plans: [string, number, number, string][] = [
  ['10000', 7, 1, 'New paint for the cyclorama'],
  ['10002', 9, 2, 'The gardener is on the roof'],
]

export const createCalendarBlocks = (): CalendarBlock[] =>
  plans.map(([listingId, days, length, summary], index) => {
    const at = (offset: number) => {
      const day = addDays(new Date(), days + offset)
      return { date: { y: day.getFullYear(), m: day.getMonth() + 1, d: day.getDate() } }
    }
    // The end is the last blocked day itself: a plan of 2 days that starts in 9 days ends in 10,
    // and one of a single day starts and ends on the same date.
    return {
      groupId: `plan-${index + 1}`,
      spaceId: `space-${listingId}`,
      summary,
      allDay: true,
      start: at(0),
      end: at(length - 1),
    }
  })
