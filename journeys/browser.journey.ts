import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { byId, startApp } from './app'

const path = (page: Page) => new URL(page.url()).pathname

test('the browser’s Back closes what Android’s does, and leaves from the first screen', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await byId(page, 'continueAsGuestBtn').waitFor()
  await page.goBack()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().click()
  const title = byId(page, 'listingTitleLbl')
  await title.waitFor()
  const listing = path(page)
  assert.match(listing, /^\/pages\/listings\/\w+$/)

  // A reload finds the space again, and the home screen below it.
  await page.reload()
  await title.waitFor()
  await byId(page, 'appLoaderAnimation').waitFor({ state: 'detached' })
  assert.equal(path(page), listing)
  await page.goBack()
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
