/*
 * Measures two moments in which little should be rendered: a press on a calendar day, and a poll
 * of a long inbox that brings nothing new. Each part opens its own page, waits until it has
 * settled, calls `take` to leave out the preparations, and notes what the following action costs.
 */
import { addDays, format } from 'date-fns'
import { byId } from '../../journeys/app'
import { runBenchmark, type Benchmark } from '../measuring/runBenchmark'
import { longTasks, timeMark } from '../measuring/waits'

const CONVERSATIONS = 1000
/** In ms: the inbox polls every six seconds. */
const POLL = 6500

async function measureDay(benchmark: Benchmark) {
  const { page, take } = await benchmark.openMeasured()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await byId(page, 'dateAndTimeBtn').click()
  const day = byId(page, format(addDays(new Date(), 8), 'yyyy-MM-dd'))
  await day.waitFor()
  await page.waitForTimeout(2000)
  await take()
  const wall = await timeMark(day, 'aria-pressed')
  // This second is not part of `wall`, but work that follows the mark still gets into the next
  // `take`.
  await page.waitForTimeout(1000)
  await benchmark.note('A press on a day, until its mark', { wall, ...(await take()) })
  await page.context().close()
}

async function measureInbox(benchmark: Benchmark) {
  const { control, state } = benchmark.server
  const booking = state.bookings.find(({ id }) => id === 'booking-1')!
  // The server has to hold the copies before the page opens. Their ids differ, as otherwise 1000
  // bookings would pass for one.
  for (let count = 0; count < CONVERSATIONS; count++) {
    state.bookings.push({ ...booking, id: `many-${count}` })
  }
  const { page, take } = await benchmark.openMeasured({ user: 'guest-1' })
  await page.getByRole('tab', { name: 'Inbox' }).click()
  await byId(page, 'inboxSectionCnt').waitFor()
  await page.mouse.move(195, 500)
  const isWhole = () =>
    control
      .received('/v1/bundles/bookings-inbox')
      .some(({ query }) => Number(query.limit) >= CONVERSATIONS)
  // Scrolls to the end until a request has asked for all conversations.
  while (!isWhole()) {
    await page.mouse.wheel(0, 3000)
    await page.waitForTimeout(50)
  }
  await page.waitForTimeout(2000)
  await take('cellKey')
  // Nothing is touched during this wait. At 6.5 seconds it is longer than the polling interval, so
  // it contains a poll.
  const tasks = await longTasks(page, () => page.waitForTimeout(POLL))
  const what = `A response that changes none of ${CONVERSATIONS} conversations, and the re-rendered rows`
  await benchmark.note(what, { ...tasks, ...(await take()) })
  await page.context().close()
}

// The inbox comes last because its 1000 bookings stay in the server's state.
void runBenchmark(async (benchmark) => {
  await measureDay(benchmark)
  await measureInbox(benchmark)
}, 1)
