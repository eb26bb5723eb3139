/*
 * Describes the forms around a booking as data and page steps: the user and link to start from,
 * how to open, fill, save and leave, and the request that a save sends. The helpers absorb what
 * differs between a first attempt and a retry, such as an error dialog that is still open or a
 * step already reached. Steps that read visibility at once first wait for the page where it could
 * still be changing.
 */
import { addDays, format, nextThursday } from 'date-fns'
import type { Locator, Page } from 'playwright-core'
import { byId, followLink, goBackUntil } from '../app'
import { describeEvent, goToHostRules } from '../goToCheckout'
import type { FormCase } from './formCase'

/**
 * The same id can occur more than once in the page, so hidden copies are left out.
 */
const shown = (page: Page, id: string) => byId(page, id).filter({ visible: true })
const textbox = (page: Page) => page.getByRole('textbox')

const chooseOther = (page: Page) => page.getByRole('radio', { name: 'Other', exact: true }).click()

/** Clicks a button, after closing the dialog with the last error. */
async function press(page: Page, button: Locator) {
  const ok = page.getByRole('button', { name: 'OK', exact: true })
  // `isVisible` answers at once, so a first attempt, which has no dialog, loses no time here. An
  // open dialog would keep the click from reaching the button.
  if (await ok.isVisible()) await ok.click()
  await button.click()
}

/** Waits for the price of the new value: its request looks like the one that sends a change. */
async function typeNumber(page: Page, id: string, value: string) {
  // For the value 14 the request must contain ":14,", so a price for 140 or for an earlier number
  // doesn't count. The value has to be sent as a number with another property after it. The wait
  // starts before the field is filled, or a quick response could be missed.
  const priced = page.waitForResponse(
    (response) =>
      response.url().includes('/quote') && !!response.request().postData()?.includes(`:${value},`),
  )
  await shown(page, id).fill(value)
  await priced
}

/** Goes back one step for each button, until that button is gone. */
async function goBack(page: Page, ...lastButtons: string[]) {
  // The ids run from the newest step to the oldest. Each must be gone before the next Back, which
  // could otherwise act on a step that is still closing.
  for (const id of lastButtons) {
    await page.goBack()
    await byId(page, id).waitFor({ state: 'detached' })
  }
}

const space = 'pages/listings/10062'

/** The field for this message is in its own step and at the checkout. */
const messageToHost = (page: Page) =>
  page.getByPlaceholder(/Introduce yourself/).filter({ visible: true })

/** Opens the space, unless it is open already. */
async function openSpace(page: Page) {
  const start = shown(page, 'startBookingBtn')
  if (!(await start.isVisible())) {
    // Until this response the button does nothing.
    const mayBook = page.waitForResponse(/status\/transact/)
    await followLink(page, space)
    await mayBook
  }
  await start.waitFor()
}

/** Leaves the space, which resets the choices made there. */
const leaveSpace = (page: Page) =>
  goBackUntil(page, async () => (await byId(page, 'startBookingBtn').count()) === 0)

/** The forms that withdraw a request, a change or an offer. */
const withdrawalForm = {
  // Three entries below spread this object and add their own user, link and path.
  async open(page) {
    await byId(page, 'withdrawBookingBtn').click()
    await chooseOther(page)
  },
  field: textbox,
  inputs: ['It will rain', 'We are fewer'],
  // The button that opened the form and the one that sends it share an id, and the last one is in
  // the form.
  save: (page) => press(page, byId(page, 'withdrawBookingBtn').last()),
  reason: /^Failed to withdraw/,
  isOneShot: true,
} satisfies Partial<FormCase>

export const bookingForms = {
  addOn: {
    user: 'host-1',
    link: 'manage_booking/booking-38',
    async open(page) {
      // After the item form was left, the step with this button can still be open, and the two
      // clicks that lead to it are skipped.
      const create = byId(page, 'createBtn')
      if (!(await create.isVisible())) {
        await byId(page, 'customOfferBtn').click()
        await byId(page, 'continueUpdateBookingBtn').click()
      }
      await create.click()
    },
    field: (page) => byId(page, 'itemNameTxt'),
    inputs: ['Grand piano', 'Upright piano'],
    // The form needs more than the field under test, so the other fields get fixed values and only
    // the name varies.
    async enter(page, value) {
      await byId(page, 'itemNameTxt').fill(value)
      await byId(page, 'descriptionTxtArea').getByRole('textbox').fill('It was tuned in spring.')
      await byId(page, 'priceTxt').fill('80')
      await byId(page, 'maxQuantityTxt').fill('1')
    },
    save: (page) => press(page, byId(page, 'saveItemBtn')),
    path: 'POST /v1/inventory/item',
    whileSaving: 'covered',
  },
  bookingChange: [
    {
      user: 'guest-4',
      link: 'manage_booking/booking-14',
      open: (page) => byId(page, 'updateBookingBtn').click(),
      field: (page) => byId(page, 'numberOfAttendeesTxt'),
      inputs: ['14', '9'],
      enter: (page, value) => typeNumber(page, 'numberOfAttendeesTxt', value),
      async save(page) {
        const next = shown(page, 'continueUpdateBookingBtn')
        const send = byId(page, 'requestToUpdateBtn')
        // A retry can start at the last step, where the button to continue is no longer shown.
        // Waiting for either button settles which step is open before `isVisible` reads it.
        await next.or(send).first().waitFor()
        if (await next.isVisible()) await next.click()
        await press(page, send)
      },
      path: 'POST /v1/contracts/booking-14/update/guest$',
      // The order is that of going back: first out of the step that sends, then out of the one
      // with the number.
      leave: (page) => goBack(page, 'requestToUpdateBtn', 'continueUpdateBookingBtn'),
      reason: /^Told to fail/,
      whileSaving: 'covered',
      isOneShot: true,
    },
    {
      user: 'host-2',
      link: 'manage_booking/booking-15',
      open: (page) => byId(page, 'customOfferBtn').click(),
      field: (page) => byId(page, 'spaceRentalSubtotalTxt'),
      inputs: ['120', '130'],
      enter: (page, value) => typeNumber(page, 'spaceRentalSubtotalTxt', value),
      async save(page) {
        const next = shown(page, 'continueUpdateBookingBtn')
        const send = byId(page, 'submitCustomOfferBtn')
        await next.or(send).first().waitFor()
        // The message is filled in only on the way through the steps. On a retry from the last
        // step it is left as it is.
        if (await next.isVisible()) {
          await next.click()
          await byId(page, 'continueBtn').click()
          await page.getByRole('textbox', { name: 'Message to your guest' }).fill('With music!')
        }
        await press(page, send)
      },
      path: 'POST /v1/contracts/booking-15/update/host$',
      leave: (page) =>
        goBack(page, 'submitCustomOfferBtn', 'continueBtn', 'continueUpdateBookingBtn'),
      reason: /^Told to fail/,
      isOneShot: true,
    },
  ],
  decline: {
    user: 'host-1',
    link: 'manage_booking/booking-38',
    async open(page) {
      await byId(page, 'receiptBtn').click()
      await byId(page, 'declineBookingBtn').click()
    },
    field: textbox,
    inputs: ['We are full', 'We are on holiday'],
    // The choice of Other comes before the text on each entry, so a retry doesn't depend on an
    // earlier choice.
    async enter(page, value) {
      await chooseOther(page)
      await textbox(page).fill(value)
    },
    // The receipt has a button with this id too, which `open` has clicked. The last one sends the
    // form.
    save: (page) => press(page, byId(page, 'declineBookingBtn').last()),
    path: '/v1/contracts/booking-38/request/guest/decline',
    // The form lies two steps deep. The total of the receipt shows that the first Back has
    // finished, so the second one leaves the receipt.
    async leave(page) {
      await page.goBack()
      await byId(page, 'receiptTotalCnt').waitFor()
      await page.goBack()
    },
    isOneShot: true,
  },
  guestCancellation: {
    user: 'guest-4',
    link: 'manage_booking/booking-14',
    open: (page) => byId(page, 'cancelBookingBtn').click(),
    field: textbox,
    inputs: ['We are so sorry', 'It will rain'],
    save: (page) => press(page, page.getByRole('button', { name: 'Cancel booking' })),
    path: '/v1/contracts/booking-14/guest/cancel',
    whileSaving: 'covered',
    isOneShot: true,
  },
  hostCancellation: {
    user: 'host-1',
    link: 'manage_booking/booking-42',
    open: (page) => byId(page, 'cancelBookingBtn').click(),
    field: textbox,
    inputs: ['The roof leaks', 'We have to move'],
    // Two buttons carry the same name. The first opens a sheet that asks for confirmation, and the
    // second is looked up inside that sheet, so the click can't land on the first again.
    async save(page) {
      await page.getByRole('button', { name: 'Cancel booking' }).click()
      const sheet = page.locator('[data-sheet]')
      await sheet.getByRole('button', { name: 'Cancel booking' }).click()
    },
    path: '/v1/contracts/booking-42/host/cancel',
    whileSaving: 'gone',
    isOneShot: true,
  },
  hostMessage: {
    user: 'guest-2',
    link: space,
    async open(page) {
      await openSpace(page)
      await goToHostRules(page)
    },
    field: messageToHost,
    inputs: ['We turn ten.', 'We turn eleven.'],
    // After a failure the guest is one step past the message, with a dialog on top. Both have to
    // be left before the field can be read. Without a dialog the field is read directly.
    async read(page) {
      // The error dialog opens on the next step.
      const ok = page.getByRole('button', { name: 'OK', exact: true })
      if (await ok.isVisible()) {
        await ok.click()
        // The browser could merge its Back with the history step that the closing dialog removes.
        await page.getByLabel(/back$/i).filter({ visible: true }).last().click()
      }
      return messageToHost(page).inputValue()
    },
    // Saving takes two steps: the rules are accepted first, which leads to the button for the
    // checkout.
    async save(page) {
      await shown(page, 'acceptAndContinueBtn').click()
      await shown(page, 'checkoutBtn').click()
    },
    path: '/v1/contracts/guest/guest-2/listing/10062/count',
    leave: leaveSpace,
    whileSaving: 'covered',
    isOneShot: true,
  },
  inquiry: {
    user: 'guest-2',
    link: space,
    async open(page) {
      await openSpace(page)
      // After an inquiry was sent, a thank-you with this button can still cover the space, so it
      // is closed before the next one is started.
      const thanked = page.getByRole('button', { name: 'Done', exact: true })
      if (await thanked.isVisible()) await thanked.click()
      await byId(page, 'messageHostBtn').click()
      await page.getByText('Add a date and time').click()
      // Always 8 to 14 days ahead: from a Wednesday it is the Thursday 8 days later, and from a
      // Thursday the one 14 days later.
      await byId(page, format(nextThursday(addDays(new Date(), 7)), 'yyyy-MM-dd')).click()
      await byId(page, 'submitDateTimeBtn').click()
      await describeEvent(page)
      await byId(page, 'continueMessagingBtn').click()
    },
    field: (page) => byId(page, 'messageYourHostTxt').getByRole('textbox'),
    inputs: ['May we sing here?', 'May we dance here?'],
    save: (page) => byId(page, 'sendMessageBtn').click(),
    path: 'POST /v1/contracts/inquiry/guest$',
    leave: leaveSpace,
    reason: /^Told to fail/,
    whileSaving: 'covered',
  },
  offerWithdrawal: {
    ...withdrawalForm,
    user: 'host-1',
    link: 'manage_booking/booking-41',
    path: '/v1/contracts/booking-41/offer/withdraw',
  },
  updateWithdrawal: {
    ...withdrawalForm,
    user: 'guest-4',
    link: 'manage_booking/booking-22',
    path: '/v1/contracts/booking-22/update/guest/withdraw',
  },
  withdrawal: {
    ...withdrawalForm,
    user: 'guest-4',
    link: 'manage_booking/booking-13',
    path: '/v1/contracts/booking-13/request/guest/withdraw',
  },
} satisfies Record<string, FormCase | FormCase[]>
