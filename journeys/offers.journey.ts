/*
 * Drives the app in a browser page against a local server whose state the tests read and change
 * directly. Each test starts its own app, finds a suitable booking in the server's state, and
 * prepares what it needs there before a phone opens the booking's link. The steps on the screen
 * then change that same state, so the checks compare what the host or the guest sees with what the
 * server holds. Texts and buttons are awaited before the server is read, because those reads don't
 * wait.
 */
import assert from 'node:assert/strict'
import path from 'node:path'
import { test } from 'node:test'
import { byId, checkScreen, startApp, until } from './app'

const photo = path.join(__dirname, '..', 'server', 'pictures', 'bar-1-2.jpg')

test('a host offers a price with an add-on of their own, and the guest sees it', async () => {
  const { openPhone, server } = await startApp()
  // The server changes this same object later, which is why the checks at the end can read the new
  // state from it.
  const booking = server.state.bookings.find(
    ({ guestId, state }) => guestId === 'guest-4' && state === 'ACTIVE',
  )!
  const link = `manage_booking/${booking.id}`
  const page = await openPhone({ user: 'host-2', link })
  await byId(page, 'customOfferBtn').click()
  const goOn = byId(page, 'continueUpdateBookingBtn')
  // Each price is emptied first and filled in again before the next round, so the message and the
  // disabled button belong to one field at a time. A price of 0 is accepted, unlike an empty
  // field.
  for (const [id, price] of [
    ['prepaidMenuTotalTxt', '0'],
    ['spaceRentalSubtotalTxt', '120.50'],
  ]) {
    await byId(page, id).fill('')
    await page.getByText('Please enter a price.').waitFor()
    await checkScreen(page)
    assert.equal(await goOn.isDisabled(), true)
    await byId(page, id).fill(price)
  }
  await checkScreen(page)
  assert.equal(await page.getByText('This couldn’t be loaded.').count(), 0)
  await goOn.click()

  await byId(page, 'createBtn').click()
  await byId(page, 'saveItemBtn').click()
  await page.getByText('Item name must be at least 5 characters.').waitFor()
  await checkScreen(page)
  // The wait must start before the click, or the event could pass unnoticed.
  const picking = page.waitForEvent('filechooser')
  await byId(page, 'addPhotoBtn').click()
  await (await picking).setFiles(photo)
  await byId(page, 'itemImg').first().waitFor()
  await byId(page, 'itemNameTxt').fill('Grand piano')
  await page.getByRole('textbox', { name: 'Description' }).fill('Tuned on the same morning.')
  // Key by key, because "12." is not a valid number on the way.
  await byId(page, 'priceTxt').pressSequentially('12.50', { delay: 50 })
  await byId(page, 'maxQuantityTxt').fill('3')
  await page.getByRole('button', { name: 'Add a tax' }).click()
  await page.getByRole('textbox', { name: 'Tax name' }).fill('GST')
  // The limit itself is refused: 35 isn't below 35, while 10 passes.
  await page.getByRole('textbox', { name: 'Taxes %' }).fill('35')
  await byId(page, 'saveItemBtn').click()
  await page.getByText('Enter a percentage below 35.').waitFor()
  await page.getByRole('textbox', { name: 'Taxes %' }).fill('10')
  // The second click must not add another item: the count of item requests below has to be 1, even
  // after the price is edited.
  await byId(page, 'saveItemBtn').dblclick()

  // Another price for this guest leaves that of the listing.
  await page.getByRole('button', { name: 'Edit', exact: true }).last().click()
  // The form has to show the saved price before it is replaced, or a late value could overwrite
  // the new one.
  await until(async () => (await byId(page, 'priceTxt').inputValue()) === '12.50')
  await byId(page, 'priceTxt').fill('10')
  await checkScreen(page)
  await byId(page, 'saveItemBtn').click()
  await page.getByText('$10 / 1 item').waitFor()

  // Two clicks give the "x2" that is awaited below, within the maximum quantity of 3.
  const more = page.getByRole('button', { name: 'Grand piano +1' })
  await more.click()
  await more.click()
  await checkScreen(page)
  await byId(page, 'continueBtn').click()
  await page.getByText('Grand piano (x2)').waitFor()
  await page.getByRole('textbox', { name: 'Message to your guest' }).fill('With music!')
  await checkScreen(page)
  await byId(page, 'submitCustomOfferBtn').dblclick()
  // This button shows that the offer has arrived, so the server can be read from here on.
  await byId(page, 'withdrawBookingBtn').waitFor()
  assert.equal(server.control.received('/v1/inventory/item').length, 1)
  // The path of the last such request must end with "host", with nothing after it. Without a
  // request the value is undefined, which fails, too.
  assert.equal(
    server.control
      .received(`/v1/contracts/${booking.id}/update/host`)
      .at(-1)
      ?.path.endsWith('host'),
    true,
  )
  assert.equal(booking.state, 'HOST_UPDATE_REQUESTED')
  // The offer holds the price for this guest, 10, while the listing below keeps 12.5.
  assert.equal(booking.pending?.addOns?.[0].offered?.unit_cost, 10)
  const listed = server.state.inventories.get(booking.listing.id)
  assert.equal(listed?.find(({ label }) => label === 'Grand piano')?.unit_cost, 12.5)

  const guest = await openPhone({ user: 'guest-4', link })
  await byId(guest, 'receiptBtn').click()
  await guest.getByText('With music!').waitFor()
  await guest.getByText('Grand piano (x2)').waitFor()
})

test('a host whose offer is for more people than the space allows sees an error', async () => {
  const { openPhone, server } = await startApp()
  const booking = server.state.bookings.find(
    ({ listing, state }) => listing.tiers.length && state === 'ACTIVE',
  )!
  const { ownerId, tiers } = booking.listing
  // Takes the last tier for the largest one. If it ends at 50, the booking gets 51 attendees, one
  // too many, before the host opens it.
  const maxGuests = tiers.at(-1)!.max
  booking.attendees = maxGuests + 1
  const page = await openPhone({ user: ownerId, link: `manage_booking/${booking.id}` })
  await byId(page, 'customOfferBtn').click()
  await byId(page, 'continueUpdateBookingBtn').click()
  await byId(page, 'continueBtn').click()
  await page.getByText(`This space allows up to ${maxGuests} attendees.`).waitFor()
  await checkScreen(page)
})

test('a guest accepts an offer, once they have proved who they are', async () => {
  const { openPhone, server } = await startApp()
  const { bookings, feeProfiles, unverifiedGuests } = server.state
  const booking = bookings.find(
    ({ guestId, state }) => guestId === 'guest-4' && state === 'OFFER_SUBMITTED',
  )!
  // Both guests share one fee profile from here on. This and the missing verification have to be
  // set before the phone opens.
  feeProfiles.set('guest-4', feeProfiles.get('guest-2')!)
  unverifiedGuests.add('guest-4')
  const page = await openPhone({ user: 'guest-4', link: `manage_booking/${booking.id}` })
  await page.getByText('Review and book').click()
  await page.getByRole('checkbox').click()
  await checkScreen(page)
  // Nobody can unfold the host's rules on paper: all of them are there, above the button.
  await page.emulateMedia({ media: 'print' })
  const lastRule = (await page.getByText('One camera looks at').boundingBox())!
  const more = (await page.getByText('Read more').boundingBox())!
  // Positions count from the top: a rule at 600 with a height of 20 ends at 620, so the button may
  // start at 620 or lower.
  assert.ok(lastRule.y + lastRule.height <= more.y)
  await page.emulateMedia({ media: 'screen' })

  const accept = byId(page, 'acceptBookingBtn')
  // Fails one request only, so the first click ends in the general error and the second one gets
  // as far as the verification.
  server.control.failNext('/v1/verification/listing', 400)
  await accept.click()
  await page.getByText(/^Something went wrong/).waitFor()
  await accept.click()
  const verify = page.getByRole('button', { name: 'Verify identity' })
  await verify.click()
  await page.getByRole('button', { name: 'Failed' }).waitFor()
  // The locator searches again at each use. Once "Failed" is there, more than one button may have
  // this name, and the last one in the page is meant.
  await verify.last().click()
  await page.getByText('Your booking is confirmed').waitFor()
  assert.equal(booking.state, 'ACTIVE')
})
