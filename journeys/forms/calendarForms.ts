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
    field: (page) => page.getByRole('radio', { checked: true }),
    words: ['1 hour', '2 hours'],
    type: (page, words) => page.getByRole('radio', { name: words }).click(),
    read: (page) => page.getByRole('radio', { checked: true }).textContent(),
    async save(page) {
      // The dialog that told the last refusal.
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
    words: ['Painting', 'Holidays'],
    save: (page) => page.getByRole('button', { name: 'Add', exact: true }).click(),
    path: 'POST /v1/calendar/events',
    whileSaving: 'gone',
  },
} satisfies Record<string, FormCase>
