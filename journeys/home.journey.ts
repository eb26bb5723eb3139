import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

test('a new guest looks around, and is asked to sign up to save a space', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await byId(page, 'continueAsGuestBtn').waitFor()
  await checkScreen(page)
  await byId(page, 'continueAsGuestBtn').click()
  await page.getByText('Spaces near you').waitFor()
  await checkScreen(page)
  // The banner's pictures cross-fade once all four have loaded.
  await byId(page, 'ugcBanner').locator('img').nth(3).waitFor({ state: 'attached' })
  assert.match((await byId(page, 'whatAreYouPlanningLbl').textContent()) ?? '', /San Francisco/)

  // A click on the price explains it, and does not open the space.
  const card = byId(page, 'listingCardCnt').first()
  const price = await card.getByTestId('listingPriceAmountLbl').first().textContent()
  await card.getByTestId('listingPriceAmountLbl').first().click()
  const rate = byId(page, 'hourly-price-value-label')
  assert.equal(price, `From ${await rate.textContent()}/hr`)
  await byId(page, 'listingPriceModalCloseButton').click()
  await rate.waitFor({ state: 'detached' })

  await card.getByTestId('favoriteBtn').click()
  await page.getByText('Sign up', { exact: true }).last().waitFor()
  await checkScreen(page)
})

test('a guest saves a space to another board and takes it back', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.getByText('Recently viewed').waitFor()

  const hearts = () => page.getByTestId('filledInHeartIcon').count()
  const before = await hearts()
  const empty = page.getByTestId('notFilledInHeartIcon').first()
  await empty.click()
  const board = byId(page, 'boardsBottomSheetListItem').nth(1)
  await board.waitFor()
  await checkScreen(page)
  await board.click()
  await page.mouse.click(200, 60)
  await page.getByText('Saved to Spring lookbook').waitFor()
  assert.ok((await hearts()) > before)
  assert.equal(server.state.attachments.filter((one) => one.project_id === 'board-2').length, 1)
})

test('the first search makes the home screen that of a returning guest, also after a restart', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone()
  await byId(page, 'continueAsGuestBtn').click()
  await byId(page, 'photoShootBtn').click()
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await page.getByRole('button', { name: 'Go back' }).first().click()
  await page.getByText('Top-rated spaces').waitFor()
  assert.equal(await byId(page, 'photoShootBtn').count(), 0)

  await page.reload()
  await byId(page, 'continueAsGuestBtn').click()
  await page.getByText('Top-rated spaces').waitFor()
  await page.getByRole('button', { name: 'Dinner', exact: true }).click()
  await byId(page, 'numberOfSpacesLbl')
    .getByText(/dinner spaces/)
    .waitFor()
  await page.getByRole('button', { name: 'Go back' }).first().click()
  // A tile searches for its own type of space and activity, whatever the last search was.
  await page.getByRole('button', { name: 'Daylight studio', exact: true }).dblclick()
  // The results are pre-rendered, at first for another activity.
  await byId(page, 'numberOfSpacesLbl')
    .getByText(/production spaces/)
    .waitFor()
  await byId(page, 'filtersBtn').filter({ hasText: '1' }).first().waitFor()
})
