/*
 * Guest journeys in German, French and Spanish, each in a browser page against an app started for
 * that test. The German one goes from the home screen to a space and back, and waits for
 * particular translated texts on the way. The French and Spanish ones share a single body, which a
 * loop registers once per locale: it walks through a booking, then opens other screens by link. At
 * each stop it first waits for an element of the screen, then compares the visible texts and the
 * labels with the English ones, since reading earlier could miss what is not rendered yet.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addDays, format, nextThursday } from 'date-fns'
import type { Page } from 'playwright-core'
import type { TextGroups } from 'app/i18n/textGroups'
import { texts as english } from 'app/i18n/texts/en-US'
import { texts as spanish } from 'app/i18n/texts/es-ES'
import { texts as french } from 'app/i18n/texts/fr-FR'
import { byId, checkScreen, followLink, startApp } from './app'
import { pressNext, startBooking } from './goToCheckout'

/**
 * The default of an empty object lets a group that is undefined count as one without texts. The
 * result is a flat set, so a text that occurs in several groups is held once and the name of its
 * group is lost.
 */
const listTexts = (groups: TextGroups) =>
  new Set(Object.values(groups).flatMap((group = {}) => Object.values(group)))
const englishTexts = listTexts(english)

/** English texts on the screen, or in its labels for screen readers, that have a translation. */
async function findEnglish(page: Page, own: Set<string | undefined>) {
  // The rendered text is read here, so hidden elements with display: none contribute nothing.
  // Labels never appear in it, which is why they are collected separately below.
  const shown = await page.locator('body').innerText()
  const labels = await page
    .locator('[aria-label]')
    .evaluateAll((all) => all.map((element) => element.getAttribute('aria-label') ?? ''))
  // Only a whole line or a whole label is compared. Texts without three lowercase letters in a
  // row, such as "OK", are skipped, and so is a text that the other language spells the same way,
  // because it is in that language's own set.
  return [...shown.split('\n'), ...labels]
    .map((text) => text.trim())
    .filter((text) => /[a-z]{3}/.test(text) && englishTexts.has(text) && !own.has(text))
}

test('a guest who speaks German searches, filters, opens a space and finds the way back', async () => {
  const { openPhone } = await startApp()
  // Many browsers send a language without a country.
  const page = await openPhone({ locale: 'de' })
  await byId(page, 'continueAsGuestBtn').click()
  await page.getByText('Räume in deiner Nähe').waitFor()
  // Screen readers choose their voice by this attribute.
  assert.equal(await page.locator('html').getAttribute('lang'), 'de-DE')
  await checkScreen(page)

  await byId(page, 'photoShootBtn').click()
  const count = byId(page, 'numberOfSpacesLbl')
  await byId(page, 'listingLowTouchZone').first().waitFor()
  await count.getByText(/^Fotoshooting: \d+ Räume$/).waitFor()

  await byId(page, 'filtersBtn').first().click()
  await page.getByRole('switch').first().click()
  const show = byId(page, 'viewSpacesBtn')
  // The switch has just changed the filters, so the button is awaited until it has a digit, and
  // only then is the screen checked and left.
  await show.getByText(/\d/).waitFor()
  await checkScreen(page)
  await show.click()

  // The previous results stay until the new ones are rendered.
  await byId(page, 'listingCardTitleLbl')
    .getByText('Raw Warehouse with Drive-In Access')
    .first()
    .click()
  await byId(page, 'listingTitleLbl').waitFor()
  // The host's own text is translated, too.
  await page.getByText(/^Eine rohe Industriehalle/).waitFor()
  await checkScreen(page)

  await page.goBack()
  // Waiting until the title has left the document makes sure that the space is closed before the
  // second step back.
  await byId(page, 'listingTitleLbl').waitFor({ state: 'detached' })
  await count.waitFor()
  await page.goBack()
  // The home screen has pre-rendered the next results, which are hidden.
  await count.filter({ visible: true }).waitFor({ state: 'detached' })
  await page.getByText('Bestbewertete Räume').waitFor()
})

for (const [locale, texts, activity, save] of [
  ['fr-FR', french, 'Anniversaire de mariage', 'Enregistrer'],
  ['es-ES', spanish, 'Aniversario', 'Guardar'],
] as const) {
  test(`a guest books, reads and looks around without a word of English: ${locale}`, async () => {
    const { openPhone, server } = await startApp()
    // The stored profile has to agree with the browser's locale before the page opens, because the
    // app starts with this guest signed in.
    server.state.profiles.get('guest-1')!.preferred_locale = locale
    const page = await openPhone({ user: 'guest-1', locale, link: 'pages/listings/10062' })
    const own = listTexts(texts)
    // Comparing with an empty list, instead of testing its length, makes a failure print the
    // English texts that were found, and the id tells on which screen.
    const check = async (id: string) => {
      await byId(page, id).filter({ visible: true }).first().waitFor()
      assert.deepEqual(await findEnglish(page, own), [], id)
    }

    await check('startBookingBtn')
    await startBooking(page)
    // This rooftop is closed on Wednesdays.
    const day = nextThursday(addDays(new Date(), 7))
    // Adding seven days first puts this Thursday 8 to 14 days ahead: from a Wednesday it is 8
    // days, from a Thursday 14. The calendar's days have their ISO date as test id, in any
    // language.
    await byId(page, format(day, 'yyyy-MM-dd')).click()
    await check('submitDateTimeBtn')
    await byId(page, 'submitDateTimeBtn').click()
    await check('nextBtn')
    await byId(page, 'nextBtn').click()
    await byId(page, 'whatAreYouPlanningBtn').click()
    await page.getByText(activity, { exact: true }).click()
    await page.getByText(save, { exact: true }).click()
    await byId(page, 'numberOfPeopleTxt').fill('5')
    // The long date is formatted by the platform in the guest's language, so the details must show
    // the chosen day with a translated month name.
    const date = new Intl.DateTimeFormat(locale, { dateStyle: 'long' }).format(day)
    await page.getByText(date).filter({ visible: true }).first().waitFor()
    await check('bookingDetailsNextBtn')
    await pressNext(page)
    await byId(page, 'hostRulesAcceptanceCheckbox').click()
    await page.getByRole('textbox').filter({ visible: true }).last().fill('Bonjour, buenos días.')
    await byId(page, 'acceptAndContinueBtn').click()
    await check('paymentTlt')

    for (const [link, id] of [
      ['manage_booking/booking-1', 'addToCalendarBtn'],
      ['inbox/booking-1', 'autoCompleteTxt'],
      ['boards/board-1-shared', 'findMoreSpacesBtn'],
      ['settings', 'accountActivityBlckr'],
      ['ideas/activity', 'categoryCard'],
    ]) {
      // Each link is followed in the same page, and its id belongs to something the target screen
      // shows, which tells the check when to read.
      await followLink(page, link)
      await check(id)
    }
  })
}
