/*
 * Takes a new account through the sign-up screens in their fixed order, from e-mail to photo, and
 * then compares what was typed with the profile that the server has stored.
 */
import assert from 'node:assert/strict'
import path from 'node:path'
import { test } from 'node:test'
import { byId, checkScreen, startApp } from './app'

test('a new user signs up and gives name, profession, phone and photo', async () => {
  const { openPhone, server } = await startApp()
  const page = await openPhone()
  // The code field and the continue button recur on several screens. Waiting for the exact title
  // first keeps the next input from landing on the screen that is just leaving.
  async function step(title: string) {
    await page.getByText(title, { exact: true }).waitFor()
    await checkScreen(page)
  }
  const goOn = () => byId(page, 'continueBtn').click()

  await byId(page, 'signUpBtn').click()
  await checkScreen(page)
  await byId(page, 'signUpEmailAddressTxt').fill('nina@example.com')
  await byId(page, 'signUpPasswordTxt').fill('passw0rd')
  await byId(page, 'signUpPasswordTxt').press('Enter')
  await step('Verify your email')
  await byId(page, 'codeTxt').fill('1234')
  await goOn()
  await step('What’s your name?')
  await byId(page, 'firstNameTxt').fill('Nina')
  await byId(page, 'lastNameTxt').fill('Berg')
  await goOn()
  await step('What do you do?')
  await byId(page, 'professionTxt').fill('Stylist')
  await byId(page, 'organizationTxt').fill('Berg Studio')
  await goOn()

  await step('Add your phone number')
  await byId(page, 'countyPhoneCodeLbl').click()
  await page.getByPlaceholder('Search').fill('+33')
  await page.getByText('France', { exact: true }).click()
  await byId(page, 'phoneNumberTxt').fill('0612345678')
  await goOn()
  await step('Verify your phone number')
  await byId(page, 'codeTxt').fill('1234')
  await goOn()

  await step('Add a profile photo')
  // The wait begins before the press, because the event fires during it and would otherwise be
  // lost.
  const chooser = page.waitForEvent('filechooser')
  await byId(page, 'plusSignBtn').click()
  const photo = path.join(__dirname, '..', 'server', 'pictures', 'event-1.jpg')
  await (await chooser).setFiles(photo)
  await byId(page, 'finishBtn').click()
  await page.getByText('Add a profile photo').waitFor({ state: 'detached' })

  // A Map keeps the order of insertion, so the last value is the profile that was added most
  // recently, by this sign-up.
  const profile = [...server.state.profiles.values()].at(-1)!
  // The address must contain the crop, not just the uploaded picture. The phone number below was
  // typed as 0612345678 and is expected in its French grouping.
  assert.match(profile.avatar_url, /c_crop,g_custom/)
  assert.deepEqual(
    [profile.first_name, profile.profession, profile.phone_formatted, profile.phone_verified],
    ['Nina', 'Stylist', '06 12 34 56 78', true],
  )
})
