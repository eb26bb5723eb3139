import type { Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

const shown = (page: Page, id: string) => byId(page, id).filter({ visible: true }).last()

/** Presses the button of a form's header, once the dialog with the last refusal is read. */
async function pressSave(page: Page) {
  const read = page.getByRole('button', { name: 'OK', exact: true })
  if (await read.isVisible()) await read.click()
  await shown(page, 'saveAddBtn').click()
}

const boardForm = {
  user: 'guest-1',
  field: (page) => shown(page, 'nameInput'),
  save: pressSave,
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
  collaborators: {
    user: 'guest-1',
    link: 'boards/board-2-shared',
    async open(page) {
      const invite = shown(page, 'addCollaboratorsBtn')
      // The form leads back there.
      if (!(await invite.isVisible())) {
        await shown(page, 'threeDotsBtn').click()
        await page.getByText('Share board').last().click()
      }
      await invite.click()
    },
    field: (page) => shown(page, 'enterMessageInput').getByRole('textbox'),
    words: ['Come and look at these.', 'Which one do you like?'],
    async type(page, message) {
      await shown(page, 'enterEmailInput').fill('ann@example.com, ')
      await shown(page, 'enterMessageInput').getByRole('textbox').fill(message)
    },
    save: pressSave,
    path: '/v1/projects/board-2/invite',
    reason: /could not be sent/,
    whileSaving: 'covered',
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
