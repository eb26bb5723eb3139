import type { Locator, Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

const shown = (page: Page, id: string) => byId(page, id).filter({ visible: true })
const textbox = (page: Page) => page.getByRole('textbox')

const chooseOther = (page: Page) => page.getByRole('radio', { name: 'Other', exact: true }).click()

/** Presses a button, once the dialog with the last refusal is read. */
async function press(page: Page, button: Locator) {
  const read = page.getByRole('button', { name: 'OK', exact: true })
  if (await read.isVisible()) await read.click()
  await button.click()
}

/** The steps of a change ask for its price, which is a request like the last one. */
async function typeAttendees(page: Page, count: string) {
  const priced = page.waitForResponse((response) => {
    const body = response.request().postData() ?? ''
    return response.url().includes('/quote') && body.includes(`"number_of_guests":${count}`)
  })
  await shown(page, 'numberOfAttendeesTxt').fill(count)
  await priced
}

export const bookingForms = {
  bookingChange: {
    user: 'guest-4',
    link: 'manage_booking/booking-14',
    open: (page) => byId(page, 'updateBookingBtn').click(),
    field: (page) => byId(page, 'numberOfAttendeesTxt'),
    words: ['14', '9'],
    type: typeAttendees,
    async save(page) {
      const next = shown(page, 'continueUpdateBookingBtn')
      if (await next.isVisible()) await next.click()
      await press(page, byId(page, 'requestToUpdateBtn'))
    },
    path: 'POST /v1/contracts/booking-14/update/guest',
    async leave(page) {
      await page.goBack()
      await byId(page, 'requestToUpdateBtn').waitFor({ state: 'detached' })
      await page.goBack()
    },
    reason: /^Told to fail/,
    isOnce: true,
  },
  decline: {
    user: 'host-1',
    link: 'manage_booking/booking-38',
    async open(page) {
      await byId(page, 'receiptBtn').click()
      await byId(page, 'declineBookingBtn').click()
    },
    field: textbox,
    words: ['We are full', 'We are on holiday'],
    async type(page, words) {
      await chooseOther(page)
      await textbox(page).fill(words)
    },
    save: (page) => press(page, byId(page, 'declineBookingBtn').last()),
    path: '/v1/contracts/booking-38/request/guest/decline',
    async leave(page) {
      await page.goBack()
      await byId(page, 'receiptTotalCnt').waitFor()
      await page.goBack()
    },
    isOnce: true,
  },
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
  offerWithdrawal: {
    user: 'host-1',
    link: 'manage_booking/booking-41',
    async open(page) {
      await byId(page, 'withdrawBookingBtn').click()
      await chooseOther(page)
    },
    field: textbox,
    words: ['The roof leaks', 'We have to move'],
    save: (page) => press(page, byId(page, 'withdrawBookingBtn').last()),
    path: '/v1/contracts/booking-41/offer/withdraw',
    reason: /^Failed to withdraw/,
    isOnce: true,
  },
  withdrawal: {
    user: 'guest-4',
    link: 'manage_booking/booking-13',
    async open(page) {
      await byId(page, 'withdrawBookingBtn').click()
      await chooseOther(page)
    },
    field: textbox,
    words: ['It will rain', 'We are fewer'],
    save: (page) => press(page, byId(page, 'withdrawBookingBtn').last()),
    path: '/v1/contracts/booking-13/request/guest/withdraw',
    reason: /^Failed to withdraw/,
    isOnce: true,
  },
} satisfies Record<string, FormCase>
