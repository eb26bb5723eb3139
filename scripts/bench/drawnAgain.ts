/*
 * Reports how much is drawn, and how many long tasks run, when a calendar day is pressed, a filter
 * is ticked and an unchanged inbox is polled. Both parts share one app but open their own page, on
 * which the drawing is watched from the start. They bring the page to the state of interest at
 * full speed, slow the processor down, and only then pass the action to `measureTouch`, which
 * prints the result.
 */
import { addDays, format } from 'date-fns'
import type { Page } from 'playwright-core'
import { byId, openApp } from '../../journeys/app'
import { countDrawn, longTasks, SLOWER, tell, timeMark, watchDrawing, type App } from '../measure'

const CONVERSATIONS = 1000
/** The inbox asks again every six seconds. */
const POLL = 6500

async function measureTouch(
  page: Page,
  what: string,
  property: string,
  act: () => Promise<void>,
  wanted = '',
) {
  let count = 0
  // The action runs once and serves both measurements: `longTasks` wraps `countDrawn`, whose count
  // leaves the callback through the outer variable.
  const tasks = await longTasks(page, async () => {
    count = await countDrawn(page, property, act)
  })
  tell(what, `${count}; tasks over 50 ms: ${tasks}`, wanted)
}

async function openPage(app: App, user?: string) {
  const page = await app.openPhone({ user })
  await watchDrawing(page)
  return page
}

/**
 * The pause lets work that is still under way finish at full speed. The slowdown then stays on, so
 * the filters in `measureSearch` are measured with it too.
 */
async function slowDown(page: Page) {
  await page.waitForTimeout(2000)
  const processor = await page.context().newCDPSession(page)
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
}

async function measureSearch(app: App) {
  const page = await openPage(app)
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await byId(page, 'dateAndTimeBtn').click()
  const day = byId(page, format(addDays(new Date(), 8), 'yyyy-MM-dd'))
  await day.waitFor()
  await slowDown(page)
  // Set while `measureTouch` runs `pressDay`, so it can't be reported before that has finished.
  let press = 0
  const pressDay = async () => {
    press = await timeMark(day, 'aria-pressed')
    await page.waitForTimeout(1000)
  }
  await measureTouch(page, 'Days drawn by a press on one of a calendar', 'isPast', pressDay)
  tell('From that press to its mark', `${Math.round(press)} ms`, 'under 100 ms')

  await page.goBack()
  await byId(page, 'filtersBtn').first().click()
  const box = page.getByRole('checkbox').first()
  await box.waitFor()
  await page.waitForTimeout(2000)
  await measureTouch(
    page,
    'Results drawn by a tick in the filters',
    'firstListingStyle',
    async () => {
      await box.click()
      await page.waitForTimeout(3000)
    },
  )
  await page.context().close()
}

async function measureInbox(app: App) {
  const { control, state } = app.server
  const booking = state.bookings.find(({ id }) => id === 'booking-1')!
  // The copies have to be in place before the page opens. Each has its own id, from many-0 to
  // many-999, but shares its nested objects with the original.
  for (let count = 0; count < CONVERSATIONS; count++) {
    state.bookings.push({ ...booking, id: `many-${count}` })
  }
  const page = await openPage(app, 'guest-1')
  await page.getByRole('tab', { name: 'Inbox' }).click()
  await byId(page, 'inboxSectionCnt').waitFor()
  await page.mouse.move(195, 500)
  const isWhole = () =>
    control
      .received('/v1/bundles/bookings-inbox')
      .some(({ query }) => Number(query.limit) >= CONVERSATIONS)
  // Asked for at the end of a list that holds them all.
  while (!isWhole()) {
    await page.mouse.wheel(0, 3000)
    await page.waitForTimeout(50)
  }
  await slowDown(page)
  const what = `Rows drawn by an answer that changes none of ${CONVERSATIONS} conversations`
  // The wait is half a second longer than the interval of the inbox, so a poll falls into it
  // wherever the interval stands at its start.
  await measureTouch(page, what, 'cellKey', () => page.waitForTimeout(POLL), '0, none')
  await page.context().close()
}

async function measure() {
  const app = await openApp()
  await measureSearch(app)
  await measureInbox(app)
  await app.close()
  process.exit(0)
}

console.log(`The processor is slowed ${SLOWER} times.`)
void measure()
