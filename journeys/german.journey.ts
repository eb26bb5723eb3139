import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

test('a guest who speaks German searches, filters, opens a space and finds the way back', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ locale: 'de-DE' })
  await byId(page, 'continueAsGuestBtn').click()
  await page.getByText('Räume in deiner Nähe').waitFor()
  // In which voice the page is read out.
  assert.equal(await page.locator('html').getAttribute('lang'), 'de-DE')
  await checkScreen(page)

  await byId(page, 'photoShootBtn').click()
  const count = byId(page, 'numberOfSpacesLbl')
  await byId(page, 'listingCardTitleLbl').first().waitFor()
  await count.getByText(/\d/).waitFor()

  await byId(page, 'filtersBtn').first().click()
  await page.getByRole('switch').first().click()
  const show = byId(page, 'viewSpacesBtn')
  await show.getByText(/\d/).waitFor()
  await checkScreen(page)
  await show.click()

  const card = byId(page, 'listingCardTitleLbl').first()
  await card.waitFor()
  await card.click()
  await byId(page, 'listingTitleLbl').waitFor()
  await checkScreen(page)

  await page.goBack()
  await byId(page, 'listingTitleLbl').waitFor({ state: 'detached' })
  await count.waitFor()
  await page.goBack()
  await count.waitFor({ state: 'detached' })
  await page.getByText('Bestbewertete Räume').waitFor()
})
