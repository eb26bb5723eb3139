import { randomUUID } from 'node:crypto'
import { listings } from './listings'

/** A board; the app's requests call it a project. */
export type Board = {
  _id: string
  external_id: string
  name: string
  description: string
  location: string
  activity: string
  created_by_sso_id: string
  created: string
  obj_state: 'ACTIVE'
  do_not_notify?: boolean
  schedule?: { start: { date: { y: number; m: number; d: number } } }[]
  /** The board that this one was copied from. */
  copied_from?: string
}

/** A listing, a collaborator, a comment or a vote. Of the last two, `value` is the listing's attachment id. */
export type Attachment = {
  _id: string
  ns: string
  value: string
  project_id: string
  created_by_sso_id: string
  created: string
  data?: { text: string }
}

/** An invitation to a board by e-mail. */
type BoardInvite = { project_id: string; email: string }

export const createAttachment = (
  project_id: string,
  value: string,
  created_by_sso_id: string,
  ns = 'FAV_BOARD',
  data?: Attachment['data'],
): Attachment => ({
  _id: randomUUID(),
  ns,
  value,
  project_id,
  created_by_sso_id,
  created: new Date().toISOString(),
  ...(data && { data }),
})

export function createBoard(values: Partial<Board>): Board {
  const _id = values._id ?? randomUUID()
  return {
    _id,
    external_id: `${_id}-shared`,
    name: '',
    description: '',
    location: 'San Francisco, CA',
    activity: '',
    created_by_sso_id: '',
    created: new Date().toISOString(),
    obj_state: 'ACTIVE',
    ...values,
  }
}

const ofGuest = (_id: string, name: string, activity: string) =>
  createBoard({ _id, name, activity, created_by_sso_id: 'guest-1' })

/** Maya plans a birthday with Jonah. Theo is invited and has not joined yet. */
export function createBoards() {
  const boards = [
    ofGuest('board-1', 'Rooftop birthday', 'Birthday Party'),
    ofGuest('board-2', 'Spring lookbook', 'Photo Shoot'),
  ]
  const onBirthday = (value: string, by: string, ns?: string, text?: string) =>
    createAttachment('board-1', value, by, ns, text ? { text } : undefined)
  // A terrace, a restaurant and a garden.
  const saved = [listings[2], listings[3], listings[8]].map(({ id }) => onBirthday(id, 'guest-1'))
  const [first, second] = saved.map(({ _id }) => _id)
  const attachments = [
    ...saved,
    onBirthday('guest-2', 'guest-2', 'COLLABORATOR'),
    onBirthday(first, 'guest-2', 'UPVOTE'),
    onBirthday(first, 'guest-2', 'COMMENT', 'This one has the best light. Is it free in June?'),
    onBirthday(first, 'guest-1', 'COMMENT', 'Only on the second weekend.'),
    onBirthday(second, 'guest-2', 'DOWNVOTE'),
  ]
  const boardInvites = new Map<string, BoardInvite>([
    ['invite-theo', { project_id: 'board-1', email: 'theo@example.com' }],
  ])
  return { boards, attachments, boardInvites }
}
