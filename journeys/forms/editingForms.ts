/*
 * Describes the editors of a listing as data and page steps. Most are reached through rows that
 * each open the next level, and `follow` starts from the deepest level already open, so the same
 * `open` works from the list and after an editor has closed. The shared `save` first closes an
 * error dialog, if there is one.
 */
import type { Locator, Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

/** Clicks the rows that lead to an editor, starting with the last one that is visible. */
async function follow(page: Page, rows: Locator[]) {
  // Combines the rows into one locator that matches any of them. Waiting for it guarantees at
  // least one visible row, without which `lastIndexOf` would give -1 and the slice would hold just
  // the last row.
  const any = rows.reduce((some, row) => some.or(row))
  await any.filter({ visible: true }).first().waitFor()
  const areShown = await Promise.all(rows.map((row) => row.isVisible()))
  // With three rows and visibility false, true, false, the last visible index is 1, so the second
  // and third rows are clicked in turn.
  for (const row of rows.slice(areShown.lastIndexOf(true))) await row.click()
}

const row = (page: Page, id: string) => byId(page, id).first().getByRole('button')

async function save(page: Page) {
  const ok = page.getByRole('button', { name: 'OK' })
  if (await ok.isVisible()) await ok.click()
  await byId(page, 'saveAddBtn').last().click()
}

/** An editor of the first listing, opened by its row. */
const editor = (
  part: string,
  id: string,
  form: Omit<FormCase, 'user' | 'link' | 'open' | 'save'>,
) => ({
  part,
  user: 'host-2',
  link: 'mylistings',
  open: (page: Page) => follow(page, [byId(page, 'spaceListingStatusLbl').first(), row(page, id)]),
  save,
  ...form,
})

/** The checkbox of an amenity that the listing doesn't have. */
const amenity = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

export const editingForms = {
  editor: [
    editor('about.title', 'titleSectionCnt', {
      field: (page) => byId(page, 'editTitleModalTxt'),
      inputs: ['Sunny loft', 'Sunny attic'],
      path: '/app/listings/',
    }),
    editor('pricing.hourly_rate', 'hourlyRateSectionCnt', {
      field: (page) => byId(page, 'editHourlyRateModalTxt'),
      inputs: ['120', '135.50'],
      path: '/v1/listings/prices/',
    }),
    editor('about.amenities', 'amenitiesSectionCnt', {
      field: (page) => amenity(page, 'Bar'),
      inputs: ['Bar', 'Coffee'],
      // Sets both boxes, so exactly one of the two is ticked, whatever was ticked before.
      async enter(page, value) {
        await amenity(page, 'Bar').setChecked(value === 'Bar')
        await amenity(page, 'Coffee').setChecked(value === 'Coffee')
      },
      async read(page) {
        const ticked = page.getByRole('checkbox', { name: /^(Bar|Coffee)$/, checked: true })
        // Gives "Bar" or "Coffee", equal to the input. Two ticks would give "Bar,Coffee" and none
        // an empty text, and neither equals an input.
        return (await ticked.allInnerTexts()).join()
      },
      path: '/app/listings/amenities/',
    }),
  ],
  eventAnswers: {
    part: 'event_rules',
    user: 'host-1',
    link: 'mylistings?gate_mobile_event_faq=1',
    open: (page) =>
      follow(page, [
        byId(page, 'spaceListingStatusLbl').nth(1),
        row(page, 'eventFaqNavigationItem'),
        row(page, 'rulesSubsectionNavigationItem'),
      ]),
    field: (page) => page.getByRole('switch', { name: 'Other event rules' }),
    inputs: ['No confetti', 'No drones'],
    // The switch is turned on first, and `setChecked` leaves it alone if it already is, so a
    // second entry doesn't turn it off.
    async enter(page, value) {
      await page.getByRole('switch', { name: 'Other event rules' }).setChecked(true)
      await page.getByRole('textbox').last().fill(value)
    },
    // `field` is the switch here, so the value has to be read from the textbox instead.
    read: (page) => page.getByRole('textbox').last().inputValue(),
    save,
    path: 'PUT /app/spaces/space-10001/faqs/event',
  },
  nickname: {
    user: 'host-1',
    link: 'mylistings',
    async open(page) {
      await byId(page, 'threeDotsBtn').first().click()
      await page.getByText('Edit space nickname').click()
    },
    field: (page) => byId(page, 'editSpaceModalEditSpaceNicknameTxt'),
    inputs: ['Attic', 'Cellar'],
    save: (page) => page.getByRole('button', { name: 'Save' }).click(),
    path: '/app/spaces/',
    whileSaving: 'gone',
  },
} satisfies Record<string, FormCase | FormCase[]>
