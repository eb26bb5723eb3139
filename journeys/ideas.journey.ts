/*
 * Drives a guest through the photo pages in two tests: one browses and filters the photos of
 * others until a listing opens, the other logs in and submits photos. Both await the same started
 * app, so they share its server and whatever was set on it. Steps wait for the elements that they
 * act on, and the second test ends by reading what the server has stored.
 */
import assert from 'node:assert/strict'
import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

const app = startApp()
const gate = 'gate_mobile_ugc_photo_upload=1'

test('a guest looks through the photos of others, and finds the space', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ link: 'ideas/featured' })
  await byId(page, 'featuredImg').first().waitFor()
  await checkScreen(page)
  await byId(page, 'activityTab').click()
  await page.getByRole('button', { name: 'Party and event ideas' }).click()
  await byId(page, 'activityImg').first().waitFor()
  await page.getByRole('button', { name: /^Filters/ }).click()
  await page.getByRole('button', { name: 'Rustic' }).click()
  await checkScreen(page)
  await page.getByRole('button', { name: 'Show ideas' }).click()
  await page.getByRole('button', { name: 'Filters 1' }).waitFor()
  await byId(page, 'activityImg').first().click()
  await byId(page, 'exploreListingBtn').waitFor()
  const guest = await byId(page, 'guestNameLbl').last().textContent()
  await checkScreen(page)

  // Leaves out carousel photos that carry the current guest's name, so that the heading awaited
  // after the click can't be the one already on the screen.
  const next = byId(page, 'moreIdeasCarouselImg').filter({ hasNotText: guest ?? '' })
  const nextGuest = await next.first().textContent()
  await next.first().click()
  await page.getByRole('heading', { name: nextGuest ?? '' }).waitFor()
  // The first photo is still loaded: a request would take a minute.
  server.control.delay('/v1/reviews', 60_000)
  await page.goBack()
  await page.getByRole('heading', { name: guest ?? '' }).waitFor()
  // Ends the delay before the listing opens; the next test uses this server too.
  server.control.reset()
  await byId(page, 'exploreListingBtn').last().click()
  await byId(page, 'listingTitleLbl').waitFor()
})

const photo = (name: string, buffer: Buffer) => ({ name, mimeType: 'image/jpeg', buffer })

test('a guest sends photos of a past booking', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ link: `ideas/featured?${gate}` })
  await byId(page, 'uploadUgcNuxBox').click()
  await byId(page, 'uploadUgcBtn').click()
  await byId(page, 'logInEmailAddressTxt').fill('ana@example.com')
  await byId(page, 'logInPasswordTxt').fill('password1')
  await byId(page, 'logInLogInBtn').click()
  await page.getByText('Show us what you created').waitFor()
  await checkScreen(page)
  await byId(page, 'affirmBtn').click()
  await checkScreen(page)

  const good = await readFile(path.join(__dirname, '../server/pictures/event-1.jpg'))
  // Ten million zero bytes after a real picture put the file over the limit whatever the picture's
  // own size, while its beginning is still that of a JPEG.
  const tooLarge = Buffer.concat([good, Buffer.alloc(10_000_000)])
  // Starts to wait before the click, because the chooser may open before a later wait could notice
  // it.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Select photos' }).click()
  await (
    await chooser
  ).setFiles([
    photo('a.jpg', good),
    photo('b.jpg', tooLarge),
    photo('broken.jpg', Buffer.alloc(9)),
    photo('c.jpg', good),
  ])
  await page.getByText('Your photo could not be added.').waitFor()
  await page.getByText('Photos over the 10 MB limit will not be accepted.').waitFor()
  await checkScreen(page)
  await page.getByRole('textbox', { name: 'Instagram' }).fill('anna')
  // The second click tries to submit twice; the empty rest below shows that one submission
  // arrived.
  await page.getByRole('button', { name: 'Submit' }).dblclick()
  await page.getByText('Your content is now awaiting review.').waitFor()
  // Four files were chosen: b.jpg is over the limit and broken.jpg is nine zero bytes, which
  // leaves a.jpg and c.jpg, so 2 images. The name typed as "anna" is stored with an @ in front.
  const [sent, ...more] = server.state.photoSubmissions
  assert.equal(more.length, 0)
  assert.equal(sent.images.length, 2)
  assert.equal(sent.socialAccounts.instagram, '@anna')
})
