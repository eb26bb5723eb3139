/*
 * Journeys of hosts who edit their spaces: texts, nicknames, amenities, rates, prices for groups
 * and answers about events. The tests share one running app and its server, so what one of them
 * stores is there for the next, and their order matters. Most steps save in an editor and then
 * open it again, or read the server's state, to prove that the value was stored. Requests are also
 * held back or made to fail on purpose, to see what the editors do while a save is under way or
 * after it went wrong.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { waitUntilStable, byId, checkScreen, startApp, until } from './app'

/**
 * The promise is shared, not its result: whichever test awaits it first waits for the start, and
 * the later ones get the same app and server. Each test still opens a phone of its own.
 */
const app = startApp()

test('a host changes what guests read of a space', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'mylistings' })
  await byId(page, 'mySpacesTitle').waitFor()
  await checkScreen(page)
  await byId(page, 'spaceListingStatusLbl').first().click()
  await byId(page, 'titleSectionCnt').first().getByRole('button').click()
  await checkScreen(page)
  // Editors open above other screens that may have a button with the same id, so the last one is
  // taken. The locator is lazy and therefore serves the editors opened later, too.
  const save = byId(page, 'saveAddBtn').last()
  const title = byId(page, 'editTitleModalTxt')
  // An empty title is tried first, because the message about the minimum has to appear while
  // typing, before anything is saved.
  await title.fill('')
  await page.getByText('Your listing title must have at least 1 character.').waitFor()
  await title.fill('Sunny loft')
  await save.click()
  await byId(page, 'listingSectionValueLbl').getByText('Sunny loft').waitFor()
  await checkScreen(page)

  await byId(page, 'parkingSectionCnt').getByRole('button').click()
  const parking = page.getByRole('textbox')
  // These 9 characters are below the minimum of 35, so saving must end in a dialog. The text
  // filled in after it has 63.
  await parking.fill('Too short')
  await save.click()
  await page.getByText('Parking description must be at least 35 characters').waitFor()
  await page.getByRole('button', { name: 'OK' }).click()
  await page.getByRole('checkbox', { name: 'Valet' }).click()
  await parking.fill('Two cars fit in front of the door, and the garage is next door.')
  await save.click()
  // The editor is opened a second time to see that the checkbox was stored together with the text.
  await byId(page, 'parkingSectionCnt').getByRole('button').click()
  await page.getByRole('checkbox', { name: 'Valet', checked: true }).waitFor()
  await checkScreen(page)
  // This exact count relies on the test being the first on the shared app. A test above it that
  // also changes a space could raise the number.
  assert.equal(server.state.spaceChanges.size, 1)

  await page.goBack()
  await page.getByRole('button', { name: 'Production FAQ' }).click()
  await page.getByRole('button', { name: 'Space access' }).click()
  await page.getByRole('textbox').last().fill('The bedroom upstairs is off limits.')
  await save.click()
  await page.getByRole('button', { name: 'Space access' }).waitFor()
  // A second phone is signed in as a guest on the same server, so it can know about the bedroom
  // only from what the host has stored.
  const guest = await openPhone({ user: 'guest-1', link: 'pages/listings/10000' })
  await guest.getByText('Space access').click()
  await guest.getByText('Some rooms are off-limits for shooting').waitFor()
})

test('a host renames a space, and leaves an editor that is still being saved', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'mylistings' })
  // This opens the form through the menu of the space at the given position, counted from 0. It
  // does not wait for the form, so the callers do that with their next step on the field.
  const openNickname = async (space = 0) => {
    await byId(page, 'threeDotsBtn').nth(space).click()
    await page.getByText('Edit space nickname').click()
  }
  await openNickname()
  const nickname = byId(page, 'editSpaceModalEditSpaceNicknameTxt')
  const send = page.getByRole('button', { name: 'Save' })
  // Nothing has been changed yet, so there is nothing to save.
  assert.equal(await send.isEnabled(), false)
  await nickname.fill('Attic')
  // The failure has to be arranged before the click that sends the request. Only the next matching
  // request fails, so a second one from the double click would get through and store the name.
  server.control.failNext('/app/spaces/')
  await send.dblclick()
  await page.getByText('Something went wrong').waitFor()
  // The form keeps the value that could not be saved.
  await openNickname()
  assert.equal(await nickname.inputValue(), 'Attic')
  // The request is both held and due to fail. The host can therefore leave the form and open it
  // again before the error arrives, and the error has to show up although a new form is open by
  // then.
  const releaseError = server.control.holdRequests('/app/spaces/')
  server.control.failNext('/app/spaces/')
  await send.click()
  await openNickname()
  await nickname.waitFor()
  releaseError()
  await page.getByText(/^Something went wrong/).waitFor()
  await send.dblclick()
  await byId(page, 'spaceTitleLbl').getByText('Attic').waitFor()
  // A host can rename several spaces without waiting for each save.
  const names = ['Cellar', 'Studio']
  const storeNames = server.control.holdRequests('/app/spaces/')
  // The index doubles as the position of the space: "Cellar" goes to the first and "Studio" to the
  // second. Both saves are sent while their requests are held, so neither has been answered when
  // the second form is filled.
  for (const [space, name] of names.entries()) {
    await openNickname(space)
    await nickname.fill(name)
    await send.click()
  }
  storeNames()
  for (const name of names) await byId(page, 'spaceTitleLbl').getByText(name).waitFor()

  // The menu of a listing works while the listing is still loading.
  const showListing = server.control.holdRequests('/v2/spaces-v2/listings/')
  await byId(page, 'spaceListingStatusLbl').last().click()
  await byId(page, 'loaderSpinner').last().waitFor()
  await byId(page, 'threeDotsBtn').last().click()
  await page.getByText(/^Preview (Meeting|Production|Events) listing$/).waitFor()
  await page.getByText('Edit space nickname').click()
  // The field takes the focus once its sheet has risen.
  await page.locator('[data-testid=editActivityModalEditSpaceNicknameTxt]:focus').waitFor()
  await page.keyboard.press('Escape')
  // The listing may load now. The editor for the amenities needs it, while the steps above had to
  // work without it.
  showListing()
  await byId(page, 'amenitiesSectionCnt').getByRole('button').click()
  await page.getByText('Add custom amenity').click()
  await page.getByRole('textbox').fill('Piano')
  const save = byId(page, 'saveAddBtn').last()
  // The first click adds the amenity and leads back to the list, where a button to save takes the
  // same place. The second click of the pair must not press that one, so no request may have been
  // sent yet.
  await save.dblclick()
  await byId(page, 'screenTitleSectionTitleLbl').getByText('Amenities', { exact: true }).waitFor()
  assert.equal(server.control.received('/app/listings/amenities').length, 0)

  const release = server.control.holdRequests('/app/listings/amenities')
  // The wait for the response is set up before the click. If it started after the release, the
  // response could already have passed unseen.
  const stored = page.waitForResponse(/batchAdd/)
  await save.click()
  // The host leaves while the save is still held. Only then is it released, and the amenity must
  // be stored all the same.
  await page.goBack()
  release()
  await stored
  await byId(page, 'amenitiesSectionCnt').getByRole('button').click()
  await page.getByText('Piano').waitFor()
  await page.goBack()

  const title = byId(page, 'titleSectionCnt').first().getByTestId('listingSectionValueLbl')
  // The title is read now, because after two more pages it is the proof that the host is back at
  // this listing.
  const name = (await title.textContent()) ?? ''
  await byId(page, 'threeDotsBtn').last().click()
  await page.getByText(/^Preview/).click()
  // Cards on hidden screens have the same id, so only visible ones count.
  const similar = byId(page, 'listingCardTitleLbl').and(page.locator(':visible')).last()
  await byId(page, 'listingTitleLbl').waitFor()
  // The wheel scrolls whatever is under the pointer, so the pointer must be over the page first.
  await page.mouse.move(200, 400)
  // The second function runs between the checks and scrolls further by 900 points, until a similar
  // space comes into view.
  await until(
    () => similar.isVisible(),
    () => page.mouse.wheel(0, 900),
  )
  await similar.click()
  await byId(page, 'listingTitleLbl').nth(1).waitFor()
  // Two entries are left in one step, the similar space and the preview, so the app has to close
  // both screens at once.
  await page.evaluate('history.go(-2)')
  await title.getByText(name).waitFor()
})

test('a host sets prices for groups and for weekends', async () => {
  const { openPhone } = await app
  const page = await openPhone({ user: 'host-2', link: 'mylistings' })
  await byId(page, 'spaceListingStatusLbl').first().click()
  const save = byId(page, 'saveAddBtn').last()
  await byId(page, 'calendarPricingSectionCnt').getByRole('button').click()
  // The form is filled but not saved, which leaves room to set special hours between this call and
  // the save. Each named day is a button that is switched on.
  const addRate = async (name: string, days: string[]) => {
    await byId(page, 'calendarPricingAddCalendarRateBtn').click()
    await byId(page, 'addNewRateTitleTxt').fill(name)
    await byId(page, 'addNewRateHourlyRateTxt').fill('150')
    for (const day of days) await page.getByRole('button', { name: day, exact: true }).click()
  }
  await addRate('Weekend rate', ['Sat', 'Sun'])
  await page.getByRole('radio', { name: 'Custom time' }).click()
  await byId(page, 'startCustomTimePicker').selectOption('6:00 pm')
  // The end is earlier in the day than the start, so this rate runs past midnight, for 8 hours,
  // and must be accepted and shown as one range.
  await byId(page, 'endCustomTimePicker').selectOption('2:00 am')
  await checkScreen(page)
  await save.click()
  await page.getByText('Weekend rate: $150').waitFor()
  await page.getByText('6:00 pm – 2:00 am').waitFor()
  // Sunday already belongs to the weekend rate, and this rate sets no hours of its own. Saving
  // must be refused, with the day named in the message.
  await addRate('Sunday rate', ['Sun'])
  await save.click()
  await page.getByText('This rate currently conflicts with rates on: Sun').waitFor()
  await page.getByRole('button', { name: 'OK' }).click()
  // Leaving while the dialog still closes would not work.
  await page
    .getByText('This rate currently conflicts with rates on: Sun')
    .waitFor({ state: 'detached' })
  await waitUntilStable(page)
  await page.goBack()
  // The refused rate was left without saving, so the weekend rate is the one to open and delete.
  await page.getByText('Weekend rate: $150').click()
  await byId(page, 'calendarPricingRateComponentDeleteBtn').click()
  // The dialog asks again with a button of the same name, and the last one is the dialog's.
  await page.getByRole('button', { name: 'Delete' }).last().click()
  await page.getByText('Weekend rate: $150').waitFor({ state: 'detached' })
})

test('a host charges more for large groups and answers what guests ask about events', async () => {
  const { openPhone, server } = await app
  const stored = { has_quiet_hours: true, other_event_rules: 'Shoes off' }
  // The answers are in the store before the phone opens, so the editors start from existing values
  // instead of an empty form.
  server.state.eventAnswers.set('space-10001', stored)
  const page = await openPhone({ user: 'host-1', link: 'mylistings?gate_mobile_event_faq=1' })
  await byId(page, 'spaceListingStatusLbl').nth(1).click()
  const save = byId(page, 'saveAddBtn').last()
  const openTiers = () => byId(page, 'attendeePricingSectionCnt').getByRole('button').click()
  await openTiers()
  await byId(page, 'editAttendeePricingAddPricingTierBtn').click()
  const price = byId(page, 'attendeeTiersItemPriceTxt')
  // A new tier has no price yet, and the field must be marked as invalid for screen readers from
  // the start.
  assert.equal(await price.getAttribute('aria-invalid'), 'true')
  await price.fill('25')
  await byId(page, 'editAttendeePricingEditBtn').click()
  await byId(page, 'maximumGuestsTxt').fill('12')
  // The first save closes the tier and returns to the list of tiers, and the second one, after the
  // check, saves the list.
  await save.click()
  await page.getByText('Max guests: 12').waitFor()
  await checkScreen(page)
  await save.click()
  await openTiers()
  await byId(page, 'attendeeTiersItemMaxLbl').getByText('12').waitFor()
  assert.equal(await price.inputValue(), '25')
  await page.goBack()

  // The entry is looked up at each call, because a save may put a new object in the place of the
  // old one.
  const answers = () => server.state.eventAnswers.get('space-10001')
  const openFurniture = () =>
    byId(page, 'furnitureSubsectionNavigationItem').getByRole('button').click()
  await byId(page, 'eventFaqNavigationItem').getByRole('button').click()
  await openFurniture()
  const sofas = page.getByRole('switch', { name: 'Sofas, lounge chairs, etc' })
  // The search is limited to the part about soft seating, since other kinds of furniture may have
  // a quantity field with the same id.
  const quantity = byId(byId(page, 'softSeatingCnt'), 'eventFaqSwitcherQuantityTextBox')
  await sofas.click()
  await quantity.fill('12')
  await save.click()
  // The editor closes once the save has succeeded, so its switch leaving the document is the
  // signal that the server's state can be read.
  await sofas.waitFor({ state: 'detached' })
  // The quantity was typed as text but must be stored as a number, and a description that was
  // never filled in as an empty string.
  assert.deepEqual(answers()?.soft_seating, { description: '', quantity: 12 })
  // After a failed save the editor stays open, and can save again.
  await openFurniture()
  // The method is part of the pattern, so a request that only reads the answers does not use up
  // the failure.
  server.control.failNext('PUT /app/spaces/space-10001/faqs/event')
  await quantity.fill('14')
  await save.click()
  await page.getByText('Something went wrong').waitFor()
  await save.click()
  await sofas.waitFor({ state: 'detached' })
  assert.deepEqual(answers()?.soft_seating, { description: '', quantity: 14 })
  // Text that is still in the field when the host goes back is kept, too.
  await openFurniture()
  await page.getByRole('textbox').last().fill('Two sofas')
  await page.goBack()
  await sofas.waitFor({ state: 'detached' })
  await openFurniture()
  await page.getByText('Two sofas').waitFor()
  // Switched off by mistake, and on again.
  await sofas.click()
  // Switching off must not discard what was entered: the description and the quantity 14 are
  // expected back after the second click.
  await sofas.click()
  await save.click()
  await sofas.waitFor({ state: 'detached' })
  assert.deepEqual(answers()?.soft_seating, { description: 'Two sofas', quantity: 14 })

  await byId(page, 'rulesSubsectionNavigationItem').getByRole('button').click()
  // The field does not disappear while it is empty.
  const ownRules = page.getByRole('textbox', { name: 'Other event rules' })
  // Emptying and refilling are separate steps, because the field has to survive the moment in
  // between for the second one to find it.
  await ownRules.fill('')
  await ownRules.fill('No candles')
  // The first Escape closes the browser's own dropdown, the second one the screen.
  const times = page.getByRole('combobox')
  await times.click()
  await page.keyboard.press('Escape')
  // A screen that closes would take a moment to do so. Waiting until nothing moves makes the check
  // that follows meaningful.
  await waitUntilStable(page)
  assert.equal(await times.isVisible(), true)
  await page.keyboard.press('Escape')
  await times.waitFor({ state: 'detached' })
})
