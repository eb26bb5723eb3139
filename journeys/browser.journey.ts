import assert from 'node:assert/strict'
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after, test } from 'node:test'
import { addDays, format, nextThursday } from 'date-fns'
import type { Page, Route } from 'playwright-core'
import { waitUntilStable, byId, followLink, keepToasts, openApp, startApp, until } from './app'
import { requireBundle } from './requireBundle'

const path = (page: Page) => new URL(page.url()).pathname

test('the browser’s Back button works like Android’s, and leaves the app from the first screen', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ seesLoader: true })
  await byId(page, 'continueAsGuestBtn').waitFor()
  await page.goBack()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().click()
  const title = byId(page, 'listingTitleLbl')
  await title.waitFor()
  await page.waitForURL(/\/pages\/listings\/\w+$/)
  const listing = path(page)

  // A reload restores the space, with the home screen below it.
  await page.reload()
  await title.waitFor()
  await byId(page, 'appLoaderAnimation').waitFor({ state: 'detached' })
  assert.equal(path(page), listing)
  await page.goBack()
  await title.waitFor({ state: 'detached' })
  assert.equal(path(page), '/')

  // Forward opens it again. A Back that comes before the app listens for it takes effect later.
  await page.goForward()
  await title.waitFor()
  assert.equal(path(page), listing)
  await page.reload()
  await byId(page, 'appLoaderAnimation').waitFor()
  // Immediately: `goBack` would first wait until the history is stable.
  await page.evaluate(() => history.back())
  await byId(page, 'appLoaderAnimation').waitFor({ state: 'detached' })
  await title.waitFor({ state: 'detached' })
  assert.equal(path(page), '/')

  // A sheet over the screen is closed first.
  await byId(page, 'listingPriceAmountLbl').first().click()
  const close = byId(page, 'listingPriceModalCloseButton')
  await close.waitFor()
  await page.goBack()
  await close.waitFor({ state: 'detached' })
  assert.equal(path(page), '/')
  await page.goBack()
  await page.waitForURL('about:blank')
})

test('the keyboard reaches what is open, and Escape closes it', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.getByText('Recently viewed').waitFor()
  await byId(page, 'appLoaderAnimation').waitFor({ state: 'detached' })
  const focused = () => page.evaluate(() => document.activeElement?.textContent)
  /** The texts of all elements that Tab reaches, until it leaves the page. */
  async function listTabStops() {
    const texts: string[] = []
    while (texts.length < 500) {
      await page.keyboard.press('Tab')
      const isOutside = await page.evaluate(() => document.activeElement === document.body)
      if (isOutside) return texts
      texts.push((await focused()) ?? '')
    }
    throw new Error('Tab never leaves the page')
  }
  const home = await listTabStops()
  // The Account tab's stack is mounted, but its screens don't render yet. Its tab comes after all cards, even those not
  // rendered yet.
  assert.ok(!home.some((text) => /log out/i.test(text)))
  assert.equal(home.at(-1), 'Account')

  const heart = byId(page, 'favoriteBtn').first()
  await heart.press('Enter')
  const title = page.getByRole('heading', { name: 'Your boards' })
  await title.waitFor()
  await page.waitForFunction(() => document.activeElement?.textContent === 'Your boards')
  assert.equal((await listTabStops())[0], 'Create new board')
  await page.keyboard.press('Escape')
  await title.waitFor({ state: 'hidden' })
  await page.waitForFunction(
    () => document.activeElement?.getAttribute('data-testid') === 'favoriteBtn',
  )
  await page.waitForFunction(() => document.title.startsWith('What are you planning'))

  const card = byId(page, 'listingCardCnt').first().getByRole('link').first()
  await card.press('Enter')
  const listing = byId(page, 'listingTitleLbl')
  await listing.waitFor()
  // The page title and the label of the focused screen follow the listing's title, which loads later.
  await page.waitForFunction(() => {
    const { ariaLabel } = document.activeElement!
    return ariaLabel && document.title === `${ariaLabel} – Corvantia`
  })
  assert.ok((await page.title()).startsWith((await listing.textContent())!))
  await page.keyboard.press('Escape')
  await listing.waitFor({ state: 'detached' })
  await page.waitForFunction(() => document.activeElement?.getAttribute('role') === 'link')

  // The button that opened a screen gets the focus back, and stays in the tab order.
  const search = byId(page, 'youActivityTxt')
  await search.press('Enter')
  await byId(page, 'enterActivityTxt').waitFor()
  await page.keyboard.press('Escape')
  await page.waitForFunction(
    () => document.activeElement?.getAttribute('data-testid') === 'youActivityTxt',
  )
  assert.equal(await search.evaluate((button) => (button as HTMLElement).tabIndex), 0)
})

test('the booking bar of a space follows a finger on its button, its handle and its price', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ link: 'pages/listings/10062' })
  const price = byId(page, 'listingBottomCnt')
  const browser = await page.context().newCDPSession(page)
  const topOfPrice = async () => (await price.boundingBox())!.y
  const lower = () => price.getByRole('button', { name: 'Close' }).click()

  /** Drags the lowered bar up, from so many points below the top of its price. */
  async function raise(x: number, below: number) {
    await waitUntilStable(page, price)
    const y = await topOfPrice()
    // As wide as a finger: Chromium then looks for something to press around it.
    const touch = (type: 'touchStart' | 'touchMove', distance: number) =>
      browser.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [{ x, y: y + below - distance, radiusX: 12, radiusY: 12 }],
      })
    await touch('touchStart', 0)
    let distance = 0
    await until(async () => {
      await touch('touchMove', Math.min((distance += 20), 400))
      return (await topOfPrice()) < y - 300
    })
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await lower()
    await until(async () => (await topOfPrice()) === y)
  }
  await raise(300, 10)
  await raise(195, -5)
  await raise(40, 10)
  // The tap stays with the button: if the row captured it, its click could raise the bar instead.
  const captures = await price.evaluateHandle((row) => {
    const targets: unknown[] = []
    row.addEventListener('gotpointercapture', ({ target }) => targets.push(target === row))
    return targets
  })
  await byId(page, 'startBookingBtn').tap()
  await byId(page, format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')).click()
  assert.deepEqual(await captures.jsonValue(), [false])
  await byId(page, 'submitDateTimeBtn').click()
  // With a day, the price is refetched as soon as the bar rises, and a spinner takes its place.
  await lower()
  await raise(40, 10)
  await raise(300, 10)

  // Without its handle, other touches are as before.
  const errors: Error[] = []
  page.on('pageerror', (error) => errors.push(error))
  await page.goBack()
  await price.waitFor({ state: 'detached' })
  await page.touchscreen.tap(195, 5)
  assert.deepEqual(errors, [])
})

test('with reduced motion a sheet opens at the same height the first time and later', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'inbox/booking-3', hasMotion: false })
  const heights: (number | undefined)[] = []
  for (const _opening of [1, 2]) {
    await page.getByText('Is there parking for a small van?').click({ delay: 800 })
    const copy = page.getByText('Copy message')
    await copy.waitFor()
    await waitUntilStable(page)
    heights.push((await copy.boundingBox())?.y)
    await page.getByRole('button', { name: 'Close' }).click()
    await copy.waitFor({ state: 'hidden' })
  }
  assert.equal(heights[0], heights[1])
})

test('what failed to load offline loads when the connection is back', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await byId(page, 'appLoaderAnimation').waitFor({ state: 'detached' })
  // The other screens load a moment after the first one.
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('deferredScreens')),
  )
  // The request for the map's script fails only when the connection is back.
  const card = byId(page, 'listingCardTitleLbl').filter({ visible: true }).first()
  const abortLate = (route: Route) => card.waitFor().then(() => route.abort())
  // A script that fails is fetched once more.
  await page.route(/browserMap/, abortLate, { times: 2 })
  const mapRequest = page.waitForRequest(/browserMap/)
  await page.context().setOffline(true)
  await page.getByText('Birthday Party').first().click()
  await page.getByText('This couldn’t be loaded.').first().waitFor()
  await mapRequest
  await page.context().setOffline(false)
  await card.waitFor()
  await byId(page, 'mapBtn').filter({ visible: true }).click()
  await page
    .getByText(/^\$[\d,]+$/)
    .first()
    .click()
})

test('a sheet that failed to load says so in a toast, which a mouse can swipe away, and opens the next time', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({
    user: 'guest-1',
    prepare: async (page) => {
      await keepToasts(page)
      await page.route(/deferredScreens/, (route) => route.abort())
    },
  })
  const heart = byId(page, 'favoriteBtn').first()
  await heart.click()
  const toast = page.getByText('Something went wrong. Please try again.')
  await waitUntilStable(page, toast)
  const { x, y } = (await toast.boundingBox())!
  await page.mouse.move(x + 5, y + 5)
  await page.mouse.down()
  await page.mouse.move(x + 200, y + 5, { steps: 5 })
  const moved = (await toast.boundingBox())!.x - x
  await page.mouse.up()
  assert.ok(moved > 100, `moved by ${moved}`)
  await toast.waitFor({ state: 'detached' })

  await page.unroute(/deferredScreens/)
  await heart.click()
  await page.getByRole('heading', { name: 'Your boards' }).waitFor()
})

/** As `startApp`, with a copy of the bundle, whose files can be replaced while it is served. */
async function startCopy() {
  const folder = mkdtempSync(join(tmpdir(), 'corvantia-'))
  cpSync(requireBundle('web'), folder, { recursive: true })
  const { openPhone, close, server, throwPageErrors } = await openApp('web', { folder })
  after(async () => {
    await close()
    rmSync(folder, { recursive: true })
    throwPageErrors()
  })

  /** Removes the scripts whose names begin like this, until the returned function is called. */
  function remove(start: string) {
    const scripts = join(folder, '_expo/static/js/web')
    const names = readdirSync(scripts).filter((name) => name.startsWith(start))
    for (const name of names) renameSync(join(scripts, name), join(folder, name))
    return () => {
      for (const name of names) renameSync(join(folder, name), join(scripts, name))
    }
  }

  /** Changes the hashes in the names of all scripts, as a new version of the app does. */
  function publishNextVersion() {
    const rename = (text: string) => text.replace(/(-[0-9a-f]{31})[0-9a-f]\.js/g, '$1x.js')
    const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    for (const name of files.filter((name) => /\.(html|js)$/.test(name))) {
      const text = readFileSync(join(folder, name), 'utf8')
      rmSync(join(folder, name))
      writeFileSync(join(folder, rename(name)), rename(text))
    }
  }
  return { openPhone, server, remove, publishNextVersion }
}

test('a missing script is fetched again, and only a press on "Try again" reloads the page for a new version', async () => {
  const { openPhone, remove, publishNextVersion } = await startCopy()
  const restore = remove('deferredScreens')
  const page = await openPhone({ user: 'guest-1' })
  const other = await openPhone({ user: 'guest-1', link: 'inbox' })
  const retry = (page: Page) =>
    page.getByRole('button', { name: 'Try again' }).filter({ visible: true })
  await retry(other).waitFor()
  const heart = byId(page, 'favoriteBtn').first()
  await heart.click()
  await page.getByText('Something went wrong. Please try again.').waitFor()
  // The browser has cached the failed responses, as it would cache the scripts.
  restore()
  await heart.click()
  await page.getByRole('heading', { name: 'Your boards' }).waitFor()
  await page.keyboard.press('Escape')

  // The map of a space and the chat have scripts that were not needed before.
  publishNextVersion()
  const isNewVersion = () => document.querySelector('script[src$="x.js"]') !== null
  await byId(page, 'listingCardCnt').first().getByRole('link').first().click()
  await retry(page).waitFor()
  await followLink(page, 'inbox/booking-3')
  await page.getByText('Lukas Ellison').waitFor()
  await retry(page).waitFor()
  await page.waitForTimeout(2000)
  assert.equal(await page.evaluate(isNewVersion), false)
  assert.equal(await other.evaluate(isNewVersion), false)

  await retry(other).click()
  await other.waitForFunction(isNewVersion)
  await other.getByRole('heading', { name: 'Inbox' }).first().waitFor()
  await retry(page).click()
  await page.waitForFunction(isNewVersion)
  await page.getByText('Is there parking for a small van?').waitFor()
})

test('if a script of the start is missing, the page says so, and loads it again', async () => {
  const { openPhone, remove } = await startCopy()
  const restore = remove('index')
  const page = await openPhone({ locale: 'de-DE' })
  const retry = page.getByRole('link', { name: 'Erneut versuchen' })
  await retry.waitFor()
  restore()
  await retry.press('Enter')
  await byId(page, 'continueAsGuestBtn').waitFor()
})
