import { addDays, startOfDay } from 'date-fns'
import { getDaysDifference } from 'app/i18n/timeUtils'

const HOUR = 3_600_000
const HALF_HOUR = HOUR / 2

/** The initial values: one hour, from the next half-hour on. Times are milliseconds since 1970. */
export function createBlock(now: number) {
  const startDate = Math.ceil(now / HALF_HOUR) * HALF_HOUR
  return {
    startDate,
    endDate: startDate + HOUR,
    /** Set once the host chooses an end. The initial one may be after midnight. */
    isEndChosen: false,
    allDay: false,
    eventTitle: '',
  }
}

type Block = ReturnType<typeof createBlock> & {
  /** The times before "All day" was turned on. Days that are chosen since then begin at midnight. */
  timesBefore?: { startDate: number; endDate: number }
}

/** The time in an unsaved form may have passed by now. The next hour then replaces it. */
export function ensureUpcoming(block: Block, now: number): Block {
  const { endDate, allDay, eventTitle } = block
  const hasPassed = allDay ? endDate < +startOfDay(now) : endDate <= now
  if (!hasPassed) return block
  const next = { ...createBlock(now), eventTitle }
  return allDay ? toggleAllDay(next) : next
}

/** If the block ends before it starts, replaces its end with `end`: otherwise it couldn't be sent. */
function ensureEndAfterStart(block: Block, end: number): Block {
  const { startDate, endDate, allDay, isEndChosen } = block
  const endsBeforeStart = allDay ? endDate < startDate : endDate <= startDate
  return endsBeforeStart ? { ...block, endDate: end, isEndChosen: allDay && isEndChosen } : block
}

function setTimeOfDay(day: number, time: number) {
  const date = new Date(time)
  return new Date(day).setHours(date.getHours(), date.getMinutes())
}

/** The end on the day of the start, at the same time of day as before. If that is too early, an hour after the start. */
function getDefaultEnd({ startDate, endDate, allDay }: Block) {
  if (allDay) return startDate
  const end = setTimeOfDay(startDate, endDate)
  return end > startDate ? end : startDate + HOUR
}

/** Changes the start. If it is now after the end, the end moves with it, and the block keeps its length. */
export function setStart(block: Block, startDate: number) {
  const length = block.endDate - block.startDate
  const days = getDaysDifference(block.startDate, block.endDate)
  const end = block.allDay ? addDays(startDate, days).getTime() : startDate + length
  return ensureEndAfterStart({ ...block, startDate }, end)
}

/** Changes the end, or switches to whole days and back. */
export function changeBlock(block: Block, change: Partial<Block>) {
  const changed = { ...block, ...change }
  return ensureEndAfterStart(changed, getDefaultEnd(changed))
}

/** Turns "All day" on, or off again with the times of day from before. */
export function toggleAllDay(block: Block) {
  const { startDate, endDate, allDay, isEndChosen, timesBefore = block } = block
  if (!allDay) {
    return changeBlock(block, {
      allDay: true,
      endDate: isEndChosen ? endDate : startDate,
      timesBefore: { startDate, endDate },
    })
  }
  return changeBlock(block, {
    allDay: false,
    startDate: setTimeOfDay(startDate, timesBefore.startDate),
    endDate: setTimeOfDay(endDate, timesBefore.endDate),
    timesBefore: undefined,
  })
}
