import type { TZDate } from '@date-fns/tz'
import { addDays } from 'date-fns'
import type { Page } from 'playwright-core'
import { byId } from '../../journeys/app'
import { measureInTurns, type Lab } from '../measuring/measureInTurns'
import { longTasks } from '../measuring/waits'

const BOOKINGS = 400

/** Every day of the year a booking of the host's first space, and some days two. */
function fillYear({ server: { state } }: Lab) {
  const [booking] = state.bookings
  const copies = Array.from({ length: BOOKINGS }, (_, index) => ({
    ...booking,
    id: `many-${index}`,
    start: addDays(booking.start, Math.floor((index * 365) / BOOKINGS)) as TZDate,
  }))
  state.bookings.push(...copies)
}

/** Moves the months until they stand still at their end. */
async function moveToEnd(page: Page, move: () => Promise<void>) {
  const place = () => byId(page, 'calendarList').evaluate((list) => list.scrollTop)
  let before: number
  do {
    before = await place()
    await move()
  } while ((await place()) !== before)
}

/** As a finger that stays on the screen. */
const drag = (page: Page, direction: number) =>
  moveToEnd(page, async () => {
    for (let step = 0; step < 20; step++) {
      await page.mouse.wheel(0, direction * 21)
      await page.waitForTimeout(25)
    }
  })

/** As a finger that lets go: quick, then slower and slower. */
const toss = (page: Page, direction: number) =>
  moveToEnd(page, async () => {
    for (let speed = 90; speed > 3; speed *= 0.9) {
      await page.mouse.wheel(0, direction * speed)
      await page.waitForTimeout(12)
    }
  })

async function measureYear(lab: Lab) {
  fillYear(lab)
  const { page, take } = await lab.openMeasured({ user: 'host-1' })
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
    await lab.note(`${name} a year of months`, { ...tasks, ...(await take()) })
  }
}

void measureInTurns(measureYear, 1)
