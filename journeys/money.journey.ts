/*
 * Journeys in which amounts change or are split: offers, changes of a booking, credits, payments
 * in two parts, the receipt and its printed pages. The tests prepare bookings directly in the
 * server's state and calculate the expected amounts with the server's own functions, so the
 * screens are compared with what the server would charge. Several of them change a price while the
 * guest is looking at the old one. The first click must then only bring up a message, and the
 * second one goes through at the new price.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { inflateSync } from 'node:zlib'
import { addDays } from 'date-fns'
import type { Locator, Page } from 'playwright-core'
import { priceOf } from '../server/bookingPrice'
import { spendCredits } from '../server/credits'
import { runScheduledJobs } from '../server/scheduledJobs'
import { addOnsOf } from '../server/seed/addOns'
import { listings } from '../server/seed/listings'
import { byId, followLink, startApp, until, waitUntilStable } from './app'

/**
 * The pattern is anchored at the start only, so the rest of the message may vary.
 */
const priceChanged = /^The amount has changed in the meantime/
/**
 * The amounts are written as the screens show them, for example 2500 as "$2,500.00".
 */
const formatPrice = (amount: number) =>
  amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' })

async function closeDialog(page: Page) {
  await page.getByText(priceChanged).waitFor()
  await page.getByRole('button', { name: 'OK', exact: true }).click()
}

/** The number of texts on each page of a PDF. */
const countTexts = (pdf: Buffer) =>
  pdf
    .toString('latin1')
    .split(/stream\r?\n/)
    .filter((part) => part.startsWith('x'))
    .map((part) => inflateSync(Buffer.from(part, 'latin1')).toString('latin1'))
    .flatMap((content) => content.match(/\bBT\b/g)?.length ?? [])

test('a guest accepts an offer at the price on the screen, not at the one behind it', async () => {
  const { openPhone, server } = await startApp()
  const { bookings, feeProfiles } = server.state
  const offer = bookings.find(
    ({ guestId, state }) => guestId === 'guest-4' && state === 'OFFER_SUBMITTED',
  )!
  // This guest borrows the fee profile of guest-2. The journey with the cheaper change deletes the
  // profile instead, to show that it works without one.
  feeProfiles.set('guest-4', feeProfiles.get('guest-2')!)
  const page = await openPhone({ user: 'guest-4', link: `manage_booking/${offer.id}` })
  await page.getByText('Review and book').click()
  await page.getByRole('checkbox').click()
  await page.getByText(formatPrice(priceOf(offer).total)).waitFor()

  // Meanwhile the host edits the offer.
  offer.agreed = { subtotal: 2500, hours: offer.hours, cleaning: 0, menu: 0, gratuityPercent: 0 }
  // The page still shows the old total. Accepting must leave the offer as it is and show the new
  // total, which is calculated again below from the edited offer.
  const accept = byId(page, 'acceptBookingBtn')
  await accept.click()
  await closeDialog(page)
  assert.equal(offer.state, 'OFFER_SUBMITTED')
  await page.getByText(formatPrice(priceOf(offer).total)).waitFor()
  await accept.click()
  await page.getByText('Your booking is confirmed').waitFor()
})

test('a change keeps the add-on that was offered for this booking only, and its price breakdown adds up', async () => {
  const { openPhone, server } = await startApp()
  const { bookings, inventories } = server.state
  const booking = bookings.find(({ id }) => id === 'booking-1')!
  // The first add-on of the listing is kept apart, because it is added to the booking later and
  // its price is raised at the end.
  const [light, ...others] = addOnsOf(booking.listing)
  const tuning = { charge_id: 'tuning', charge_type: 'fee', label: 'Tuning', amount: 15 }
  // The piano is a copy of a regular add-on with its own id, label, cost and charge. It is not
  // visible on the listing and is not put into the inventory, so the booking is the only place
  // that knows it.
  const piano = {
    ...light,
    _id: 'piano',
    label: 'Grand piano',
    unit_cost: 80,
    additional_charges: [{ ...tuning, charge_unit: '$', cost_display_string: '$15 flat fee' }],
    visible_on_listing: false,
  }
  booking.addOns = [{ id: piano._id, count: 1, offered: piano }]
  // The second payment is still to come, which is what brings the fee for paying in two parts into
  // the breakdown.
  booking.secondPaymentOn = addDays(new Date(), 3)
  const page = await openPhone({ user: 'guest-1', link: `manage_booking/${booking.id}` })
  // Screens below the current one keep elements with the same ids, so the last visible one is
  // meant.
  const shown = (id: string) => byId(page, id).filter({ visible: true }).last()
  await byId(page, 'updateBookingBtn').click()
  await shown('newPriceLbl').waitFor()
  await byId(page, 'continueUpdateBookingBtn').click()
  await page.getByText('Grand piano').waitFor()
  await byId(page, 'increaseAddOnItemAmountBtn').first().click()
  await shown('nextBtn').click()

  await page.getByText('Price difference').filter({ visible: true }).last().click()
  await page.getByText('Part now, part later fee').waitFor()
  const screen = await page.locator('body').innerText()
  // The text is cut from the last "Price difference" up to "Amount paid", which leaves only the
  // opened breakdown. Of that, only lines that consist of a dollar amount and nothing else are
  // kept.
  const breakdown = screen.slice(screen.lastIndexOf('Price difference'))
  const amounts = breakdown.slice(0, breakdown.indexOf('Amount paid')).match(/^\$[\d,.]+$/gm) ?? []
  // The first amount belongs to the heading and is dropped, and the last one is the total, taken
  // off before adding up. Keeping only the digits turns "$1,234.50" into 123450 cents, so the sum
  // has no rounding errors.
  const [, ...cents] = amounts.map((text) => Number(text.replace(/\D/g, '')))
  const total = cents.pop()
  assert.equal(
    cents.reduce((sum, amount) => sum + amount, 0),
    total,
  )

  const due = await shown('dueNowLbl').innerText()
  // The regular add-on becomes much more expensive while the guest looks at the old amount. The
  // first click must therefore change nothing and show a new amount due, and the second one sends
  // the request.
  inventories.set(booking.listing.id, [{ ...light, unit_cost: 988 }, ...others])
  const send = byId(page, 'requestToUpdateBtn')
  await send.click()
  await closeDialog(page)
  assert.equal(booking.state, 'ACTIVE')
  assert.notEqual(await shown('dueNowLbl').innerText(), due)
  await send.click()
  await page.getByText('You requested to update this booking').waitFor()
  // The piano has to survive the change although the inventory does not list it. The order matters
  // here, too: the added one comes first.
  assert.deepEqual(
    booking.pending?.addOns?.map(({ id }) => id),
    [light._id, 'piano'],
  )
})

test('a host edits an offer from the agreed price, and sees what it costs once that is known', async () => {
  const { openPhone, server } = await startApp()
  const offer = server.state.bookings.find(({ state }) => state === 'OFFER_SUBMITTED')!
  // A listing with a flat rate takes the place of the offer's own. The add-ons are emptied as
  // well, so that none from the other listing remain.
  offer.listing = listings.find(({ isFlatRate }) => isFlatRate)!
  offer.addOns = []
  // The agreed price takes precedence over the listing's rates. The menu credit of 321.5 must
  // appear in the form with two decimals, as "321.50".
  offer.agreed = {
    subtotal: 900,
    hours: offer.hours,
    cleaning: 0,
    menu: 321.5,
    gratuityPercent: 10,
  }
  // The quote is held before the phone opens, so not even the first request for it can be answered
  // early.
  const release = server.control.holdRequests('/v1/contracts/offer/quote')
  // The owner is read from the listing that was just put in, since only that host can edit the
  // offer.
  const page = await openPhone({
    user: offer.listing.ownerId,
    link: `manage_booking/${offer.id}`,
  })
  await page.getByText('Edit offer').click()
  await page.getByLabel('Menu credit').waitFor()
  assert.equal(await page.getByLabel('Menu credit').inputValue(), '321.50')
  await byId(page, 'continueUpdateBookingBtn').click()
  await byId(page, 'continueBtn').click()
  await page.getByText('Message to your guest').waitFor()
  // The previous wait proves that the screen is there. Without an answer to the quote it must
  // leave out the amount instead of showing a wrong one.
  assert.equal(await page.getByText('Guest will pay').count(), 0)
  release()
  await byId(page, 'payoutGuestWillPayCnt')
    .getByText(formatPrice(priceOf(offer).total))
    .waitFor()
})

test('a guest accepts a cheaper change without an address, and pays with current credits where they are valid', async () => {
  const { openPhone, server } = await startApp()
  const { bookings, feeProfiles } = server.state
  const find = (bookingState: string) =>
    bookings.find(({ guestId, state }) => guestId === 'guest-4' && state === bookingState)!
  const [change, offer] = [find('HOST_UPDATE_REQUESTED'), find('OFFER_SUBMITTED')]
  // One hour less makes the booking cheaper, so there is nothing to pay and no details for a
  // payment are needed. The profile that would hold them is deleted below.
  change.pending = { ...change.pending, hours: change.hours - 1 }
  feeProfiles.delete('guest-4')
  const page = await openPhone({ user: 'guest-4', link: `manage_booking/${change.id}` })
  await page.getByText('View Update Request').click()
  await byId(page, 'acceptBookingBtn').click()
  await page.getByText('Your booking is confirmed').waitFor()

  await followLink(page, `manage_booking/${offer.id}`)
  await page.getByText('Review and book').click()
  // The absence of credits means something only once the screen to accept is there, so its button
  // is awaited first.
  await byId(page, 'acceptBookingBtn').last().waitFor()
  // That space is in Sydney, where credits are not valid.
  assert.equal(await byId(page, 'creditsAmountLbl').count(), 0)

  const atHome = bookings.find(
    ({ listing, state }) => state === 'OFFER_SUBMITTED' && listing.metro.country === 'US',
  )!
  const phone = await openPhone({ user: atHome.guestId, link: `manage_booking/${atHome.id}` })
  await phone.getByText('Review and book').waitFor()
  // Meanwhile another booking is cancelled for credits.
  spendCredits(server.state, atHome.guestId, -100)
  // Spending a negative amount adds 100 to the credits after the page has loaded. The screen must
  // show $125.00, which includes them, and not the $25 from before.
  await phone.getByText('Review and book').click()
  await byId(phone, 'creditsAmountLbl').getByText('$125.00').waitFor()
  await phone.getByText('Apply credits').click()
  await phone.getByText(formatPrice(priceOf(atHome).total - 125)).waitFor()
})

test('a guest who pays in two parts, and a host’s change with credits, finds each payment on the receipt, and prints it', async () => {
  const { openPhone, server } = await startApp()
  const { state } = server
  const booking = state.bookings.find(({ id }) => id === 'booking-1')!
  const { guestId, hours } = booking
  // The date is written into the booking itself, because Object.assign returns its first argument.
  // The price is calculated from the same object and so is split into two parts.
  const paid = priceOf(Object.assign(booking, { secondPaymentOn: addDays(new Date(), 3) }))
  const agreed = { subtotal: 900, hours, cleaning: 0, menu: 0, gratuityPercent: 0 }
  Object.assign(booking, {
    state: 'HOST_UPDATE_REQUESTED',
    askedAt: new Date(),
    pending: { agreed },
  })
  // The agreed price is laid over a copy, which gives the total after the change while the booking
  // still has it pending.
  const { total } = priceOf({ ...booking, agreed })
  state.feeProfiles.set(guestId, state.feeProfiles.get('guest-2')!)
  const page = await openPhone({ user: guestId, link: `manage_booking/${booking.id}` })
  /** Waits for the amount next to its label. */
  const waitForAmount = (label: string, amount: number) =>
    until(async () => {
      // Line breaks and repeated spaces become single spaces, so a label and its amount match
      // whether they stand side by side or below each other.
      const screen = (await page.locator('body').innerText()).replace(/\s+/g, ' ')
      // No other dollar sign may come between the label and the amount, so an amount further down
      // cannot match by accident. The backslash keeps the dollar sign of the price from being read
      // as the end of the text.
      return new RegExp(`${label}\\b[^$]*\\${formatPrice(amount)}`).test(screen)
    })
  await page.getByText('View Update Request').click()
  await page.getByText('Apply credits').click()
  // The change costs the new total less the old one, and 25 of that comes from credits. The rest
  // is due now.
  const more = total - paid.total - 25
  await waitForAmount('Due Now', more)
  await byId(page, 'acceptBookingBtn').click()
  await page.getByText('Your booking is confirmed').waitFor()

  await byId(page, 'receiptBtn').click()
  await waitForAmount('Total', total)
  await waitForAmount('First payment Paid', paid.firstPart)
  await waitForAmount('Second payment Scheduled', paid.secondPart)
  await waitForAmount('Additional payment Paid', more)
  await waitForAmount('Corvantia Credits Paid', 25)
  const lastLine = page.getByText('No alcohol will be consumed').last()
  await lastLine.scrollIntoViewIfNeeded()
  await page.emulateMedia({ media: 'print' })
  // All of the receipt is on the paper, and nothing of the screens below it.
  const paper = page.locator('html')
  // The pattern covers the whole text from start to end: it must begin with the heading and end
  // with the last line. The empty negated class also matches line breaks, which a dot would not.
  assert.match(await paper.innerText(), /^\s*Receipt\s[^]*\sNo alcohol will be consumed\s*$/)
  const end = await paper.evaluate((element) => element.scrollHeight)
  // The topmost and the last line must both lie within the height of the paper, although the
  // screen was scrolled to the end before printing.
  for (const line of [byId(page, 'screenTitleLbl').last(), lastLine]) {
    const { y, height } = (await line.boundingBox())!
    assert.ok(y > 0 && y + height <= end, `A line at ${y}, on a paper of ${end} points`)
  }
  /** Prints pages that end in the margin above this line. */
  const printUntil = async (line: Locator) => {
    // The page is made to end 12 points above the line, so the line itself must start the second
    // page.
    const { y } = (await line.boundingBox())!
    // The result has one count for each page with text. The PDF is read as Latin-1, which keeps
    // each byte as one character, and data starting with "x", as zlib's does, is unpacked. BT
    // opens a text in a PDF. Content without any is left out, so an empty page does not give a
    // zero.
    return countTexts(await page.pdf({ width: '390px', height: `${y - 12}px` }))
  }
  // The first page is full, even if it ends in the margin above a heading.
  const [first, rest] = await printUntil(page.getByText('Booking details').last())
  // If there is only one page, the second count is undefined, and the comparison fails as it
  // should.
  assert.ok(first > rest, `${first} texts on the first page, ${rest} on the next`)
  await page.emulateMedia({ media: 'screen' })
  // The receipt is still scrolled as it was.
  await waitUntilStable(page, lastLine)
  await page.goBack()
  await waitUntilStable(page)
  await page.emulateMedia({ media: 'print' })
  // So is that of the booking, if it ends between two lines.
  const [upper, lower] = await printUntil(byId(page, 'attendeesNumberLbl'))
  assert.ok(upper > lower, `${upper} texts on the first page, ${lower} on the next`)
  // The margin below its last line takes no page, nor does it empty the first one.
  const { y, height } = (await byId(page, 'linkBtn').boundingBox())!
  const pdf = await page.pdf({ width: '390px', height: `${y + height + 12}px` })
  // The word boundary keeps the entry "/Pages", the list of all pages, out of the count.
  assert.equal(pdf.toString('latin1').match(/\/Type \/Page\b/g)?.length, 1)
  await page.emulateMedia({ media: 'screen' })
  await byId(page, 'cancelBookingBtn').click()
  // The second part has not been charged yet, so it is missing here, while the credits count as
  // paid.
  await waitForAmount('You previously paid', total - paid.secondPart)
  // The second part is charged before the guest cancels.
  runScheduledJobs(state, booking.secondPaymentOn)
  await page.getByRole('textbox').fill('Rained out')
  await page.getByRole('button', { name: 'Cancel booking' }).click()
  // The screen was drawn before the second payment was charged, so its refund is out of date. The
  // first attempt to cancel must only say so, and the new amounts have to include that payment and
  // the credits.
  await closeDialog(page)
  await waitForAmount('Second payment on', paid.secondPart)
  await waitForAmount('Corvantia Credits', 25)
})
