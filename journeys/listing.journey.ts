/*
 * Journeys around the page of one space: its photos, its reviews, its price for a searched day,
 * and what it says when it is not live. Opened screens stay in the document below the newest one,
 * so the locators pick the last or the second match to reach the right copy. Because a locator is
 * resolved anew at each use, the same variable follows the guest from screen to screen. Each test
 * starts its own app, which lets it change bookings without disturbing the others.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format } from 'date-fns'
import type { Locator } from 'playwright-core'
import { waitUntilStable, byId, checkScreen, followLink, startApp, until } from './app'
import { blockMorning, startBooking } from './goToCheckout'

test('a guest opens a space, looks at its photos, and goes on to a similar one and back', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10017' })
  const title = byId(page, 'listingTitleLbl')
  const first = await title.textContent()
  await checkScreen(page)

  // The link to the photos is found by the exact title of the space. Taking the last title and the
  // last link makes this work for a second space that was opened above the first.
  const openPhotos = async () => {
    const name = (await title.last().textContent()) ?? ''
    await page.getByRole('link', { name, exact: true }).last().click()
  }
  await openPhotos()
  const photo = page.getByRole('button', { name: 'Photo 2' })
  await photo.waitFor()
  await checkScreen(page)
  await photo.hover()
  await page.mouse.wheel(0, 200)
  await waitUntilStable(page, photo)
  // The position is noted only after the scrolling has settled. It is compared exactly once the
  // guest is back, so a value taken in motion would make the comparison fail although the overview
  // kept its place.
  const place = await photo.boundingBox()
  await photo.click()
  await page.getByText('2/4').waitFor()
  await checkScreen(page)
  // A swipe shows the next photo.
  await page.mouse.move(320, 450)
  // The pointer moves 260 points to the left in eight steps, because a single jump would give the
  // page just one move event to recognise a swipe by.
  await page.mouse.down()
  await page.mouse.move(60, 450, { steps: 8 })
  await page.mouse.up()
  await page.getByText('3/4').waitFor()
  // The photos of another space open as an overview again, not as a single photo.
  await followLink(page, 'pages/listings/10001')
  // The first space is still in the document, so a second title is the sign that the linked one
  // has opened.
  await title.nth(1).waitFor()
  await openPhotos()
  await page.getByRole('button', { name: 'Photo 1' }).click()
  await page.getByText('1/9').waitFor()
  const goBack = page.getByRole('button', { name: 'Go back' }).last()
  // Back to the photos, the space, and the first space's photo below.
  for (const _step of [1, 2, 3]) await goBack.click()
  await page.getByText('3/4').waitFor()
  // This closes the single photo. The overview below it must be scrolled as it was when photo 2
  // was opened.
  await goBack.click()
  assert.deepEqual(await photo.boundingBox(), place)
  await goBack.click()

  await byId(page, 'recommendedListingsCnt').scrollIntoViewIfNeeded()
  const similar = byId(page, 'recommendedListingsCnt').getByRole('link').first()
  // The name is read from the card before the click, so that the page that opens can be recognised
  // by it.
  const next = await similar.getByTestId('listingCardTitleLbl').textContent()
  await similar.click()
  await page
    .getByTestId('listingTitleLbl')
    .getByText(next ?? '')
    .waitFor()
  await goBack.click()
  await title.getByText(first ?? '').waitFor()
  // The other page has similar spaces too, even when its listing is already loaded.
  await similar.click()
  await byId(page, 'recommendedListingsCnt').nth(1).waitFor()

  const viewed = server.state.history.get('guest-1')?.map(({ entity }) => entity?.id)
  // At most three different spaces have been opened: this one, 10001 and the similar one. The
  // first three entries must therefore include it, whichever of them comes first.
  assert.ok(viewed?.slice(0, 3).includes('10017'))
})

test('the number of reviews leads to them, also below a section that has been opened', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ link: 'pages/listings/10001' })
  await page.getByRole('button', { name: 'Operating hours' }).click()
  await page.getByText('Sunday').waitFor()
  await byId(page, 'listingBottomCnt').getByText('107').click()
  // The condition is polled until the heading is less than 120 points below the top edge. While
  // there is no such heading the position is undefined, which counts as not yet.
  await page.waitForFunction(() => {
    const headings = [...document.querySelectorAll('h1, h2, h3, [role=heading]')]
    const top = headings.find((one) => one.textContent === 'Reviews')?.getBoundingClientRect().top
    return top && top < 120
  })
})

test('a guest who searched for a day sees its price on the page, and changes the day', async () => {
  const { openPhone, server } = await startApp()
  // Emptying the array in place keeps it the same object for whoever else holds it. Without
  // bookings, the days this test picks are free until it blocks one itself.
  server.state.bookings.length = 0
  const page = await openPhone({ link: '?gate_show_total_price=1' })
  const label = (day: Date) => format(day, 'MMMM d, yyyy')
  const key = (day: Date) => format(day, 'yyyy-MM-dd')
  const first = addDays(new Date(), 9)
  // The three days follow each other: the searched one is 9 days ahead, the one that will be taken
  // 10, and the one booked in the end 11.
  const [taken, second] = [1, 2].map((days) => addDays(first, days))
  // All but digits and dots is removed and the rest rounded up, so "$1,234.50" becomes 1235. The
  // amounts on the card and on the page can then be compared even if only one of them shows cents.
  const dollars = async (price: Locator) =>
    Math.ceil(Number((await price.textContent())?.replace(/[^\d.]/g, '')))

  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  const found = byId(page, 'listingLowTouchZone')
  await found.first().waitFor()
  // Each card fades in separately, so the first visible price may be that of the second card. The home screen
  // below has cards and prices, too.
  const card = byId(page, 'listingCardCnt').filter({ has: found }).first()
  const price = card.getByTestId('listingPriceAmountLbl').first()
  // This is the price before a day is chosen. It is kept so that the change after the search can
  // be noticed.
  const ofShortest = await dollars(price)
  await byId(page, 'dateAndTimeBtn').click()
  await byId(page, key(first)).click()
  await byId(page, 'nextBtn').click()
  // The arrow key moves the end time to another option, so the price asked for is that of a
  // different duration than before.
  await page.getByRole('listbox', { name: 'End time' }).press('ArrowUp')
  await byId(page, 'submitDateTimeBtn').click()
  await byId(page, 'submitDateTimeBtn').waitFor({ state: 'detached' })
  // The old card stays visible until the new results arrive. Reading at once could return the old
  // amount, so the test waits for a different one and then reads it.
  await until(async () => (await dollars(price)) !== ofShortest)
  const searched = await dollars(price)
  await found.first().click()

  // The page opens with that day and its price, which is requested only once.
  const days = byId(page, 'dateTimesCnt')
  await days.getByText(label(first)).waitFor()
  assert.equal(await dollars(byId(page, 'checkoutTotalAmountValueLbl')), searched)
  // The count is exact, so a second request for the same quote would fail the test even if the
  // price on the screen were right.
  assert.equal(server.control.received('/v1/contracts/request/guest/quote').length, 1)
  await checkScreen(page)

  // The morning is blocked only after the page has opened with the first day. The guest then turns
  // to this day with hours that are already chosen.
  blockMorning(page, server.state, taken)
  await days.getByText(label(first)).click()
  // Some of the hours are taken that the guest has turned to: they aren't replaced by others.
  await byId(page, key(taken)).click()
  await page.getByText('The space is not available at that time').waitFor()
  assert.equal(await byId(page, 'submitDateTimeBtn').isDisabled(), true)
  // After Escape the calendar must still be there, since the second day is picked without opening
  // it again.
  await page.keyboard.press('Escape')
  await byId(page, key(second)).click()
  await byId(page, 'submitDateTimeBtn').click()
  await days.getByText(label(second)).waitFor()
  // No user was given when the phone was opened, so this guest browses without an account, and
  // booking has to lead to the sign-up.
  await byId(page, 'startBookingBtn').last().click()
  await page.getByRole('heading', { name: 'Sign up' }).waitFor()
})

test('a space that is not live says what is not possible yet', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/9017' })
  await page.getByText('This listing is not live').waitFor()
  await checkScreen(page)
  await startBooking(page)
  await page.getByText(/^You can start a booking once/).waitFor()
  await byId(page, 'messageHostBtn').click()
  // The button must still be visible after the click, so writing to the host leads nowhere else
  // for a space in this state.
  assert.equal(await byId(page, 'messageHostBtn').isVisible(), true)
})
