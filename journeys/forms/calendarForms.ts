/*
 * Describes the calendar forms for buffer times, blocked time and an imported calendar, each with
 * its way in, its inputs and the request that saves it. The ways in start from the buttons in the
 * calendar's header.
 */
import { byId } from '../app'
import type { FormCase } from './formCase'

export const calendarForms = {
  bufferTime: {
    user: 'host-1',
    link: 'calendar?flag_bufferTimeEnabled=true',
    async open(page) {
      await byId(page, 'headerMenuBtn').click()
      await byId(page, 'bufferTimeBtn').click()
    },
    // This locator follows the selection: after another radio is clicked it points at that one, so
    // `read` gets the label of the current choice.
    field: (page) => page.getByRole('radio', { checked: true }),
    inputs: ['1 hour', '2 hours'],
    enter: (page, value) => page.getByRole('radio', { name: value }).click(),
    read: (page) => page.getByRole('radio', { checked: true }).textContent(),
    async save(page) {
      // The dialog with the last error.
      const close = page.getByRole('button', { name: 'Close', exact: true }).getByText('Close')
      if (await close.isVisible()) await close.click()
      await page.getByRole('button', { name: 'Save' }).click()
    },
    path: 'PUT /v1/calendar/buffertimes',
    reason: /Your changes were not saved/,
    whileSaving: 'covered',
  },
  calendarBlock: {
    user: 'host-1',
    link: 'calendar',
    open: (page) => byId(page, 'headerPlusBtn').click(),
    field: (page) => byId(page, 'titleTxt'),
    inputs: ['Painting', 'Holidays'],
    save: (page) => page.getByRole('button', { name: 'Add', exact: true }).click(),
    path: 'POST /v1/calendar/events',
    whileSaving: 'gone',
  },
  importedCalendar: {
    user: 'host-1',
    link: 'calendar?gate_mobile_cal_sync=1',
    async open(page) {
      // After the form was left, the previous step is still open.
      if (!(await byId(page, 'externalImportIcalBtn').isVisible())) {
        await byId(page, 'headerMenuBtn').click()
        await byId(page, 'calendarSyncBtn').click()
        await byId(page, 'continueBtn').click()
      }
      await byId(page, 'externalImportIcalBtn').click()
      await byId(page, 'continueBtn').click()
    },
    field: (page) => byId(page, 'urlTxt'),
    inputs: ['https://example.com/studio.ics', 'https://example.com/loft.ics'],
    // The name stays the same for both inputs, since the address is the value under test.
    async enter(page, value) {
      await byId(page, 'nameTxt').fill('Studio')
      await byId(page, 'urlTxt').fill(value)
    },
    save: (page) => byId(page, 'doneBtn').click(),
    path: 'POST /v1/calendar/cronofy',
    // Goes back a single step and waits for the field to go, so that a following `open` finds the
    // previous step settled.
    async leave(page) {
      await page.goBack()
      await byId(page, 'urlTxt').waitFor({ state: 'detached' })
    },
    reason: /Calendar sync failed/,
  },
} satisfies Record<string, FormCase>
