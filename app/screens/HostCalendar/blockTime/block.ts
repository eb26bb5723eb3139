import { addDays, startOfDay } from 'date-fns'
import { getDaysDifference } from 'app/i18n/timeUtils'

const HOUR = 3_600_000
const HALF_HOUR = HOUR / 2

/** The next hour, until the host chooses another time. Times are milliseconds since 1970. */
export function createBlock(now: number) {
  const startDate = Math.ceil(now / HALF_HOUR) * HALF_HOUR
  return { startDate, endDate: startDate + HOUR, allDay: false, eventTitle: '' }
}

type Block = ReturnType<typeof createBlock>

/** A form can wait until the time in it has passed: the coming one then takes its place. */
export function keepComing(block: Block, now: number): Block {
  const { endDate, allDay, eventTitle } = block
  const hasPassed = allDay ? endDate < +startOfDay(now) : endDate <= now
  return hasPassed ? { ...createBlock(now), allDay, eventTitle } : block
}

/** What ends before it begins could not be sent. */
function keepInOrder(block: Block, end: number): Block {
  const { startDate, endDate, allDay } = block
  const isLate = allDay ? endDate < startDate : endDate <= startDate
  return isLate ? { ...block, endDate: end } : block
}

/** The first end that fits the start. */
const getFirstEnd = ({ startDate, allDay }: Block) => (allDay ? startDate : startDate + HOUR)

/** One whose new start lies behind its end stays as long as it was. */
export function setStart(block: Block, startDate: number) {
  const length = block.endDate - block.startDate
  const days = getDaysDifference(block.startDate, block.endDate)
  const end = block.allDay ? addDays(startDate, days).getTime() : startDate + length
  return keepInOrder({ ...block, startDate }, end)
}

/** Another end, or whole days. */
export function changeBlock(block: Block, change: Partial<Block>) {
  const changed = { ...block, ...change }
  return keepInOrder(changed, getFirstEnd(changed))
}
