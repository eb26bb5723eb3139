import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { attachmentsOf, boardsOf, membersOf, withCover } from '../boardMembers'
import { attach, createBoard, type Board } from '../seed/boards'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

export type Project = Partial<Pick<Board, (typeof changeable)[number]>>

/** What a board's owner sets. */
const changeable = [
  'name',
  'description',
  'location',
  'activity',
  'do_not_notify',
  'schedule',
] as const

export const pickChangeable = (project: Project): Project =>
  Object.fromEntries(changeable.filter((key) => key in project).map((key) => [key, project[key]]))

export const nameTaken = { body: { error: 'A project by that name already exists' } }

/** Nobody has two boards of one name. */
export const isNameTaken = (state: ServerState, userId: string, name = '', exceptId = '') =>
  state.boards.some(
    (board) =>
      board.created_by_sso_id === userId &&
      board._id !== exceptId &&
      board.name.trim() === name.trim(),
  )

/** The boards themselves; `boardAttachments` has what hangs on them. */
export function boardRoutes(state: ServerState) {
  const app = new Hono()
  const notFound = { message: 'Not found' }

  app.get('/v1/projects', (c) => {
    const { created_by_sso_id, hasListings } = c.req.query()
    const boards = state.boards.filter(
      (board) =>
        board.created_by_sso_id === created_by_sso_id &&
        (hasListings !== 'true' || attachmentsOf(state, board._id, 'FAV_BOARD').length > 0),
    )
    return c.json({ projects: boards.map((board) => withCover(state, board)) })
  })

  app.get('/v1/projects/external_id/:id', (c) => {
    const board = state.boards.find(({ external_id }) => external_id === c.req.param('id'))
    if (!board) return c.json(notFound, 404)
    return c.json({ ...withCover(state, board), collaborators: membersOf(state, board) })
  })

  app.get('/v1/action-store/external/:id', (c) => {
    const invite = state.boardInvites.get(c.req.param('id'))
    return invite ? c.json({ disabled: false, data: invite }) : c.json(notFound, 404)
  })

  app.put('/v1/projects/:id', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const board = state.boards.find(({ _id }) => _id === c.req.param('id'))
    if (board?.created_by_sso_id !== userId) return c.json(notFound, 404)
    const project = await c.req.json<Project>()
    if (isNameTaken(state, userId, project.name, board._id)) return c.json(nameTaken, 409)
    Object.assign(board, pickChangeable(project))
    return c.json({ message: 'Success', project: withCover(state, board) })
  })

  app.delete('/v1/projects/:id', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const id = c.req.param('id')
    const index = state.boards.findIndex(
      (one) => one._id === id && one.created_by_sso_id === userId,
    )
    if (index < 0) return c.json(notFound, 404)
    state.boards.splice(index, 1)
    state.attachments = state.attachments.filter(({ project_id }) => project_id !== id)
    return c.json({ message: 'Success' })
  })

  /** Everybody who can see a board may copy it, once. */
  app.post('/v1/projects/:id/copy', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const board = state.boards.find(({ _id }) => _id === c.req.param('id'))
    if (!board) return c.json(notFound, 404)
    const name = `Copy of ${board.name}`
    const former = state.boards.find(
      (one) =>
        one.created_by_sso_id === userId && (one.copied_from === board._id || one.name === name),
    )
    if (former) {
      const { external_id } = former
      return c.json({ error_id: 'duplicate_name_error', project: { external_id } }, 409)
    }
    const copy = createBoard({
      ...pickChangeable(board),
      name,
      created_by_sso_id: userId,
      copied_from: board._id,
    })
    const listings = attachmentsOf(state, board._id, 'FAV_BOARD')
    state.attachments.push(...listings.map(({ value }) => attach(copy._id, value, userId)))
    state.boards.unshift(copy)
    return c.json({ message: 'Success', project: withCover(state, copy) })
  })

  /** No mail goes out: who starts the server reads there what would be in it. */
  app.post('/v1/projects/:id/invite', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const board = boardsOf(state, userId).find(({ _id }) => _id === c.req.param('id'))
    if (!board) return c.json(notFound, 404)
    const { emails = [] } = await c.req.json<{ emails?: string[] }>()
    const invites = emails.map((email) => {
      const id = randomUUID()
      state.boardInvites.set(id, { project_id: board._id, email })
      return { _id: id, email }
    })
    return c.json({ invites })
  })

  return app
}
