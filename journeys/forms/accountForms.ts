import { byId } from '../app'
import type { FormCase } from './formCase'

export const accountForms = {
  account: {
    user: 'guest-3',
    link: '',
    async open(page) {
      await page.getByRole('tab', { name: 'Account' }).click()
      await byId(page, 'userAvatar').first().click()
    },
    field: (page) => byId(page, 'professionTxt'),
    words: ['Painter', 'Potter'],
    save: (page) => byId(page, 'saveBtn').click(),
    path: '/v1/profiles/me',
  },
} satisfies Record<string, FormCase>
