import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { byId, followLink, startApp, until } from './app'

type PageWindow = Window & { paint: typeof requestAnimationFrame; wait: typeof setTimeout }

/** Before the app loads: its clock can be stopped later, while the browser goes on painting. */
async function prepareClock(page: Page) {
  await page.addInitScript(() => {
    const { requestAnimationFrame, setTimeout } = window
    Object.assign(window, {
      paint: requestAnimationFrame.bind(window),
      wait: setTimeout.bind(window),
    })
  })
  await page.clock.install()
}

/** Lets the app's time pass, frame by frame, so that no result depends on the speed of the machine. */
async function pass(page: Page, ms: number) {
  for (let passed = 0; passed < ms; passed += 16) {
    await page.clock.runFor(16)
    // Twice: what a frame has measured is rendered in the next one.
    for (const _frame of [1, 2]) {
      await page.evaluate(() => {
        const { paint, wait } = window as unknown as PageWindow
        return new Promise((done) => void paint(() => void wait(done)))
      })
    }
  }
}

async function stopClock(page: Page) {
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000)
  await pass(page, 16)
}

async function findCentre(element: Locator) {
  const { x, y, width, height } = (await element.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

/** Presses without waiting for anything, as an impatient finger does. */
async function press(page: Page, element: Locator) {
  const { x, y } = await findCentre(element)
  await page.touchscreen.tap(x, y)
}

/** Puts a finger down. Returns the function that lifts it. */
async function touch(page: Page, element: Locator) {
  const { x, y } = await findCentre(element)
  const fingers = await page.context().newCDPSession(page)
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] })
  return () => fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

// The first sheet needs some frames until it appears. If it was closed meanwhile, no menu opened any more.
for (const [name, interrupt] of [
  ['a second press', press],
  ['a link', (page: Page) => followLink(page, 'inbox/booking-1')],
] as const) {
  test(`menus open and close after ${name} has interrupted the first one`, async () => {
    const { openPhone } = await startApp()
    const page = await openPhone({
      user: 'guest-1',
      link: 'inbox/booking-1',
      prepare: prepareClock,
    })
    const opener = byId(page, 'infoMenuBtn')
    const entry = page.getByText('View listing')
    await opener.click({ trial: true })
    await stopClock(page)
    await press(page, opener)
    await pass(page, 64)
    await interrupt(page, opener)
    await pass(page, 2000)
    if (!(await entry.isVisible())) await press(page, opener)
    await pass(page, 800)
    assert.ok(await entry.isVisible())

    // The backdrop closes it, and the menu can be opened again as soon as it is out of sight.
    await page.touchscreen.tap(195, 300)
    await pass(page, 560)
    assert.ok(!(await entry.isVisible()))
    await press(page, opener)
    await pass(page, 800)
    assert.ok(await entry.isVisible())
  })
}

// Without motion the question is there at once.
for (const hasMotion of [true, false]) {
  const motion = hasMotion ? 'with' : 'without'
  test(`a slow second tap on "Cancel booking" doesn’t answer the question, ${motion} motion`, async () => {
    const { openPhone, server } = await startApp()
    const booking = server.state.bookings.find(({ isInstant }) => isInstant)!
    const page = await openPhone({
      user: booking.listing.ownerId,
      link: `manage_booking/${booking.id}`,
      hasMotion,
      prepare: prepareClock,
    })
    await page.getByText('Cancel Booking', { exact: true }).click()
    await page.getByRole('textbox').fill('Water')
    const cancel = page.getByRole('button', { name: 'Cancel booking' })
    await cancel.click({ trial: true })
    await stopClock(page)
    await press(page, cancel)
    await pass(page, 480)
    const isCancelled = () =>
      server.control.received(`/v1/contracts/${booking.id}/host/cancel`).length > 0
    // The finger lifts when the sheet takes presses already.
    const lift = await touch(page, cancel.last())
    await pass(page, 160)
    await lift()
    await pass(page, 160)
    assert.ok(!isCancelled())
    await press(page, cancel.last())
    await page.clock.resume()
    await until(() => isCancelled())
  })
}

test('a menu without motion takes presses after the time of a double tap', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({
    user: 'guest-1',
    link: 'inbox/booking-1',
    hasMotion: false,
    prepare: prepareClock,
  })
  const opener = byId(page, 'infoMenuBtn')
  await opener.click({ trial: true })
  await stopClock(page)
  await press(page, opener)
  await pass(page, 400)
  await press(page, page.getByText('View listing'))
  await page.clock.resume()
  await byId(page, 'startBookingBtn').waitFor()
})

test('the second tap on Back leaves the sheet on the screen below open', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({
    user: 'guest-1',
    link: 'boards/board-1-shared',
    prepare: prepareClock,
  })
  const shown = (id: string) => byId(page, id).filter({ visible: true })
  await shown('commentListingBtn').first().click()
  await shown('addCommentTxt').click({ trial: true })
  await followLink(page, 'boards/board-2-shared')
  await shown('boardTitle').getByText('Spring lookbook').waitFor()
  const arrow = page.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last()
  await arrow.click({ trial: true })
  const { x, y } = await findCentre(arrow)
  await stopClock(page)
  for (const _tap of [1, 2]) {
    await page.touchscreen.tap(x, y)
    await pass(page, 160)
  }
  await pass(page, 800)
  assert.ok(await shown('addCommentTxt').isVisible())
})
