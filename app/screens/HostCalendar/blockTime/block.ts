/**
 * A time that a host blocks. Each step updates the other fields, and derives from them `startDate` and `endDate`, which
 * are shown and sent.
 *
 * | step                              | the end                                                              |
 * | --------------------------------- | -------------------------------------------------------------------- |
 * | `setStart`, no end chosen yet     | moves with the start                                                 |
 * | `setStart` before the chosen end  | stays                                                                |
 * | `setStart` after the chosen end   | moves with the start, until that is before the chosen end again      |
 * | `setStart` on a day after it      | moves as well, and then counts as the chosen one on that day         |
 * | `setEnd`                          | is the chosen one, or an hour after the start if it isn't later      |
 * | `toggleAllDay`                    | stays, but its time of day is hidden; a night is the day it began on |
 * | `ensureUpcoming`, once it is over | is an hour after the new start, the next half-hour                   |
 */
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
    allDay: false,
    eventTitle: '',
    /** The start with its time of day, which "All day" hides. */
    start: startDate,
    /** 0 until the host chooses an end. It counts whenever the block starts before it. */
    chosenEnd: 0,
    /** The end on the day to which the host has moved the block. There it counts like a chosen one. */
    movedEnd: 0,
    /** How long the block stays when its start passes the chosen end: days, and the difference of the times of day. */
    length: { days: 0, time: HOUR },
  }
}

type Block = ReturnType<typeof createBlock>

/** The time in an unsaved form may have passed by now. The next hour then replaces it. */
export function ensureUpcoming(block: Block, now: number): Block {
  const { endDate, allDay, eventTitle } = block
  const hasPassed = allDay ? endDate < +startOfDay(now) : endDate <= now
  if (!hasPassed) return block
  const next = { ...createBlock(now), eventTitle }
  return allDay ? toggleAllDay(next) : next
}

function setTimeOfDay(day: number, time: number) {
  const date = new Date(time)
  return new Date(day).setHours(date.getHours(), date.getMinutes())
}

function getLength(start: number, end: number) {
  const days = getDaysDifference(start, end)
  return { days, time: end - addDays(start, days).getTime() }
}

function getEnd({ start, chosenEnd, movedEnd, length }: Block) {
  const kept = [chosenEnd, movedEnd].find((end) => end > start)
  if (kept) return kept
  const end = addDays(start, length.days).getTime() + length.time
  return end > start ? end : start + HOUR
}

/** An evening that ends after midnight is one day. */
function getLastDay(block: Block) {
  const { start, chosenEnd, length } = block
  const firstDay = startOfDay(start)
  if (chosenEnd >= +firstDay) return startOfDay(chosenEnd)
  return Math.min(+startOfDay(getEnd(block)), +addDays(firstDay, length.days))
}

/** Derives the dates that are shown and sent. */
function updateDates(block: Block): Block {
  const { start, allDay } = block
  return allDay
    ? { ...block, startDate: +startOfDay(start), endDate: +getLastDay(block) }
    : { ...block, startDate: start, endDate: getEnd(block) }
}

/** Changes the start. The end moves with it, unless the host has chosen a later one. */
export function setStart(block: Block, time: number) {
  const { chosenEnd, allDay } = block
  const start = allDay ? setTimeOfDay(time, block.start) : time
  const isSameDay = +startOfDay(start) === +startOfDay(block.start)
  if (allDay && isSameDay) return block
  const movedEnd = isSameDay ? block.movedEnd : 0
  // A start that moves back before the chosen end leaves the length as it is, in case it was a mistake.
  const latest = Math.max(start, block.start)
  const keptEnd = [chosenEnd, movedEnd].find((end) =>
    allDay ? end >= +startOfDay(latest) : end > latest,
  )
  const length = keptEnd ? getLength(start, keptEnd) : block.length
  const moved = { ...block, start, length, movedEnd }
  return updateDates(isSameDay ? moved : { ...moved, movedEnd: chosenEnd && getEnd(moved) })
}

/** Changes the end. While that is before the start, the block ends on the day of the start. */
export function setEnd(block: Block, time: number) {
  const { start, allDay } = block
  const chosenEnd = allDay ? setTimeOfDay(time, getEnd(block)) : time
  const end = chosenEnd < +startOfDay(start) ? setTimeOfDay(start, chosenEnd) : chosenEnd
  return updateDates({ ...block, chosenEnd, movedEnd: 0, length: getLength(start, end) })
}

export const toggleAllDay = (block: Block) => updateDates({ ...block, allDay: !block.allDay })
