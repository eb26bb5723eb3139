/*
 * Serves the boards in `state` over HTTP: listing, lookup, editing, deletion, copying and
 * invitations. Guards run first; the routes for owners and members take the board from `c.var`,
 * while the others search the state themselves. Changes are made directly in `state`, so the next
 * request sees them. The invite route stores invitations by id, and the action-store route reads
 * them back by the same id.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { boolean, array, required, string } from 'app/basics/schema'
import { attachmentsOf, collaboratorsOf, withCover } from '../boardMembers'
import { publicRoute, boardMember, boardOwner, signedIn, optionalUser } from '../guards'
import { readBody } from '../readBody'
import { date, strippedObject } from '../schemas'
import { createAttachment, createBoard } from '../seed/boards'
import type { ServerState } from '../state'

/** The fields of a board that its owner can edit. */
export const project = strippedObject({
  name: string(),
  description: string(),
  location: string(),
  activity: string(),
  do_not_notify: boolean(),
  schedule: array(strippedObject({ start: required(strippedObject({ date: required(date) })) })),
})

export const nameTaken = { body: { error: 'A project by that name already exists' } }

/** The names of a user's boards are unique. */
export const isNameTaken = (state: ServerState, userId: string, name = '', exceptId = '') =>
  state.boards.some(
    (board) =>
      board.created_by_sso_id === userId &&
      board._id !== exceptId &&
      board.name.trim() === name.trim(),
  )

/** The boards themselves. Their listings, comments and votes are in `boardAttachments`. */
export function boardRoutes(state: ServerState) {
  const app = new Hono()
  const notFound = { message: 'Not found' }

  app.get('/v1/projects', publicRoute, (c) => {
    const { created_by_sso_id, hasListings } = c.req.query()
    // Query values are text, so `hasListings` filters for the text "true" alone; with another
    // value, or none, boards without listings are included.
    const boards = state.boards.filter(
      (board) =>
        board.created_by_sso_id === created_by_sso_id &&
        (hasListings !== 'true' || attachmentsOf(state, board._id, 'FAV_BOARD').length > 0),
    )
    return c.json({ projects: boards.map((board) => withCover(state, board)) })
  })

  app.get('/v1/projects/external_id/:id', optionalUser, (c) => {
    const board = state.boards.find(({ external_id }) => external_id === c.req.param('id'))
    if (!board) return c.json(notFound, 404)
    return c.json({
      ...withCover(state, board),
      collaborators: collaboratorsOf(state, board, c.var.userId),
    })
  })

  app.get('/v1/action-store/external/:id', publicRoute, (c) => {
    const invite = state.boardInvites.get(c.req.param('id'))
    return invite ? c.json({ disabled: false, data: invite }) : c.json(notFound, 404)
  })

  app.put('/v1/projects/:id', boardOwner, async (c) => {
    const { userId, board } = c.var
    const changes = await readBody(c, project)
    // The board's own id is excluded, so saving it under its present name is no conflict. The
    // check has to come before `Object.assign`, which changes the stored board in place.
    if (isNameTaken(state, userId, changes.name, board._id)) return c.json(nameTaken, 409)
    Object.assign(board, changes)
    return c.json({ message: 'Success', project: withCover(state, board) })
  })

  app.delete('/v1/projects/:id', boardOwner, (c) => {
    const { board } = c.var
    state.boards = state.boards.filter((other) => other !== board)
    // Attachments refer to their board by id, so they go with it; otherwise they would stay in the
    // state without a board.
    state.attachments = state.attachments.filter(({ project_id }) => project_id !== board._id)
    return c.json({ message: 'Success' })
  })

  /** Any user can copy a board, but only once. */
  app.post('/v1/projects/:id/copy', signedIn, (c) => {
    const { userId } = c.var
    const board = state.boards.find(({ _id }) => _id === c.req.param('id'))
    if (!board) return c.json(notFound, 404)
    const name = `Copy of ${board.name}`
    // Matching `copied_from` finds a copy that has since been renamed, and matching the name keeps
    // a user's names unique: for a board "Loft" it looks for "Copy of Loft".
    const previous = state.boards.find(
      (one) =>
        one.created_by_sso_id === userId && (one.copied_from === board._id || one.name === name),
    )
    if (previous) {
      const { external_id } = previous
      return c.json({ error_id: 'duplicate_name_error', project: { external_id } }, 409)
    }
    // `project` reduces the source to its editable fields, so the copy doesn't take over its ids
    // or its owner. `name` follows the spread to replace the source's name.
    const copy = createBoard({
      ...project(board),
      name,
      created_by_sso_id: userId,
      copied_from: board._id,
    })
    const listings = attachmentsOf(state, board._id, 'FAV_BOARD')
    state.attachments.push(
      ...listings.map(({ value }) => createAttachment(copy._id, value, userId)),
    )
    // The list route keeps the order of the array, so a new copy comes first.
    state.boards.unshift(copy)
    return c.json({ message: 'Success', project: withCover(state, copy) })
  })

  /** Sends no e-mail. Tests and developers find the invitations in `state.boardInvites`. */
  app.post('/v1/projects/:id/invite', boardMember, async (c) => {
    const { board } = c.var
    const { emails } = await readBody(c, strippedObject({ emails: array(string(), []) }))
    const invites = emails.map((email) => {
      // Each entry gets its own id, even for a repeated address. It is both the key for the later
      // lookup and the `_id` in the response.
      const id = randomUUID()
      state.boardInvites.set(id, { project_id: board._id, email })
      return { _id: id, email }
    })
    return c.json({ invites })
  })

  return app
}
