import type { Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

/** An editor of the first listing, opened by its row. */
const editor = (
  part: string,
  row: string,
  form: Omit<FormCase, 'user' | 'link' | 'open' | 'save'>,
) => ({
  part,
  user: 'host-2',
  link: 'mylistings',
  async open(page: Page) {
    const listing = byId(page, 'spaceListingStatusLbl').first()
    const button = byId(page, row).first().getByRole('button')
    await listing.or(button).filter({ visible: true }).first().waitFor()
    if (!(await button.isVisible())) await listing.click()
    await button.click()
  },
  async save(page: Page) {
    const ok = page.getByRole('button', { name: 'OK' })
    if (await ok.isVisible()) await ok.click()
    await byId(page, 'saveAddBtn').last().click()
  },
  ...form,
})

/** The box of an amenity, which the listing lacks. */
const amenity = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

export const editingForms = {
  editor: [
    editor('about.title', 'titleSectionCnt', {
      field: (page) => byId(page, 'editTitleModalTxt'),
      words: ['Sunny loft', 'Sunny attic'],
      path: '/app/listings/',
    }),
    editor('pricing.hourly_rate', 'hourlyRateSectionCnt', {
      field: (page) => byId(page, 'editHourlyRateModalTxt'),
      words: ['120', '135.50'],
      path: '/v1/listings/prices/',
    }),
    editor('about.amenities', 'amenitiesSectionCnt', {
      field: (page) => amenity(page, 'Bar'),
      words: ['Bar', 'Coffee'],
      async type(page, words) {
        await amenity(page, 'Bar').setChecked(words === 'Bar')
        await amenity(page, 'Coffee').setChecked(words === 'Coffee')
      },
      async read(page) {
        const ticked = page.getByRole('checkbox', { name: /^(Bar|Coffee)$/, checked: true })
        return (await ticked.allInnerTexts()).join()
      },
      path: '/app/listings/amenities/',
    }),
  ],
  nickname: {
    user: 'host-1',
    link: 'mylistings',
    async open(page) {
      await byId(page, 'threeDotsBtn').first().click()
      await page.getByText('Edit space nickname').click()
    },
    field: (page) => byId(page, 'editSpaceModalEditSpaceNicknameTxt'),
    words: ['Attic', 'Cellar'],
    save: (page) => page.getByRole('button', { name: 'Save' }).click(),
    path: '/app/spaces/',
    whileSaving: 'gone',
  },
} satisfies Record<string, FormCase | FormCase[]>
