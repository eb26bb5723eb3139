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
}

/** A listing on a board, a comment or a vote. */
export type Attachment = {
  _id: string
  ns: string
  value: string
  project_id: string
  created_by: string
  created: string
}

export const attach = (
  project_id: string,
  value: string,
  created_by: string,
  ns = 'FAV_BOARD',
): Attachment => ({
  _id: randomUUID(),
  ns,
  value,
  project_id,
  created_by,
  created: new Date().toISOString(),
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

export function createBoards() {
  const boards = [
    ofGuest('board-1', 'Rooftop birthday', 'Birthday Party'),
    ofGuest('board-2', 'Spring lookbook', 'Photo Shoot'),
  ]
  const saved = listings.slice(2, 5).map(({ id }) => attach('board-1', id, 'guest-1'))
  return { boards, attachments: saved }
}
