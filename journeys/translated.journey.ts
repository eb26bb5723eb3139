/*
 * Runs two guest journeys on a page whose texts are constantly replaced, as a translating browser
 * would do it. The journeys concentrate on texts that change while they are visible, because there
 * an update can go to a node that is no longer in the page. Each looks for the new text after such
 * a change, and translate reports an update that was lost as a page error.
 */
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { byId, followLink, startApp } from './app'
import { goToCheckout } from './goToCheckout'

/**
 * Does what the translation of a browser does: replaces each text by an element, also those that appear later. The
 * words stay the same, so that a journey finds them. React may go on to write into a text that is gone, and people
 * then read the old one: this reports it as an error in the page.
 */
async function translate(page: Page) {
  await page.addInitScript(() => {
    // Receives changes to text nodes that have already been taken out of the page. Such a change
    // means that the app has written to a node nobody sees.
    const lost = new MutationObserver((changes) => {
      for (const { oldValue, target } of changes) {
        reportError(new Error(`Translated, "${oldValue}" stays instead of "${target.nodeValue}"`))
      }
    })
    const observer = new MutationObserver(() => {
      // Text inside a font element is excluded, as that is this script's own output; replacing it
      // again would trigger the observer without end. The snapshot keeps its list of nodes while
      // the loop changes the document.
      const untranslated = document.evaluate(
        '//body//text()[normalize-space() and not(parent::font or parent::script or parent::style)]',
        document,
        null,
        XPathResult.ORDERED_NODE_SNAPSHOT_TYPE,
      )
      for (let index = 0; index < untranslated.snapshotLength; index++) {
        const text = untranslated.snapshotItem(index) as Text
        const translation = document.createElement('font')
        translation.append(document.createElement('font'))
        translation.firstElementChild!.append(text.data)
        text.replaceWith(translation)
        // The removed node stays under observation, because the app may still hold a reference to
        // it and write there.
        lost.observe(text, { characterData: true, characterDataOldValue: true })
      }
    })
    // Changes to existing text count as well as new nodes: a node that was blank at first is
    // skipped, and has to be replaced once it receives words.
    observer.observe(document, { subtree: true, childList: true, characterData: true })
  })
}

test('a guest whose browser translates the page reads the current results, price and credits up to the payment', async () => {
  const { openPhone } = await startApp()
  const link = '?gate_show_total_price=1&experiment_klarna_checkout.allow_klarna_checkout=true'
  const page = await openPhone({ user: 'guest-1', link, prepare: translate })
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first()
  await page.getByRole('button', { name: 'Dinner', exact: true }).click()
  await byId(page, 'filtersBtn').first().click()
  // Keeps the label with its current number, such as "View 12 spaces". After the switch exactly
  // this text must vanish and one with the same pattern appear, so a stale number can't pass.
  const results = await shown(/^View \d+ spaces$/).innerText()
  await page.getByRole('switch').first().click()
  await shown(results).waitFor({ state: 'detached' })
  await shown(/^View \d+ spaces$/).waitFor()

  await followLink(page, 'pages/listings/10000')
  await goToCheckout(page)
  await page.getByText('Apply credits').click()
  await shown('You applied $25.00 to this booking').waitFor()
  await page.getByText('Remove', { exact: true }).click()
  await shown('Apply $25.00 to this booking').waitFor()
  const pay = byId(page, 'checkoutBtn')
  // Switching to the other way to pay and back changes the label of one and the same button twice,
  // so both updates have to reach the visible text.
  await page.getByRole('radio', { name: 'Pay with Klarna' }).click()
  await pay.getByText('Pay with').waitFor()
  await page.getByRole('radio', { name: /^Pay \$/ }).click()
  await pay.getByText('Request to book').waitFor()
})

test('a guest whose browser translates the page reads what has changed in a board, a conversation and a booking', async () => {
  const { openPhone, server } = await startApp()
  const link = 'boards/board-1-shared?gate_cancel_for_credits=1'
  const page = await openPhone({ user: 'guest-1', link, prepare: translate })
  const place = byId(page, 'boardLocation')
  await place.getByText('San Francisco, CA').waitFor()
  await followLink(page, 'inbox/booking-1')
  await byId(page, 'autoCompleteTxt').fill('It rains.')
  await byId(page, 'sendMessageBtn').last().click()
  await byId(page, 'messageTextCnt').getByText('It rains.').waitFor()
  // Meanwhile another member moves the event.
  server.state.boards.find(({ _id }) => _id === 'board-1')!.location = 'Oakland, CA'
  // The board was already shown with its old place before the conversation opened. Coming back
  // must replace that text, which has been translated in the meantime.
  await page.goBack()
  await place.getByText('Oakland, CA').waitFor()

  await followLink(page, 'manage_booking/booking-1')
  // The same title is read before and after the cancellation, so the second text has to appear
  // where the first one was.
  const title = byId(page, 'manageBookingTitleLbl')
  await title.getByText('Your booking is confirmed').waitFor()
  await byId(page, 'cancelBookingBtn').click()
  await page.getByText('No thanks').click()
  await page.getByRole('button', { name: /^Cancel for credit/ }).click()
  await page.getByText('will be returned to your Corvantia Credits').waitFor()
  await page.getByRole('textbox').filter({ visible: true }).fill('Rained out')
  await page.getByRole('button', { name: 'Cancel booking' }).click()
  await title.getByText('You cancelled').waitFor()
})
