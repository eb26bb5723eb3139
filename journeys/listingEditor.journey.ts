import assert from 'node:assert/strict'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

const app = startApp()

test('a host changes what guests read of a space', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'mylistings' })
  await byId(page, 'mySpacesTitle').waitFor()
  await checkScreen(page)
  await byId(page, 'spaceListingStatusLbl').first().click()
  await byId(page, 'titleSectionCnt').first().getByRole('button').click()
  await checkScreen(page)
  const save = byId(page, 'saveAddBtn').last()
  const title = byId(page, 'editTitleModalTxt')
  await title.fill('')
  await page.getByText('Your listing title must have at least 1 character.').waitFor()
  await title.fill('Sunny loft')
  await save.click()
  await byId(page, 'listingSectionValueLbl').getByText('Sunny loft').waitFor()
  await checkScreen(page)

  await byId(page, 'parkingSectionCnt').getByRole('button').click()
  const parking = page.getByRole('textbox')
  await parking.fill('Too short')
  await save.click()
  await page.getByText('Parking description must be at least 35 characters').waitFor()
  await page.getByRole('button', { name: 'OK' }).click()
  await page.getByRole('checkbox', { name: 'Valet' }).click()
  await parking.fill('Two cars fit in front of the door, and the garage is next door.')
  await save.click()
  await byId(page, 'parkingSectionCnt').getByRole('button').click()
  await page.getByRole('checkbox', { name: 'Valet', checked: true }).waitFor()
  await checkScreen(page)
  assert.equal(server.state.spaceChanges.size, 1)
})

test('a host renames a space, and leaves an editor that is still being saved', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'mylistings' })
  await byId(page, 'threeDotsBtn').last().click()
  await page.getByText('Edit space nickname').click()
  const nickname = byId(page, 'editSpaceModalEditSpaceNicknameTxt')
  await nickname.fill('Attic')
  await page.getByRole('button', { name: 'Save' }).dblclick()
  await byId(page, 'spaceTitleLbl').getByText('Attic').waitFor()

  await byId(page, 'spaceListingStatusLbl').last().click()
  await byId(page, 'amenitiesSectionCnt').getByRole('button').click()
  await page.getByText('Add custom amenity').click()
  await page.getByRole('textbox').fill('Piano')
  const save = byId(page, 'saveAddBtn').last()
  await save.dblclick()
  await byId(page, 'screenTitleSectionTitleLbl').getByText('Amenities', { exact: true }).waitFor()
  assert.equal(server.control.received('/app/listings/amenities').length, 0)

  server.control.delay('/app/listings/amenities', 1000)
  await save.click()
  await page.goBack()
  await page.waitForResponse((answer) => answer.url().includes('batchAdd'))
  await byId(page, 'amenitiesSectionCnt').getByRole('button').click()
  await page.getByText('Piano').waitFor()
  await page.goBack()

  const title = byId(page, 'titleSectionCnt').first().getByTestId('listingSectionValueLbl')
  const name = (await title.textContent()) ?? ''
  await byId(page, 'threeDotsBtn').last().click()
  await page.getByText(/^Preview/).click()
  const similar = byId(page, 'listingCardTitleLbl').and(page.locator(':visible')).last()
  await byId(page, 'listingTitleLbl').waitFor()
  await page.mouse.move(200, 400)
  while (!(await similar.isVisible())) await page.mouse.wheel(0, 900)
  await similar.click()
  await byId(page, 'listingTitleLbl').last().waitFor()
  await page.evaluate('history.go(-2)')
  await title.getByText(name).waitFor()
})

test('a host sets prices for groups and for weekends', async () => {
  const { openPhone } = await app
  const page = await openPhone({ user: 'host-2', link: 'mylistings' })
  await byId(page, 'spaceListingStatusLbl').first().click()
  const save = byId(page, 'saveAddBtn').last()
  await byId(page, 'calendarPricingSectionCnt').getByRole('button').click()
  const addRate = async (name: string, days: string[]) => {
    await byId(page, 'calendarPricingAddCalendarRateBtn').click()
    await byId(page, 'addNewRateTitleTxt').fill(name)
    await byId(page, 'addNewRateHourlyRateTxt').fill('150')
    for (const day of days) await page.getByRole('button', { name: day, exact: true }).click()
  }
  await addRate('Weekend rate', ['Sat', 'Sun'])
  await page.getByRole('radio', { name: 'Custom time' }).click()
  await byId(page, 'startCustomTimePicker').selectOption('6:00 pm')
  await byId(page, 'endCustomTimePicker').selectOption('2:00 am')
  await checkScreen(page)
  await save.click()
  await page.getByText('Weekend rate: $150').waitFor()
  await page.getByText('6:00 pm – 2:00 am').waitFor()
  await addRate('Sunday rate', ['Sun'])
  await save.click()
  await page.getByText('This rate currently conflicts with rates on: Sun').waitFor()
  await page.getByRole('button', { name: 'OK' }).click()
  await page.goBack()
  await page.getByText('Weekend rate: $150').click()
  await byId(page, 'calendarPricingRateComponentDeleteBtn').click()
  await page.getByRole('button', { name: 'Delete' }).last().click()
  await page.getByText('Weekend rate: $150').waitFor({ state: 'detached' })
})

test('a host charges more for large groups and answers what guests ask about events', async () => {
  const { openPhone, server } = await app
  const page = await openPhone({ user: 'host-1', link: 'mylistings?gate_mobile_event_faq=1' })
  await byId(page, 'spaceListingStatusLbl').nth(1).click()
  const save = byId(page, 'saveAddBtn').last()
  const openTiers = () => byId(page, 'attendeePricingSectionCnt').getByRole('button').click()
  await openTiers()
  await byId(page, 'editAttendeePricingAddPricingTierBtn').click()
  const price = byId(page, 'attendeeTiersItemPriceTxt')
  await price.click()
  // The field selects what it holds a moment later.
  await page.waitForTimeout(300)
  await page.keyboard.type('25')
  await byId(page, 'editAttendeePricingEditBtn').click()
  await byId(page, 'maximumGuestsTxt').fill('12')
  await save.click()
  await page.getByText('Max guests: 12').waitFor()
  await checkScreen(page)
  await save.click()
  await openTiers()
  await byId(page, 'attendeeTiersItemMaxLbl').getByText('12').waitFor()
  assert.equal(await price.inputValue(), '25')
  await page.goBack()

  const answers = () => server.state.eventAnswers.get('space-10001')
  const openFurniture = () =>
    byId(page, 'furnitureSubsectionNavigationItem').getByRole('button').click()
  await byId(page, 'eventFaqNavigationItem').getByRole('button').click()
  await openFurniture()
  const sofas = page.getByRole('switch', { name: 'Sofas, lounge chairs, etc' })
  await sofas.click()
  const quantity = byId(page, 'eventFaqSwitcherQuantityTextBox').last()
  await quantity.fill('12')
  await page.waitForTimeout(500)
  await save.click()
  await sofas.waitFor({ state: 'detached' })
  // The answers go out one after another, and the screen closes after the first.
  const untilStored = async (text: string) => {
    for (let tries = 0; tries < 100 && !JSON.stringify(answers()).includes(text); tries++) {
      await page.waitForTimeout(50)
    }
  }
  await untilStored('"quantity":12')
  assert.deepEqual(answers()?.soft_seating, { description: '', quantity: 12 })
  // What is still being typed is kept by whoever goes back, too.
  await openFurniture()
  await page.getByRole('textbox').last().fill('Two sofas')
  await page.goBack()
  await sofas.waitFor({ state: 'detached' })
  await openFurniture()
  await page.getByText('Two sofas').waitFor()
  await untilStored('Two sofas')
  assert.deepEqual(answers()?.soft_seating, { description: 'Two sofas', quantity: 12 })
})
