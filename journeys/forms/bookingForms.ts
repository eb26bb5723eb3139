import type { Locator, Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

const textbox = (page: Page) => page.getByRole('textbox')

/** Presses a button, once the dialog with the last refusal is read. */
async function press(page: Page, button: Locator) {
  const read = page.getByRole('button', { name: 'OK', exact: true })
  if (await read.isVisible()) await read.click()
  await button.click()
}

export const bookingForms = {
  guestCancellation: {
    user: 'guest-4',
    link: 'manage_booking/booking-14',
    open: (page) => byId(page, 'cancelBookingBtn').click(),
    field: textbox,
    words: ['We are so sorry', 'It will rain'],
    save: (page) => press(page, page.getByRole('button', { name: 'Cancel booking' })),
    path: '/v1/contracts/booking-14/guest/cancel',
    whileSaving: 'covered',
    isOnce: true,
  },
  hostCancellation: {
    user: 'host-2',
    link: 'manage_booking/booking-15',
    open: (page) => byId(page, 'cancelBookingBtn').click(),
    field: textbox,
    words: ['The roof leaks', 'We have to move'],
    async save(page) {
      await page.getByRole('button', { name: 'Cancel booking' }).click()
      const sheet = page.locator('[data-sheet]')
      await sheet.getByRole('button', { name: 'Cancel booking' }).click()
    },
    path: '/v1/contracts/booking-15/host/cancel',
    whileSaving: 'gone',
    isOnce: true,
  },
} satisfies Record<string, FormCase>
