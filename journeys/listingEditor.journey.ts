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
