import { addDays, format } from 'date-fns'
import { byId } from '../../journeys/app'
import { measureInTurns, type Lab } from '../measuring/measureInTurns'
import { longTasks, timeMark } from '../measuring/waits'

const CONVERSATIONS = 1000
/** The inbox asks again every six seconds. */
const POLL = 6500

async function measureDay(lab: Lab) {
  const { page, take } = await lab.openMeasured()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await byId(page, 'dateAndTimeBtn').click()
  const day = byId(page, format(addDays(new Date(), 8), 'yyyy-MM-dd'))
  await day.waitFor()
  await page.waitForTimeout(2000)
  await take()
  const wall = await timeMark(day, 'aria-pressed')
  await page.waitForTimeout(1000)
  await lab.note('A press on a day, until its mark', { wall, ...(await take()) })
  await page.context().close()
}

async function measureInbox(lab: Lab) {
  const { control, state } = lab.server
  const booking = state.bookings.find(({ id }) => id === 'booking-1')!
  for (let count = 0; count < CONVERSATIONS; count++) {
    state.bookings.push({ ...booking, id: `many-${count}` })
  }
  const { page, take } = await lab.openMeasured({ user: 'guest-1' })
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
  await page.waitForTimeout(2000)
  await take('cellKey')
  const tasks = await longTasks(page, () => page.waitForTimeout(POLL))
  const what = `An answer that changes none of ${CONVERSATIONS} conversations, and the rows drawn again`
  await lab.note(what, { ...tasks, ...(await take()) })
  await page.context().close()
}

void measureInTurns(async (lab) => {
  await measureDay(lab)
  await measureInbox(lab)
}, 1)
