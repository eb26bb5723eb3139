import assert from 'node:assert/strict'
import path from 'node:path'
import { test } from 'node:test'
import { waitUntilStable, byId, checkScreen, startApp, until } from './app'

test('a user chooses notifications, finds the referral link, and has the account deleted', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  await page.getByRole('tab', { name: 'Account' }).click()

  await byId(page, 'notificationBtn').getByRole('button').click()
  await checkScreen(page)
  await byId(page, 'enableLnk').click()
  await byId(page, 'enableBanner').waitFor({ state: 'detached' })
  await byId(page, 'accountActivityBlckr').click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await byId(page, 'accountActivityBlckr').click()
  await page.getByRole('button', { name: 'Turn off' }).click()
  await byId(page, 'accountActivityBlckr').waitFor({ state: 'detached' })
  await page.goBack()

  await byId(page, 'earnBtn').getByRole('button').click()
  await page.getByText('Give $50. Get $50.').waitFor()
  await byId(page, 'shareLinkCnt').waitFor()
  await page.goBack()

  await byId(page, 'helpBtn').getByRole('button').click()
  await checkScreen(page)
  const request = page.getByRole('button', { name: 'Request Account Deletion' })
  await request.click()
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByText('Are you sure?').waitFor()
  await page.getByRole('button', { name: 'Cancel' }).click()
  assert.equal(server.state.profiles.get('guest-1')?.push_permissions.transactional, false)
  assert.equal(server.control.received('/v1/profiles/guest-1/delete-request').length, 0)
  await request.click()
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByText('Are you sure?').waitFor()
  await page.getByRole('button', { name: 'Delete' }).click()
  await byId(page, 'continueAsGuestBtn').waitFor()
  assert.equal(server.control.received('/v1/profiles/guest-1/delete-request').length, 1)
})

test('a guest looks at the host of a space, and opens another space of theirs', async () => {
  const { openPhone, server } = await startApp()
  server.control.rewrite('/v1/listings/owner/', (body) => {
    const { listings } = body as { listings: object[] }
    const copies = Array.from({ length: 300 }, (_, i) => ({ ...listings[0], _id: `copy-${i}` }))
    return { listings: [...listings, ...copies] }
  })
  const page = await openPhone({ user: 'guest-1', link: 'pages/listings/10017' })
  await byId(page, 'hostNameLbl').click()
  await byId(page, 'joinDateLbl').waitFor()
  await checkScreen(page)
  // Only those near the visible part are rendered: with all of them, a phone would stand still.
  assert.ok((await byId(page, 'shareListingBtn').count()) < 50)
  const space = byId(page, 'eventSectionCnt').getByRole('link').first()
  const title = (await space.textContent()) ?? ''
  await space.click()
  await byId(page, 'listingTitleLbl').filter({ hasText: title }).last().waitFor()

  // Also when that space is already open below the host's profile.
  await byId(page, 'hostNameLbl').last().click()
  await byId(page, 'joinDateLbl').filter({ visible: true }).waitFor()
  await byId(page, 'eventSectionCnt').getByRole('link').first().click()
  await byId(page, 'listingTitleLbl').filter({ hasText: title, visible: true }).waitFor()
  await page.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last().click()
  await byId(page, 'joinDateLbl').filter({ visible: true }).waitFor()
})

test('a failed photo upload shows a message to its user, and not to the next one', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  const notice = page.getByText('Your photo could not be added.')
  server.control.failNext('/v1_1/', 500, 2)
  await page.getByRole('tab', { name: 'Account' }).click()

  async function choosePhoto() {
    await byId(page, 'userAvatar').first().click()
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      page.getByText('Edit Photo').click(),
    ])
    await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer: Buffer.alloc(9) })
  }
  await choosePhoto()
  await notice.waitFor()
  await notice.waitFor({ state: 'detached' })
  await page.goBack()

  const release = server.control.holdRequests('/v1_1/')
  const uploadResponse = page.waitForResponse(/v1_1/)
  await choosePhoto()
  await page.goBack()
  await byId(page, 'logOutBtn').getByRole('button').click()
  await byId(page, 'logOutBtn').waitFor({ state: 'detached' })
  release()
  await uploadResponse
  await waitUntilStable(page)
  assert.equal(await notice.count(), 0)
})

test('a save waits for the photo that is still uploading, even after the form is closed', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  const profile = () => server.state.profiles.get('guest-1')!
  const open = async () => {
    await page.getByRole('tab', { name: 'Account' }).click()
    await byId(page, 'userAvatar').first().click()
  }
  async function saveWithPhoto() {
    const release = server.control.holdRequests('/v1_1/')
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      page.getByText('Edit Photo').click(),
    ])
    await chooser.setFiles(path.join(__dirname, '..', 'server', 'pictures', 'event-1.jpg'))
    await byId(page, 'saveBtn').click()
    await page.goBack()
    return release
  }
  await open()
  await byId(page, 'professionTxt').fill('Painter')
  const sendPhoto = await saveWithPhoto()
  server.control.failNext('PUT /v1/profiles/me$', 400)
  sendPhoto()
  await page.getByText(/^Account: Something went wrong/).waitFor()
  server.control.reset()

  await open()
  assert.equal(await byId(page, 'professionTxt').inputValue(), 'Painter')
  await byId(page, 'saveBtn').click()
  await until(() => profile().profession === 'Painter')
  const previous = profile().avatar_url
  assert.match(previous, /c_crop,g_custom/)

  const otherTab = await page.context().newPage()
  await otherTab.goto(page.url())
  await otherTab.getByRole('tab', { name: 'Account' }).click()
  await byId(otherTab, 'logOutBtn').waitFor()

  // A save without other changes waits for the photo, too, and so does a log-out.
  await open()
  const sendAnother = await saveWithPhoto()
  await byId(page, 'logOutBtn').getByRole('button').click()
  await byId(page, 'logOutBtn').getByLabel('Loading').waitFor()
  // Only this tab waits.
  await byId(otherTab, 'logOutBtn').waitFor({ state: 'detached' })
  sendAnother()
  await byId(page, 'logOutBtn').waitFor({ state: 'detached' })
  await until(() => profile().avatar_url !== previous)
})
