import type { Page } from 'playwright-core'
import { byId } from '../app'
import type { FormCase } from './formCase'

const shown = (page: Page, id: string) => byId(page, id).filter({ visible: true }).last()

/** Clicks a button, after closing the dialog with the last error. */
async function press(page: Page, id: string) {
  const ok = page.getByRole('button', { name: 'OK', exact: true })
  if (await ok.isVisible()) await ok.click()
  await shown(page, id).click()
}

const boardForm = {
  user: 'guest-1',
  field: (page) => shown(page, 'nameInput'),
  save: (page) => press(page, 'saveAddBtn'),
} satisfies Partial<FormCase>

export const peopleForms = {
  board: {
    ...boardForm,
    link: 'boards/board-1-shared',
    async open(page) {
      await shown(page, 'threeDotsBtn').click()
      await page.getByText('Edit board details').click()
    },
    inputs: ['Winter birthday', 'Autumn birthday'],
    path: '/v1/projects/board-1',
  },
  collaborators: {
    user: 'guest-1',
    link: 'boards/board-2-shared',
    async open(page) {
      const invite = shown(page, 'addCollaboratorsBtn')
      // It is already visible after the form has closed.
      if (!(await invite.isVisible())) {
        await shown(page, 'threeDotsBtn').click()
        await page.getByText('Share board').last().click()
      }
      await invite.click()
    },
    field: (page) => shown(page, 'enterMessageInput').getByRole('textbox'),
    inputs: ['Come and look at these.', 'Which one do you like?'],
    async enter(page, message) {
      // Nobody is invited twice.
      const [name] = message.split(' ')
      await shown(page, 'enterEmailInput').fill(`${name}@example.com, `)
      await shown(page, 'enterMessageInput').getByRole('textbox').fill(message)
    },
    save: (page) => press(page, 'saveAddBtn'),
    path: '/v1/projects/board-2/invite',
    reason: /could not be sent/,
    whileSaving: 'covered',
  },
  comment: {
    user: 'guest-1',
    link: 'boards/board-1-shared',
    open: (page) => shown(page, 'commentListingBtn').click(),
    field: (page) => shown(page, 'addCommentTxt'),
    inputs: ['Too dark', 'Rather small'],
    save: (page) => shown(page, 'sendMessageBtn').click(),
    path: 'POST /v1/projects/attachments',
    leave: (page) => shown(page, 'boardsCommentsBottomSheetCloseBtn').click(),
  },
  invitation: {
    user: 'guest-1',
    link: '',
    async open(page) {
      await page.getByRole('tab', { name: /Bookings/ }).click()
      const write = byId(page, 'inviteGuestBtn').first()
      const edit = byId(page, 'manageInviteBtn').first()
      await write.or(edit).first().waitFor()
      if (!(await edit.isVisible())) return write.click()
      await edit.click()
      await byId(page, 'editInviteBtn').click()
    },
    field: (page) => shown(page, 'bookingTitleTxt'),
    inputs: ['Rooftop supper', 'Garden lunch'],
    save: (page) => press(page, 'saveAndPreviewBtn'),
    path: 'PUT /v2/bookings/',
  },
  messageTemplate: {
    user: 'host-1',
    link: 'inbox/booking-2?gate_inbox_attachments=1&gate_message_templates=1',
    async open(page) {
      const create = byId(page, 'createNewTemplateHeader')
      // It is already visible after the form has closed.
      if (!(await create.isVisible())) {
        await page.getByRole('button', { name: 'Add to your message' }).click()
        await byId(page, 'messageTemplatesBtn').click()
      }
      await create.click()
    },
    field: (page) => byId(page, 'templateDescriptionTxt'),
    inputs: ['The password is on the board.', 'The key is under the mat.'],
    async enter(page, value) {
      await byId(page, 'templateTitleTxt').fill('Arrival')
      await byId(page, 'templateDescriptionTxt').fill(value)
    },
    save: (page) => byId(page, 'saveTemplateBtn').click(),
    path: 'POST /v2/messaging/templates',
    whileSaving: 'covered',
  },
  newBoard: {
    ...boardForm,
    link: 'pages/listings/10062',
    async open(page) {
      await shown(page, 'favoriteBtn').click()
      await page.getByText('Create new board').click()
    },
    inputs: ['Sunday lunch', 'Monday dinner'],
    path: 'POST /v1/projects/attachments',
    whileSaving: 'covered',
    // After a board is created, the app offers to share it.
    afterSaving: (page) => byId(page, 'notNowBtn').click(),
  },
  review: {
    user: 'guest-3',
    link: 'inbox/booking-8',
    async open(page) {
      const review = page.getByText('Leave a Review', { exact: true })
      // It is already visible after the form has closed.
      if (!(await review.isVisible())) await shown(page, 'bookingHeaderCnt').click()
      await review.click()
    },
    field: (page) => page.getByRole('textbox', { name: 'Share your experience' }),
    inputs: ['Light all day', 'Lovely hosts'],
    save: (page) => shown(page, 'submitBtn').click(),
    path: 'PUT /v1/reviews/',
    reason: /could not be submitted/,
    isOneShot: true,
  },
} satisfies Record<string, FormCase>
