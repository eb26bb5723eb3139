import type { Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

const shown = (page: Page, id: string) => byId(page, id).filter({ visible: true }).last()

const boardForm = {
  user: 'guest-1',
  field: (page) => shown(page, 'nameInput'),
  save: (page) => shown(page, 'saveAddBtn').click(),
} satisfies Partial<FormCase>

export const peopleForms = {
  board: {
    ...boardForm,
    link: 'boards/board-1-shared',
    async open(page) {
      await shown(page, 'threeDotsBtn').click()
      await page.getByText('Edit board details').click()
    },
    words: ['Winter birthday', 'Autumn birthday'],
    path: '/v1/projects/board-1',
  },
  comment: {
    user: 'guest-1',
    link: 'boards/board-1-shared',
    open: (page) => shown(page, 'commentListingBtn').click(),
    field: (page) => shown(page, 'addCommentTxt'),
    words: ['Too dark', 'Rather small'],
    save: (page) => shown(page, 'sendMessageBtn').click(),
    path: '/v1/projects/attachments',
    leave: (page) => shown(page, 'boardsCommentsBottomSheetCloseBtn').click(),
  },
  newBoard: {
    ...boardForm,
    link: 'pages/listings/10062',
    async open(page) {
      // A board that was made is offered to others.
      await page.addLocatorHandler(byId(page, 'notNowBtn'), (button) => button.click())
      await shown(page, 'favoriteBtn').click()
      await page.getByText('Create new board').click()
    },
    words: ['Sunday lunch', 'Monday dinner'],
    path: '/v1/projects/attachments',
    whileSaving: 'covered',
  },
} satisfies Record<string, FormCase>
