import { byId } from '../app'
import type { FormCase } from './formCase'

export const editingForms = {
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
} satisfies Record<string, FormCase>
