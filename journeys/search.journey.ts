import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, startApp } from './app'

test('a guest searches, moves between list and map, and filters', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingCardTitleLbl').first().waitFor()
  const count = byId(page, 'numberOfSpacesLbl')
  assert.match((await count.textContent()) ?? '', /photo shoot spaces/)

  await byId(page, 'mapBtn').first().click()
  const pin = page.getByText(/^\$[\d,]+$/).first()
  await pin.click()
  // The card over the map has no title, but its photos lead to the space.
  await byId(page, 'listingPriceAmountLbl').last().waitFor()

  const all = parseInt((await count.textContent()) ?? '', 10)
  await byId(page, 'filtersBtn').first().click()
  await page.getByRole('switch').first().click()
  const show = page.getByText(/^View \d+ spaces$/)
  await page.waitForFunction((before) => {
    const text = document.body.innerText.match(/View (\d+) spaces/)?.[1]
    return text && Number(text) < before
  }, all)
  await show.click()
  await byId(page, 'listingCardTitleLbl').first().waitFor()
})
