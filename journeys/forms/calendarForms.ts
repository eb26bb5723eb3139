import { byId } from '../app'
import type { FormCase } from './formCase'

export const calendarForms = {
  calendarBlock: {
    user: 'host-1',
    link: 'calendar',
    open: (page) => byId(page, 'headerPlusBtn').click(),
    field: (page) => byId(page, 'titleTxt'),
    words: ['Painting', 'Holidays'],
    save: (page) => page.getByRole('button', { name: 'Add', exact: true }).click(),
    path: '/v1/calendar/events',
    whileSaving: 'gone',
  },
} satisfies Record<string, FormCase>
