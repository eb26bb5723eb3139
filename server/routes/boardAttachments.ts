import { Hono } from 'hono'
import { attachmentsOf, boardsOf, joinBoard, withCover } from '../boardMembers'
import { attach, createBoard, type Attachment } from '../seed/boards'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { isNameTaken, nameTaken, pickChangeable, type Project } from './boards'

type NewAttachment = {
  ns: string
  value: string
  /** The id of a board, or the values of one that is made with its first listing. */
  project: string | Project
  project_invite_id?: string
  data?: Attachment['data']
}

type BatchItem = { action: string; _id?: string; ns?: string; value?: string; project?: string }

const opposites: Partial<Record<string, string>> = { UPVOTE: 'DOWNVOTE', DOWNVOTE: 'UPVOTE' }

/** The listings and people of boards, the comments and the votes. */
export function boardAttachmentRoutes(state: ServerState) {
  const app = new Hono()
  const notFound = { message: 'Not found' }
  const isMember = (userId: string, boardId?: string) =>
    boardsOf(state, userId).some(({ _id }) => _id === boardId)

  app.get('/v1/projects/attachments/collaborator/:userId/details', (c) => {
    const boards = boardsOf(state, c.req.param('userId'))
    return c.json({ projects: boards.map((board) => withCover(state, board)) })
  })

  app.get('/v1/projects/attachments/collaborator/:userId/xr/fav_board', (c) => {
    const boards = boardsOf(state, c.req.param('userId'))
    return c.json({
      attachments: boards.flatMap(({ _id }) => attachmentsOf(state, _id, 'FAV_BOARD')),
    })
  })

  app.get('/v1/projects/attachments', (c) => {
    const id = c.req.query('project_id')
    return c.json({ attachments: state.attachments.filter(({ project_id }) => project_id === id) })
  })

  function createWithListing(userId: string, listingId: string, project: Project) {
    const board = createBoard({ ...pickChangeable(project), created_by_sso_id: userId })
    const attachment = attach(board._id, listingId, userId)
    state.boards.unshift(board)
    state.attachments.push(attachment)
    return { message: 'Success', body: { project: withCover(state, board) }, attachment }
  }

  /** Comments as often as one likes, but one vote of each member. */
  function react(userId: string, boardId: string, { ns, value, data }: NewAttachment) {
    const isMine = (one: Attachment) => one.created_by_sso_id === userId && one.value === value
    state.attachments = state.attachments.filter((one) => !isMine(one) || one.ns !== opposites[ns])
    const former = state.attachments.find((one) => isMine(one) && one.ns === ns && ns in opposites)
    if (former) return former
    const attachment = attach(boardId, value, userId, ns, data)
    state.attachments.push(attachment)
    return attachment
  }

  app.post('/v1/projects/attachments', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const body = await c.req.json<NewAttachment>()
    const { project, value, project_invite_id } = body
    if (typeof project === 'object') {
      return isNameTaken(state, userId, project.name)
        ? c.json(nameTaken, 409)
        : c.json(createWithListing(userId, value, project))
    }
    if (body.ns === 'COLLABORATOR') {
      const attachment = joinBoard(state, project, userId, project_invite_id)
      return attachment ? c.json({ message: 'Success', attachment }) : c.json(notFound, 404)
    }
    if (!isMember(userId, project)) return c.json(notFound, 404)
    return c.json({ message: 'Success', attachment: react(userId, project, body) })
  })

  app.post('/v1/projects/attachments/batch', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const { batch } = await c.req.json<{ batch: BatchItem[] }>()

    const responses = batch.map(({ action, _id, ns, value = '', project = '' }) => {
      if (action === 'create' && isMember(userId, project)) {
        const attachment = attach(project, value, userId, ns)
        state.attachments.push(attachment)
        return { message: 'Success', attachment }
      }
      const removed = state.attachments.find((one) => one._id === _id)
      if (action !== 'delete' || !isMember(userId, removed?.project_id)) return notFound
      // What hangs on a listing goes with it.
      state.attachments = state.attachments.filter((one) => one._id !== _id && one.value !== _id)
      return { message: 'attachment deleted', _id }
    })
    return c.json({ responses })
  })

  app.delete('/v1/projects/attachments/:id', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const _id = c.req.param('id')
    const index = state.attachments.findIndex(
      (one) => one._id === _id && one.created_by_sso_id === userId,
    )
    if (index < 0) return c.json(notFound, 404)
    state.attachments.splice(index, 1)
    return c.json({ _id })
  })

  return app
}
