import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

test('a guest opens a space, looks at its photos, and goes on to a similar one and back', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10017' })
  const title = byId(page, 'listingTitleLbl')
  const first = await title.textContent()
  await checkScreen(page)

  await page
    .getByRole('link', { name: first ?? '' })
    .first()
    .click()
  await page.getByRole('button', { name: '2 / 4' }).waitFor()
  await checkScreen(page)
  await page.getByRole('button', { name: '2 / 4' }).click()
  await page.getByText('2/4').waitFor()
  await checkScreen(page)
  // A swipe shows the next photo.
  await page.mouse.move(320, 450)
  await page.mouse.down()
  await page.mouse.move(60, 450, { steps: 8 })
  await page.mouse.up()
  await page.getByText('3/4').waitFor()
  await page.getByRole('button', { name: 'Go back' }).last().click()
  await page.getByRole('button', { name: 'Go back' }).last().click()

  await byId(page, 'recommendedListingsCnt').scrollIntoViewIfNeeded()
  const similar = byId(page, 'recommendedListingsCnt').getByRole('link').first()
  const next = await similar.getByTestId('listingCardTitleLbl').textContent()
  await similar.click()
  await page
    .getByTestId('listingTitleLbl')
    .getByText(next ?? '')
    .waitFor()
  await page.getByRole('button', { name: 'Go back' }).last().click()
  await title.getByText(first ?? '').waitFor()

  const viewed = server.state.history.get('guest-1')?.map(({ entity }) => entity?.id)
  assert.ok(viewed?.slice(0, 2).includes('10017'))
})
