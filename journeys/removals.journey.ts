/*
 * Runs the same removal test on every list in `places`, against one shared app. An entry's `open`
 * brings a phone to its list, and fills it either in the server's state or through the screens
 * themselves. The test then removes three rows, by a press with a check of what lies under it, by
 * a mouse click and by the Enter key, and compares the number of buttons after each.
 */
import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { test } from 'node:test'
import { addDays, format, nextThursday } from 'date-fns'
import type { Locator, Page } from 'playwright-core'
import type { ServerState } from '../server/state'
import { byId, goBackUntil, startApp, until, waitUntilStable } from './app'
import { startBooking } from './goToCheckout'

/**
 * A promise that every test below awaits. What one test changes in the server's state is still
 * there for the next, so each brings its own phone and its own rows.
 */
const app = startApp()

/** A list from which the user removes rows. */
type Place = {
  user: string
  link: string
  /** Shows the list, with three rows or more that can be removed. */
  open: (page: Page, state: ServerState) => Promise<unknown>
  /** The CSS selector of the buttons that remove a row. */
  button?: string
  /** The CSS selector of the rows, if the button leaves earlier. */
  row?: string
}

const removeButton = '[aria-label^="Remove "]'
const trashCan = '[data-testid="deleteBtn"]'

/**
 * The content of every picked file; only their names differ.
 */
const buffer = readFileSync(path.join(__dirname, '../server/pictures/event-1.jpg'))

/**
 * Months count from 1 here but from 0 in Date: 5 March at 9 gives m: 3, d: 5 and h: 9. The m
 * beside h is the minutes.
 */
const toTime = (day: Date, h: number) => ({
  date: { y: day.getFullYear(), m: day.getMonth() + 1, d: day.getDate() },
  time: { h, m: 0 },
})

async function pickFiles(page: Page, button: Locator, names: string[]) {
  // The wait has to start together with the click. If it started afterwards, the event could
  // already have passed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button.click()])
  await chooser.setFiles(names.map((name) => ({ name, mimeType: 'image/jpeg', buffer })))
}

/** Goes from a listing's page to the details of a booking on five days. All but the first can be removed. */
async function chooseDays(page: Page) {
  // Always 8 to 14 days ahead: when today plus seven is a Thursday itself, nextThursday takes the
  // one after it.
  const first = nextThursday(addDays(new Date(), 7))
  const shown = (id: string) => byId(page, id).filter({ visible: true }).last()
  await startBooking(page)
  for (const days of [0, 1, 2, 3, 4]) {
    // The first day is picked in the calendar that startBooking leads to. Each later one has to be
    // asked for first.
    if (days > 0) await shown('extendDayBtn').click()
    await shown(format(addDays(first, days), 'yyyy-MM-dd')).click()
    await shown('submitDateTimeBtn').click()
  }
  // Five days have four trash cans, as the first day has none, so index 3 is there only when the
  // last day is.
  await page.locator(trashCan).nth(3).waitFor()
}

const places: Record<string, Place> = {
  'blocked times of a day': {
    user: 'host-1',
    link: 'calendar',
    async open(page, { calendarBlocks }) {
      const day = addDays(new Date(), 2)
      // Four blocks of one hour, 9 to 10, 11 to 12 and so on. The free hours between them and
      // their different group ids keep them apart.
      for (const hour of [9, 11, 13, 15]) {
        const [start, end] = [toTime(day, hour), toTime(day, hour + 1)]
        const block = { groupId: `block-${hour}`, summary: 'Repairs', allDay: false, start, end }
        calendarBlocks.push({ ...block, spaceId: 'space-10000' })
      }
      await byId(page, format(day, 'yyyy-MM-dd')).first().click()
    },
    button: '[data-testid="deleteEventBtn"]',
    row: '[data-testid="eventCnt"]',
  },
  'days of a change': {
    user: 'guest-4',
    link: 'manage_booking/booking-14',
    async open(page, { bookings }) {
      const days = [20, 21, 22, 23, 24].map((days) => addDays(new Date(), days))
      const schedule = days.map((day) => ({ start: toTime(day, 10), end: toTime(day, 13) }))
      // Changes the server's own booking in place and keeps its other fields. With an unknown id
      // the target would be undefined, and Object.assign would throw.
      Object.assign(
        bookings.find(({ id }) => id === 'booking-14')!,
        { schedule },
      )
      await byId(page, 'updateBookingBtn').click()
    },
    button: trashCan,
  },
  'days of a new booking': {
    user: 'guest-1',
    link: 'pages/listings/10001',
    open: chooseDays,
    button: trashCan,
  },
  'days in the sheet of a space': {
    user: 'guest-1',
    link: 'pages/listings/10001',
    async open(page) {
      await chooseDays(page)
      // The same five days as in the entry above, but removed after going back to where the
      // booking began.
      await goBackUntil(page, () => byId(page, 'startBookingBtn').isVisible())
    },
    button: trashCan,
  },
  'people to invite': {
    user: 'guest-1',
    link: 'boards/board-2-shared',
    async open(page) {
      await byId(page, 'threeDotsBtn').last().click()
      await page.getByText('Share board').last().click()
      await byId(page, 'addCollaboratorsBtn').click()
      await byId(page, 'enterEmailInput').fill('ann@a.com, bob@a.com, cleo@a.com, dan@a.com ')
    },
  },
  'price tiers': {
    user: 'host-1',
    link: 'mylistings',
    async open(page) {
      await byId(page, 'spaceListingStatusLbl').nth(1).click()
      await byId(page, 'attendeePricingSectionCnt').getByRole('button').click()
      for (let tiers = 0; tiers < 4; tiers++) {
        await byId(page, 'editAttendeePricingAddPricingTierBtn').click()
      }
    },
  },
  'fees of an add-on': {
    user: 'host-1',
    link: 'manage_booking/booking-38',
    async open(page) {
      await byId(page, 'customOfferBtn').click()
      await byId(page, 'continueUpdateBookingBtn').click()
      await byId(page, 'createBtn').click()
      for (let fees = 0; fees < 4; fees++) {
        await page.getByRole('button', { name: 'Add a fee' }).click()
      }
    },
    button: 'button:has-text("Remove fee")',
    row: '[placeholder="Fee name"]',
  },
  'files to send': {
    user: 'guest-1',
    link: 'inbox/booking-2?gate_inbox_attachments=1',
    async open(page) {
      await page.getByRole('button', { name: 'Add to your message' }).click()
      // Three is the least that works, as the test removes three rows in all.
      await pickFiles(page, byId(page, 'filesBtn'), ['a.jpg', 'b.jpg', 'c.jpg'])
    },
  },
  'photos for ideas': {
    user: 'guest-4',
    link: 'ideas/featured?gate_mobile_ugc_photo_upload=1',
    async open(page) {
      await byId(page, 'uploadUgcNuxBox').click()
      await byId(page, 'uploadUgcBtn').click()
      await byId(page, 'affirmBtn').click()
      await pickFiles(page, page.getByRole('button', { name: 'Select photos' }), [
        'a.jpg',
        'b.jpg',
        'c.jpg',
        'd.jpg',
        'e.jpg',
      ])
    },
  },
}

/**
 * Removes a row, and returns what a second press in the same place would hit in the moment in which the others move up.
 * No timer runs in between, however slow the machine is.
 */
const removeRow = (button: Locator, row: string) =>
  button.evaluate(async (pressed: HTMLElement, row) => {
    // Measured before the press, since the button may be gone afterwards. A button of 40 by 40 at
    // 300, 200 gives the point 320, 220.
    const { x, y, width, height } = pressed.getBoundingClientRect()
    const place = [x + width / 2, y + height / 2] as const
    const before = document.querySelectorAll(row).length
    await new Promise<void>((resolve) => {
      // An observer's callback is a microtask, so it runs before any timer or new frame, and the
      // code after the promise sees the list just as the row has left it. Changes that keep the
      // number of rows are passed over.
      new MutationObserver((_changes, observer) => {
        if (document.querySelectorAll(row).length === before) return
        observer.disconnect()
        resolve()
      }).observe(document.body, { childList: true, subtree: true })
      // Pressed only once the observer listens, so that a row that leaves during the click is
      // noticed too.
      pressed.click()
    })
    // For a point outside the viewport this is null, which would read as 'no button'. The caller
    // therefore has to scroll the button into view first.
    const hit = document.elementFromPoint(...place)?.closest('button')
    return { place, hit: hit ? (hit.ariaLabel ?? hit.textContent) : 'no button' }
  }, row)

// The defaults build on each other: without `row` the rows are counted by `button`, and without
// `button` both are removeButton.
for (const [name, { user, link, open, button = removeButton, row = button }] of Object.entries(
  places,
)) {
  test(`a double tap removes one of the ${name}, and the next tap another`, async () => {
    const { openPhone, server } = await app
    const page = await openPhone({ user, link, hasMotion: false })
    await open(page, server.state)
    const buttons = page.locator(button).filter({ visible: true })
    // The second one: in a list that ends at the bottom of the screen, the row above takes its place.
    await buttons.nth(2).waitFor()
    await buttons.nth(1).scrollIntoViewIfNeeded()
    await waitUntilStable(page)
    // With four buttons, for example, 3 must be left after the press, 2 after the click and 1
    // after the Enter keys.
    const count = await buttons.count()
    const { place, hit } = await removeRow(buttons.nth(1), row)
    // Stands in for the second tap of a double tap: a button here would mean that the tap removes
    // another row.
    assert.equal(hit, 'no button')
    assert.equal(await buttons.count(), count - 1)

    // The place may stay without a button only for a while. Once one is back, a tap there has to
    // work again.
    await page.waitForFunction(
      ([x, y]) => document.elementFromPoint(x, y)?.closest('button'),
      place,
    )
    await page.mouse.click(...place)
    await until(async () => (await buttons.count()) === count - 2)

    // Enter presses what has the focus, wherever it is: not the row that moves up.
    await buttons.first().focus()
    // The first Enter removes the focused row. The second must find no other to press, so the
    // expected count falls by one and not by two.
    for (const _press of [1, 2]) await page.keyboard.press('Enter')
    await until(async () => (await buttons.count()) === count - 3)
    // The app outlives this test, so its phone is closed here.
    await page.context().close()
  })
}
