/*
 * Manages what is attached to boards: listings, collaborators, comments and votes, all in the one
 * list `state.attachments`. An attachment names its board in `project_id` and its target in
 * `value`. For a listing that is the listing's id, while comments and votes refer to the `_id` of
 * the listing's attachment. Changes require a signed-in user, and most also require membership of
 * the board. Some handlers replace the list instead of changing it, so read it from the state each
 * time.
 */
import { Hono } from 'hono'
import { array, required, string } from 'app/basics/schema'
import { attachmentsOf, boardsOf, joinBoard, withCover } from '../boardMembers'
import { publicRoute, signedIn } from '../guards'
import { readBody } from '../readBody'
import { enumOf, strippedObject, optionalField } from '../schemas'
import { createAttachment, createBoard, type Attachment, type Board } from '../seed/boards'
import type { ServerState } from '../state'
import { isNameTaken, nameTaken, project } from './boards'

const newAttachment = strippedObject({
  ns: required(enumOf('FAV_BOARD', 'COLLABORATOR', 'COMMENT', 'UPVOTE', 'DOWNVOTE')),
  value: required(string()),
  /** The id of a board, or the values of a new one, which is created together with its first listing. */
  project: required((value) => string()(value) ?? project(value)),
  project_invite_id: string(),
  data: strippedObject({ text: string('') }),
})

/** Adds listings to boards, and removes them. */
const batch = strippedObject({
  batch: array(
    strippedObject({
      action: enumOf('create', 'delete'),
      ns: optionalField(enumOf('FAV_BOARD')),
      _id: string(),
      value: string(''),
      project: string(''),
    }),
    [],
  ),
})

/**
 * Also tells votes from other kinds: only namespaces that are keys here are treated as votes.
 */
const opposites: Partial<Record<string, string>> = { UPVOTE: 'DOWNVOTE', DOWNVOTE: 'UPVOTE' }

/** The attachments of boards: listings, collaborators, comments and votes. */
export function boardAttachmentRoutes(state: ServerState) {
  const app = new Hono()
  const notFound = { message: 'Not found' }
  // An undefined board id matches no board, so callers can pass the id of an attachment that was
  // not found.
  const isMember = (userId: string, boardId?: string) =>
    boardsOf(state, userId).some(({ _id }) => _id === boardId)

  const listingsOn = (boardId: string) => attachmentsOf(state, boardId, 'FAV_BOARD')

  app.get('/v1/projects/attachments/collaborator/:userId/details', publicRoute, (c) => {
    const boards = boardsOf(state, c.req.param('userId'))
    return c.json({ projects: boards.map((board) => withCover(state, board)) })
  })

  app.get('/v1/projects/attachments/collaborator/:userId/xr/fav_board', publicRoute, (c) => {
    const boards = boardsOf(state, c.req.param('userId'))
    return c.json({
      attachments: boards.flatMap(({ _id }) => listingsOn(_id)),
    })
  })

  app.get('/v1/projects/attachments', publicRoute, (c) => {
    const id = c.req.query('project_id')
    return c.json({ attachments: state.attachments.filter(({ project_id }) => project_id === id) })
  })

  // The board and its first listing are stored together, before `withCover` receives the state.
  // The caller checks the name beforehand, so a name that is taken creates nothing.
  function createWithListing(userId: string, listingId: string, values: Partial<Board>) {
    const board = createBoard({ ...values, created_by_sso_id: userId })
    const attachment = createAttachment(board._id, listingId, userId)
    state.boards.unshift(board)
    state.attachments.push(attachment)
    return { message: 'Success', body: { project: withCover(state, board) }, attachment }
  }

  /** Adds a listing, a comment or a vote. Votes are idempotent, and replace the member's opposite vote. */
  function addAttachment(attachment: Attachment) {
    const { ns, value, created_by_sso_id } = attachment
    // Compares the creator and the target but not the namespace, so it matches a member's votes in
    // both directions.
    const isMine = (one: Attachment) =>
      one.created_by_sso_id === created_by_sso_id && one.value === value
    // After an upvote, a downvote on the same target removes the upvote here. For listings and
    // comments the opposite is undefined, so nothing is removed.
    state.attachments = state.attachments.filter((one) => !isMine(one) || one.ns !== opposites[ns])
    // Limited to votes, so a member can post several comments on the same listing. A repeated vote
    // returns the existing attachment instead of adding a second one.
    const previous = state.attachments.find(
      (one) => isMine(one) && one.ns === ns && ns in opposites,
    )
    if (previous) return previous
    state.attachments.push(attachment)
    return attachment
  }

  app.post('/v1/projects/attachments', signedIn, async (c) => {
    const { userId } = c.var
    const { ns, value, project, project_invite_id, data } = await readBody(c, newAttachment)
    // An object holds the values of a new board, and then `value` is taken as a listing's id
    // whatever the namespace. A text is the id of an existing board and continues below.
    if (typeof project === 'object') {
      return isNameTaken(state, userId, project.name)
        ? c.json(nameTaken, 409)
        : c.json(createWithListing(userId, value, project))
    }
    // Handled before the membership check, because someone who is joining is not a member yet.
    // `joinBoard` decides with the invitation's id.
    if (ns === 'COLLABORATOR') {
      const attachment = joinBoard(state, project, userId, project_invite_id)
      return attachment ? c.json({ message: 'Success', attachment }) : c.json(notFound, 404)
    }
    // Comments and votes belong to a listing on the board, which may have been removed meanwhile.
    const isThere = ns === 'FAV_BOARD' || listingsOn(project).some(({ _id }) => _id === value)
    // A board that the user does not belong to gets the same answer as a missing listing.
    if (!isMember(userId, project) || !isThere) return c.json(notFound, 404)
    return c.json({
      message: 'Success',
      attachment: addAttachment(createAttachment(project, value, userId, ns, data)),
    })
  })

  app.post('/v1/projects/attachments/batch', signedIn, async (c) => {
    const { userId } = c.var
    const changes = await readBody(c, batch)
    // Entries are applied in order, so a later one sees the changes of those before it. Each gets
    // its own response at the same position, and a failed entry does not undo or stop the others.
    const responses = changes.batch.map(({ action, _id, value, project }) => {
      if (action === 'create' && isMember(userId, project)) {
        const attachment = createAttachment(project, value, userId)
        state.attachments.push(attachment)
        return { message: 'Success', attachment }
      }
      // A creation that was refused above also gets here, and the next check turns it into "Not
      // found". Only listings can be removed this way, since the search is limited to their
      // namespace.
      const removed = state.attachments.find((one) => one._id === _id && one.ns === 'FAV_BOARD')
      if (action !== 'delete' || !isMember(userId, removed?.project_id)) return notFound
      // Also removes the listing's comments and votes.
      state.attachments = state.attachments.filter((one) => one._id !== _id && one.value !== _id)
      return { message: 'attachment deleted', _id }
    })
    return c.json({ responses })
  })

  // Removes a single attachment of any kind, but only for the user who created it. In a batch, by
  // contrast, any member of the board can remove a listing.
  app.delete('/v1/projects/attachments/:id', signedIn, (c) => {
    const _id = c.req.param('id')
    const index = state.attachments.findIndex(
      (one) => one._id === _id && one.created_by_sso_id === c.var.userId,
    )
    if (index < 0) return c.json(notFound, 404)
    // Changes the list in place, which is why the index is checked first: splicing at -1 would
    // remove the last attachment.
    state.attachments.splice(index, 1)
    return c.json({ _id })
  })

  return app
}
