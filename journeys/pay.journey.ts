/*
 * Takes guests through payments by card, Apple Pay and Klarna, and disturbs them on the way with
 * declined cards, links to other bookings, closed forms and ended sessions. Each test has an app
 * and a server of its own, and all but the one about the account reach the checkout through a
 * listing's link. The outcome is checked twice: by the message on the screen, and then by the
 * bookings or requests that the server holds. Screens that were left can stay in the page, so many
 * locators accept visible elements only.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format } from 'date-fns'
import { waitUntilStable, byId, checkScreen, followLink, goBackUntil, startApp, until } from './app'
import { describeEvent, goToCheckout } from './goToCheckout'

test('a guest whose first card is declined pays with another, once', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-2', link: 'pages/listings/10062' })
  await goToCheckout(page)
  await checkScreen(page)
  // A locator is resolved at each use, so this one still finds the button after the guest has left
  // the checkout and come back.
  const pay = byId(page, 'checkoutBtn').filter({ visible: true })
  // A card that is picked for another booking meanwhile doesn't change this payment.
  const overdue = { state: 'SETTLE_BALANCE_REQUIRED', secondPaymentOn: new Date() }
  // Changes the booking in place, before its link is opened, so that the page loads it with a
  // balance that is due.
  Object.assign(
    server.state.bookings.find(({ id }) => id === 'booking-7')!,
    overdue,
  )
  await followLink(page, 'manage_booking/booking-7')
  await byId(page, 'updatePaymentBtn').click()
  await page.getByRole('radio', { name: /4242/ }).click()
  // Waits until the choice has taken effect. Going back at once might leave before the card is
  // picked.
  await page.getByRole('radio', { name: /4242/, checked: true }).waitFor()
  await goBackUntil(page, () => pay.isVisible())
  // Unlike a click, a key doesn't wait until the button is enabled. That needs the price.
  await until(() => pay.isEnabled())
  await pay.press('Enter')
  // This message also proves that the checkout kept its own card: 4242, picked for the other
  // booking, is accepted further below.
  await page.getByText(/insufficient funds/).waitFor()
  await until(() => pay.isEnabled())
  // The button was disabled meanwhile, and gets its focus back.
  await page.keyboard.press('Escape')
  await page.waitForFunction(() => document.activeElement?.matches('[data-testid=checkoutBtn]'))

  await byId(page, 'paymentCreditCardLbl').first().click()
  // The id that opened the choice also marks the cards in it, so the number has to tell them
  // apart.
  await byId(page, 'paymentCreditCardLbl').filter({ hasText: '4242', visible: true }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  // Counted after the declined attempt and before the double click: one more booking at the end
  // means that neither the first attempt nor the second click has booked.
  const before = server.state.bookings.length
  await pay.dblclick()
  await page.getByText('Your booking has been submitted!').waitFor()
  await page.getByText("You're booked!").waitFor()
  assert.equal(server.state.bookings.length, before + 1)
})

test('a guest who writes to another host meanwhile, and opens a booking behind the wallet, still pays for the space', async () => {
  const { openPhone, server } = await startApp()
  const { feeProfiles } = server.state
  feeProfiles.set('guest-1', feeProfiles.get('guest-2')!)
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10062' })
  await goToCheckout(page)
  // The total appears once the price has loaded. Its text is read only then, to be compared after
  // the detour.
  await page.getByText('Total including taxes').filter({ visible: true }).first().waitFor()
  const total = byId(page, 'checkoutTotalAmountValueLbl').filter({ visible: true }).last()
  const price = await total.textContent()

  // Finds the element on the screen in front, as the screens behind it may have the same ids.
  const shown = (id: string) => byId(page, id).filter({ visible: true })
  await followLink(page, 'inbox/booking-3')
  await shown('infoMenuBtn').click()
  await page.getByText('View listing').click()
  await shown('messageHostBtn').click()
  await page.getByText('Add a date and time').click()
  // Days are found by their date: on 2030-01-25, ten days later is 2030-02-04.
  await shown(format(addDays(new Date(), 10), 'yyyy-MM-dd')).click()
  await shown('submitDateTimeBtn').click()
  // This event is for the other host's space. Its details must not replace those of the checkout
  // that waits behind it.
  await describeEvent(page)
  await shown('viewPriceBreakdownBtn').waitFor()
  const pay = byId(page, 'checkoutBtn')
  await goBackUntil(page, () => pay.isVisible())
  assert.equal(await total.textContent(), price)
  await byId(page, 'platformPaySelectionLbl').click()
  await page.getByRole('button', { name: 'Pay with Apple Pay' }).click()
  // Names match in part by default, so without "exact" this would find "Pay with Apple Pay" as
  // well.
  const agree = page.getByRole('button', { name: 'Pay', exact: true })
  await agree.waitFor()
  // The wallet is still waiting for an answer while the other booking opens, and the payment must
  // go on from there.
  await followLink(page, 'manage_booking/booking-10')
  await page.getByText('Your booking is confirmed').waitFor()
  await agree.click()
  await page.getByText('Your booking has been submitted!').waitFor()
  // New bookings are added at the end. The last one must have the space and the attendees of the
  // first checkout, not those of the other booking or of the message.
  const { listing, attendees } = server.state.bookings.at(-1)!
  assert.deepEqual([listing.id, attendees], ['10062', 5])
})

test('a guest leaves the wallet for a new card that the bank asks to confirm', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-2', link: 'pages/listings/10062' })
  await goToCheckout(page)
  // Counted before the wallet opens, so a booking from the cancelled attempt would show up in the
  // check at the end.
  const before = server.state.bookings.length
  await byId(page, 'platformPaySelectionLbl').click()
  // A second wallet from the double click would make the next step fail, as a click needs exactly
  // one matching button.
  await page.getByRole('button', { name: 'Pay with Apple Pay' }).dblclick()
  await page.getByRole('button', { name: 'Cancel' }).click()

  const cardRow = byId(page, 'paymentCreditCardLbl').filter({ visible: true }).first()
  await cardRow.click()
  // After the wallet was selected, the first click only goes back to the card, and the second
  // opens the list. Where no wallet was selected before, one click is enough.
  await cardRow.click()
  await page.getByRole('button', { name: 'Add a credit or debit card' }).dblclick()
  await page.getByRole('button', { name: /3155/ }).click()
  // Going one step back and forward keeps the card.
  await cardRow.filter({ hasText: '3155' }).waitFor()
  await page.goBack()
  await byId(page, 'acceptAndContinueBtn').click()
  await cardRow.filter({ hasText: '3155' }).waitFor()
  await byId(page, 'checkoutBtn').filter({ visible: true }).dblclick()
  await page.getByRole('button', { name: 'Confirm', exact: true }).click()
  await page.getByText('Your booking has been submitted!').waitFor()
  // Comparing the whole list checks two things at once: there is one new booking, and the new card
  // has paid for it.
  assert.deepEqual(
    server.state.bookings.slice(before).map(({ paidBy }) => paidBy),
    ['3155'],
  )
})

test('a guest closes Klarna once, then pays over time, and no Back leads to the checkout again', async () => {
  const { openPhone, server } = await startApp()
  // The query of the link switches Klarna on for this phone.
  const experiment = 'experiment_klarna_checkout.allow_klarna_checkout=true'
  const page = await openPhone({ user: 'guest-2', link: `pages/listings/10000?${experiment}` })
  await goToCheckout(page)
  const cardRow = byId(page, 'paymentCreditCardLbl').filter({ visible: true }).first()
  await cardRow.click()
  await page.getByRole('button', { name: 'Add a credit or debit card' }).click()
  await page.getByRole('button', { name: /3155/ }).click()
  // The new card must be selected before Klarna is, so that Klarna has to take the place of a
  // chosen card.
  await cardRow.filter({ hasText: '3155' }).waitFor()

  await page.getByRole('radio', { name: 'Pay with Klarna' }).click()
  const pay = byId(page, 'checkoutBtn').filter({ visible: true })
  await pay.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  // The same button has to work again after the guest has closed Klarna.
  await pay.click()
  await page.getByRole('button', { name: 'Klarna', exact: true }).click()
  await page.getByText('Your booking has been submitted!').waitFor()
  // Takes the first of these requests, so Klarna must have been sent as the method from the first
  // attempt on.
  const [intent] = server.control.received('/v2/payments/users/guest-2/intent/create')
  assert.equal((intent.body as { payment_method_type?: string }).payment_method_type, 'klarna')

  // A link to the space shows its hourly price: the day that was booked is no longer selected.
  const hourly = byId(page, 'bookingPriceHourAbrLbl').filter({ visible: true })
  await followLink(page, 'pages/listings/10000')
  await hourly.waitFor()
  await page.goBack()
  // Makes sure that the first Back has left the listing before the second one is sent.
  await hourly.waitFor({ state: 'hidden' })
  await page.goBack()
  // Two steps back from the listing end at the inbox, so there is no checkout in between.
  await page.getByRole('tab', { name: 'Inbox', selected: true }).waitFor()
})

test('a guest whose session ends at the checkout, and again during the payment, logs in and pays', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-2', link: 'pages/listings/10062' })
  const endSession = async () => {
    // A pending request would fail and show the message too early. A screen sends requests when it gets the
    // focus, and may send more after a response.
    const { requests } = server.control
    // Starts at -1 to run at least once, and ends when a whole round brings no new request. If 12
    // were noted and 14 are there after the wait, another round notes 14 and ends if it stays at
    // 14.
    for (let count = -1; count !== requests.length;) {
      count = requests.length
      await waitUntilStable(page)
      await until(() => server.control.pending === 0)
    }
    // Both steps are needed: without its tokens the app's next request is refused, and without the
    // refresh it can't get a new token unnoticed.
    server.state.accessTokens.clear()
    server.control.rejectRefresh = true
  }
  async function logIn() {
    await page.getByText(/^We couldn’t restore your session/).waitFor()
    await page.getByRole('button', { name: 'OK', exact: true }).click()
    // Refreshing is allowed again before the login, so that the new session can last.
    server.control.rejectRefresh = false
    await page.getByPlaceholder('Email').fill('jonah@example.com')
    await page.getByPlaceholder('Password').fill('password1')
    await page.getByRole('button', { name: 'Log in', exact: true }).click()
  }
  async function pay() {
    await page.getByRole('button', { name: 'Pay with Apple Pay' }).click()
    await page.getByRole('button', { name: 'Pay', exact: true }).click()
  }
  await goToCheckout(page)
  // The session ends one screen before the checkout, so that the checkout's own requests are the
  // first to be refused.
  await page.goBack()
  await endSession()
  await byId(page, 'acceptAndContinueBtn').click()
  await logIn()
  // The checkout's data loads now.
  await byId(page, 'platformPaySelectionLbl').click()
  // The button is enabled once the price is there. The session must not end before that, or the
  // payment couldn't start.
  await page.getByRole('button', { name: 'Pay with Apple Pay', disabled: false }).waitFor()
  const before = server.state.bookings.length
  await endSession()
  await pay()
  await logIn()
  // The attempt that the login interrupted isn't resumed: the guest pays again, and the count
  // below shows that only one booking came of both.
  await pay()
  await page.getByText('Your booking has been submitted!').waitFor()
  assert.equal(server.state.bookings.length, before + 1)
})

test('a guest saves a card in the account, once its bank agrees', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByText('Payments', { exact: true }).click()
  await page.getByRole('radio', { name: /4242/, checked: true }).waitFor()
  await checkScreen(page)
  // The card expires next year, so the test doesn't grow old. In 2031 this gives 32: the form gets
  // "1232", and the list is searched for "12", any one character and "32".
  const year = (new Date().getFullYear() + 1) % 100
  // Opens the form and fills it in, but leaves saving to the caller, as each card ends
  // differently. The double click must open one form only, or the fields would be found twice.
  const enterCard = async (number: string) => {
    await page.getByRole('button', { name: 'Add a credit or debit card' }).dblclick()
    await byId(page, 'cardHolderNameTxt').fill('Maya Chen')
    await page.getByLabel('Card Number').fill(number)
    await page.getByLabel('MM/YY').fill(`12${year}`)
    await page.getByLabel('CVV').fill('123')
    await page.getByLabel('ZIP').fill('94103')
  }
  // The error arrives when the form is closed.
  const releaseError = server.control.holdRequests('POST /v2/payments/users/me/cards')
  await enterCard('4000000000000002')
  await byId(page, 'saveCreditCard').click()
  await page.goBack()
  // The form has to be gone from the page, not just hidden, before the held response is released.
  // Otherwise the error could still reach the open form.
  await byId(page, 'cardHolderNameTxt').waitFor({ state: 'detached' })
  releaseError()
  await page.getByText('Unable to add your credit card at this time.').waitFor()

  await enterCard('4000002500003155')
  await checkScreen(page)
  await byId(page, 'saveCreditCard').dblclick()
  await page.getByRole('button', { name: 'Confirm', exact: true }).click()
  await page.getByRole('button', { name: 'OK' }).click()
  // The new card is also the selected one now, in place of 4242.
  await page.getByRole('radio', { name: new RegExp(`3155 *12.${year}`), checked: true }).waitFor()
  // One radio button for 4242 and one for 3155: neither the declined card nor the second click on
  // the save button has added another.
  assert.equal(await page.getByRole('radio').count(), 2)

  // The same card again, but this time the guest refuses the bank's confirmation and has to be
  // told that it failed.
  await enterCard('4000002500003155')
  await byId(page, 'saveCreditCard').click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByText(/^We were unable to confirm/).waitFor()
})

test('a guest enters the missing billing address, and pays the first half', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10062' })
  await goToCheckout(page)
  const pay = byId(page, 'checkoutBtn').filter({ visible: true })
  // Serves both messages of this test, as it finds the button of whichever is open.
  const ok = page.getByRole('button', { name: 'OK', exact: true })
  await pay.click()
  await page.getByText('Please add billing address').waitFor()
  await ok.click()

  await byId(page, 'billingAddressBtn').click()
  await byId(page, 'addressTxt').fill('1 Main Street')
  await byId(page, 'cityTxt').fill('San Francisco')
  await byId(page, 'stateBtn').click()
  await page.getByText('California', { exact: true }).click()
  // One digit short, to see the message before the valid code is saved.
  await byId(page, 'zipCodeTxt').fill('9410')
  const save = byId(page, 'saveAddBtn').filter({ visible: true })
  await save.click()
  await page.getByText('Please enter a valid zip code').waitFor()
  await ok.click()
  await byId(page, 'zipCodeTxt').fill('94103')
  await checkScreen(page)
  await save.dblclick()
  // The street on the checkout's button shows that the address was saved and the form has closed.
  await byId(page, 'billingAddressBtnLbl')
    .getByText(/^1 Main Street/)
    .waitFor()

  await page.getByText('Pay part now, part later').click()
  const first = byId(page, 'firstPaymentCnt').getByText('$')
  // Turns a text such as "$120.50" into 120.5, to compare it with the numbers in the requests.
  const shown = Number((await first.textContent())?.replace('$', ''))
  await pay.click()
  await page.getByText('Your booking has been submitted!').waitFor()
  const intents = server.control.received('/v2/payments/users/guest-1/intent')
  // Exactly two requests are expected, both with the first half that the guest saw. The click
  // without an address must not have sent one, and the full price must not appear.
  assert.deepEqual(
    intents.map(({ body }) => (body as { amount: number }).amount),
    [shown, shown],
  )
})
