import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { byId, startApp, until } from './app'
import { goToHostRules } from './goToCheckout'

type Place = {
  /** What the user presses twice. */
  title: string
  user: string
  link: string
  /** Leads from the link to the first press. */
  open: (page: Page) => Promise<unknown>
  first: string
  /** The button that is in the same place after the first press. */
  second: string
  /** The request that it sends. */
  sends: string
  /** The request for its price. */
  quotes: string
}

const places: Place[] = [
  {
    title: 'accepting the rules doesn’t pay',
    user: 'guest-2',
    link: 'pages/listings/10062',
    async open(page) {
      await goToHostRules(page)
      await page.getByPlaceholder(/Introduce yourself/).fill('We turn ten.')
    },
    first: 'acceptAndContinueBtn',
    second: 'checkoutBtn',
    sends: '/v2/payments/users/guest-2/intent',
    quotes: '/v1/contracts/request/guest/quote',
  },
  {
    title: 'going on with a change doesn’t request it',
    user: 'guest-1',
    link: 'manage_booking/booking-1',
    async open(page) {
      await byId(page, 'updateBookingBtn').click()
      await byId(page, 'continueUpdateBookingBtn').click()
      await byId(page, 'increaseAddOnItemAmountBtn').first().click()
    },
    first: 'nextBtn',
    second: 'requestToUpdateBtn',
    sends: 'POST /v1/contracts/booking-1/update/guest$',
    quotes: '/v1/contracts/booking-1/update/guest/quote',
  },
]

for (const { title, user, link, open, first, second, sends, quotes } of places) {
  test(`a slow double tap: ${title}`, async () => {
    const { openPhone, server } = await startApp()
    server.state.credits.set(user, 25)
    const page = await openPhone({ user, link, prepare: (page) => page.clock.install() })
    const button = (id: string) => byId(page, id).filter({ visible: true }).last()
    await open(page)
    await button(first).click({ trial: true })
    const { x, y, width, height } = (await button(first).boundingBox())!
    const place = [x + width / 2, y + height / 2] as const
    const isPressable = () =>
      page.evaluate(
        ([[x, y], id]) => !!document.elementFromPoint(x, y)?.closest(`[data-testid=${id}]`),
        [place, second] as const,
      )
    /**
     * The button takes no presses right after it has appeared, nor after a new price. Nothing but the clock ends the
     * pause, however slow the machine is.
     */
    async function checkPause(ms: number) {
      await until(() => button(second).isEnabled())
      assert.equal(await isPressable(), false)
      await page.clock.runFor(ms - 50)
      assert.equal(await isPressable(), false)
      await page.clock.runFor(50)
      assert.equal(await isPressable(), true)
    }

    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
    await page.touchscreen.tap(...place)
    await checkPause(600)

    const release = server.control.holdRequests(quotes)
    await page.getByText('Apply credits').filter({ visible: true }).click()
    await until(() => button(second).isDisabled())
    await page.clock.runFor(1000)
    // A finger that was down before the price doesn't agree to it, however late it lifts.
    const touch = await page.context().newCDPSession(page)
    const touchPoints = [{ x: place[0], y: place[1] }]
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
    release()
    await checkPause(250)
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await page.clock.runFor(1000)
    assert.equal(await isPressable(), true)

    await page.touchscreen.tap(...place)
    await page.clock.resume()
    await until(() =>
      server.control.requests.some(({ method, path }) => `${method} ${path}$`.includes(sends)),
    )
  })
}
