import type { TZDate } from '@date-fns/tz'
import { addDays } from 'date-fns'
import type { Page } from 'playwright-core'
import { byId } from '../../journeys/app'
import { runBenchmark, type Benchmark } from '../measuring/runBenchmark'
import { longTasks } from '../measuring/waits'

const BOOKINGS = 400

/** Adds one booking of the host's first space for each day of the year, and two on some days. */
function fillYear({ server: { state } }: Benchmark) {
  const [booking] = state.bookings
  const copies = Array.from({ length: BOOKINGS }, (_, index) => ({
    ...booking,
    id: `many-${index}`,
    start: addDays(booking.start, Math.floor((index * 365) / BOOKINGS)) as TZDate,
  }))
  state.bookings.push(...copies)
}

/** Scrolls the months until they reach the end. */
async function moveToEnd(page: Page, move: () => Promise<void>) {
  const place = () => byId(page, 'calendarList').evaluate((list) => list.scrollTop)
  let before: number
  do {
    before = await place()
    await move()
  } while ((await place()) !== before)
}

/** Scrolls at a steady speed, like a finger that stays on the screen. */
const drag = (page: Page, direction: number) =>
  moveToEnd(page, async () => {
    for (let step = 0; step < 20; step++) {
      await page.mouse.wheel(0, direction * 21)
      await page.waitForTimeout(25)
    }
  })

/** Scrolls with momentum, like a finger that lets go: fast, then slower and slower. */
const toss = (page: Page, direction: number) =>
  moveToEnd(page, async () => {
    for (let speed = 90; speed > 3; speed *= 0.9) {
      await page.mouse.wheel(0, direction * speed)
      await page.waitForTimeout(12)
    }
  })

async function measureYear(benchmark: Benchmark) {
  fillYear(benchmark)
  const { page, take } = await benchmark.openMeasured({ user: 'host-1' })
  await page.getByRole('tab', { name: 'Calendar' }).click()
  await byId(page, 'calendarList').waitFor()
  await page.waitForTimeout(3000)
  await page.mouse.move(195, 500)
  for (const [name, move] of Object.entries({ Dragging: drag, Throwing: toss })) {
    await take()
    const tasks = await longTasks(page, async () => {
      await move(page, 1)
      await move(page, -1)
    })
    await benchmark.note(`${name} a year of months`, { ...tasks, ...(await take()) })
  }
}

void runBenchmark(measureYear, 1)
