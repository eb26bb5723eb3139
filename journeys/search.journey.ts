import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { waitUntilStable, byId, checkScreen, startApp, until } from './app'

/** By name: the map below the list has the same kind of button, which leads back to the list. */
const showMap = (page: Page) => page.getByRole('button', { name: 'Show map' }).click()

async function findPhotoShoots(page: Page) {
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
}

/** Makes a change, and waits until the button that leads back to the results shows another number. */
async function viewSpaces(page: Page, change: () => Promise<void>) {
  const count = byId(page, 'viewSpacesBtn')
  const before = await count.textContent()
  await change()
  await page.waitForFunction(
    ([text]) => {
      const button = document.querySelector('[data-testid="viewSpacesBtn"]')
      return button && button.textContent !== text
    },
    [before],
  )
  return count.textContent()
}

test('a guest searches, moves between list and map, and filters', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  const count = byId(page, 'numberOfSpacesLbl')
  assert.match((await count.textContent()) ?? '', /photo shoot spaces/)
  await checkScreen(page)
  // On a narrow phone the name of the place is truncated to one line.
  await page.setViewportSize({ width: 320, height: 844 })
  assert.equal((await byId(page, 'backBtn').boundingBox())?.height, 48)
  await page.setViewportSize({ width: 390, height: 844 })

  // Goes back to the list while it still slides down: the list must not stay inert.
  await showMap(page)
  await page.getByRole('button', { name: /photo shoot spaces/ }).dispatchEvent('click')
  await showMap(page)
  const pin = page.getByText(/^\$[\d,]+$/).first()
  await pin.click()
  // The card over the map has no title, but its photos lead to the space.
  await byId(page, 'listingPriceAmountLbl').last().waitFor()
  // Back closes the card, then the map, and the search stays.
  await page.goBack()
  await page.getByRole('button', { name: /photo shoot spaces/ }).waitFor()
  await page.goBack()
  await page.getByRole('heading', { name: /photo shoot spaces/ }).waitFor()
  await page.getByRole('tab').first().waitFor()

  const all = parseInt((await count.textContent()) ?? '', 10)
  await byId(page, 'filtersBtn').first().click()
  await page.getByRole('switch').first().click()
  const show = page.getByText(/^View \d+ spaces$/)
  await checkScreen(page)
  await page.waitForFunction((before) => {
    const text = document.body.innerText.match(/View (\d+) spaces/)?.[1]
    return text && Number(text) < before
  }, all)
  await show.click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
})

test('clearing the filters after a search of part of the map shows the whole place again', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await findPhotoShoots(page)
  await showMap(page)
  const map = byId(page, 'mapCntr')
  const pin = map.getByText(/^\$[\d,]+$/)
  const searchButton = page.getByText('Search this area')
  /** Waits for the map first: for a moment after a screen has closed, clicks don't reach the screen below. */
  async function drag(x: number, y: number) {
    await map.click({ trial: true })
    await page.mouse.move(150, 500)
    await page.mouse.down()
    await page.mouse.move(x, y, { steps: 5 })
    await page.mouse.up()
  }
  async function clearFilters() {
    await byId(page, 'filtersBtn').first().click()
    await page.getByText('Clear all').click()
    await byId(page, 'viewSpacesBtn').getByText(/[1-9]/).click()
    await pin.first().waitFor()
    await waitUntilStable(page, pin.first())
  }
  await pin.first().waitFor()
  // To the sea. The first drag may only stop the map from fitting its bounds to the pins.
  await until(async () => {
    for (const _drag of [1, 2, 3]) await drag(330, 250)
    return searchButton.waitFor({ timeout: 2000 }).then(
      () => true,
      () => false,
    )
  })
  await searchButton.click()
  await byId(page, 'numberOfSpacesLbl').getByText(/^0/).waitFor()
  await clearFilters()

  await drag(250, 450)
  await searchButton.waitFor()
  await clearFilters()
  // The button shows only after the user has moved the map. Since the last search only the app has.
  await page.waitForTimeout(600)
  assert.equal(await searchButton.count(), 0)
})

test('a guest searches by days with a time, and by weekdays of a month', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone()
  await findPhotoShoots(page)
  const availability = () =>
    server.control.received('/v1/search/listings').at(-1)?.query.availability?.[0]

  const button = byId(page, 'dateAndTimeBtn')
  await button.click()
  await byId(page, 'flexibleToggleBtn').click()
  await checkScreen(page)
  await page.getByLabel('Saturday').click()
  await page
    .getByRole('checkbox', { name: /\d{4}$/ })
    .last()
    .click()
  await byId(page, 'nextBtn').click()
  await byId(page, 'skipTimeBtn').click()
  await button.getByText(/^Sat in \w+$/).waitFor()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  assert.match(availability() ?? '', /^\[(\[[\d-]{10},[\d-]{10}\],?){4,5}\]$/)

  await button.click()
  await byId(page, 'datesToggleBtn').click()
  const tomorrow = await page.evaluate(() => {
    const day = new Date(Date.now() + 24 * 60 * 60 * 1000)
    // The Swedish format is the one of the calendar's test IDs: yyyy-MM-dd.
    return day.toLocaleDateString('sv-SE')
  })
  await checkScreen(page)
  await byId(page, tomorrow).press('Space')
  // One Tab leaves all days at once, for the buttons below them.
  for (const key of ['Tab', 'Tab', 'Enter']) await page.keyboard.press(key)
  await page.getByText('to', { exact: true }).waitFor()
  await checkScreen(page)
  await byId(page, 'submitDateTimeBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  assert.equal(availability(), `[[${tomorrow}T09:00,${tomorrow}T17:00]]`)
})

test('a guest filters by a keyword, and chooses what the photos show', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await findPhotoShoots(page)
  // New results start at the top, however far the guest has scrolled.
  await byId(page, 'listingLowTouchZone').first().hover()
  await page.mouse.wheel(0, 3000)
  await byId(page, 'filtersBtn').click()
  await page.getByText(/^View \d+ spaces$/).waitFor()
  const all = await byId(page, 'viewSpacesBtn').textContent()

  await viewSpaces(page, async () => {
    await page.getByRole('button', { name: 'Find spaces by keyword' }).click()
    await page.getByRole('textbox').last().fill('nat')
    await page.getByRole('button', { name: 'Natural light' }).click()
  })
  const chip = page.getByRole('button', { name: 'Natural light' })
  assert.equal(await viewSpaces(page, () => chip.click()), all)
  await viewSpaces(page, () => page.getByRole('checkbox', { name: 'Outdoor seating' }).click())
  await byId(page, 'viewSpacesBtn').click()
  // Until the filters have closed, they cover the cards.
  await byId(page, 'viewSpacesBtn').waitFor({ state: 'detached' })

  /** The photo of the first card, once the screen above has closed. */
  async function photo(previous?: string) {
    const shown = await page.waitForFunction((before) => {
      // The home screen below has cards of its own, which may load late.
      const cards = [...document.querySelectorAll('[data-testid="listingLowTouchZone"]')]
      const card = cards.find((one) => one.checkVisibility())
      const place = card?.closest('[data-testid="listingCardCnt"]')?.getBoundingClientRect()
      const [top] = document.elementsFromPoint((place?.x ?? 0) + 100, (place?.y ?? 0) + 100)
      const source = top?.getAttribute('src')
      return source !== before && source
    }, previous)
    return shown.jsonValue()
  }
  await byId(page, 'listingLowTouchZone').first().waitFor()
  const cover = (await photo()) as string
  await byId(page, 'photoFilterBtn').click()
  const choice = page.getByRole('radio', { name: 'Outdoor seating' })
  await choice.click()
  await choice.waitFor({ state: 'detached' })
  await byId(page, 'photoFilterBtn').getByText('Outdoor seating').waitFor()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await photo(cover)
})

/** The height of this element that its ancestors don't clip; 0 in a covered screen. */
function getVisibleHeight(element: HTMLElement | SVGElement | null) {
  let room = element?.clientHeight ?? 0
  for (let one = element?.parentElement; one; one = one.parentElement) {
    if (getComputedStyle(one).overflowY !== 'visible') room = Math.min(room, one.clientHeight)
  }
  return room
}

test('the results are there at once when a guest comes back from a space', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await findPhotoShoots(page)
  const first = byId(page, 'listingCardCnt').filter({ visible: true }).first()
  const card = await first.elementHandle()
  const before = await page.evaluate(getVisibleHeight, card)
  await first.getByRole('link').first().click()
  await page.waitForFunction((one) => !one!.checkVisibility(), card)
  const room = page.waitForFunction(getVisibleHeight, card)
  await page.goBack()
  assert.equal(await (await room).jsonValue(), before)
})

test('a price that is typed right before the filters close is applied', async () => {
  const { openPhone } = await startApp()
  const gates = '?gate_show_total_price=1&gate_show_total_price_filter_histogram=1'
  const page = await openPhone({ link: gates })
  await findPhotoShoots(page)
  const count = byId(page, 'numberOfSpacesLbl')
  const cases: [string, () => Promise<unknown>][] = [
    // While the button is held, the number in it changes.
    ['900', () => byId(page, 'viewSpacesBtn').click({ delay: 500 })],
    ['500', () => page.goBack()],
  ]
  for (const [price, close] of cases) {
    const all = parseInt((await count.textContent()) ?? '', 10)
    await byId(page, 'filtersBtn').click()
    const maximum = page.getByRole('textbox', { name: 'Maximum' })
    // The found prices replace this default. If they came while the price is typed, it would be added to theirs.
    await until(async () => (await maximum.inputValue()) !== '10,000+')
    await maximum.fill(price)
    await close()
    await page.waitForFunction((before) => {
      const text = document.querySelector('[data-testid="numberOfSpacesLbl"]')?.textContent ?? ''
      return parseInt(text, 10) < before
    }, all)
    // The next step must not type into the screen that is closing.
    await maximum.waitFor({ state: 'hidden' })
    await byId(page, 'listingLowTouchZone').first().waitFor()
  }
})
