import { Hono } from 'hono'
import { attach, createBoard, type Board } from '../seed/boards'
import { listings } from '../seed/listings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { wholeProfile } from './profiles'

type BatchItem = { action: string; _id?: string; ns?: string; value?: string; project?: string }

type Project = Partial<Pick<Board, (typeof changeable)[number]>>

/** What a board's owner sets. */
const changeable = [
  'name',
  'description',
  'location',
  'activity',
  'do_not_notify',
  'schedule',
] as const

const pickChangeable = (project: Project): Project =>
  Object.fromEntries(changeable.filter((key) => key in project).map((key) => [key, project[key]]))

const nameTaken = { body: { error: 'A project by that name already exists' } }

export function boardRoutes(state: ServerState) {
  const app = new Hono()
  const savedOn = (board: Board) =>
    state.attachments.filter(({ ns, project_id }) => ns === 'FAV_BOARD' && project_id === board._id)
  const ofUser = (id: string) =>
    state.boards.filter(({ created_by_sso_id }) => created_by_sso_id === id)

  /** A board shows the first photo of its first listing. */
  const withCover = (board: Board) => {
    const [first] = savedOn(board)
    const listing = listings.find(({ id }) => id === first?.value)
    return { ...board, cover_img_id: listing?.pictures[0] ?? null }
  }

  app.get('/v1/projects', (c) => {
    const { created_by_sso_id = '', hasListings } = c.req.query()
    const boards = ofUser(created_by_sso_id).filter(
      (board) => hasListings !== 'true' || savedOn(board).length > 0,
    )
    return c.json({ projects: boards.map(withCover) })
  })

  app.get('/v1/projects/attachments/collaborator/:userId/details', (c) =>
    c.json({ projects: ofUser(c.req.param('userId')).map(withCover) }),
  )

  app.get('/v1/projects/attachments/collaborator/:userId/xr/fav_board', (c) => {
    const boards = ofUser(c.req.param('userId'))
    return c.json({ attachments: boards.flatMap(savedOn) })
  })

  app.get('/v1/projects/attachments', (c) => {
    const id = c.req.query('project_id')
    return c.json({ attachments: state.attachments.filter(({ project_id }) => project_id === id) })
  })

  app.get('/v1/projects/external_id/:id', (c) => {
    const board = state.boards.find(({ external_id }) => external_id === c.req.param('id'))
    if (!board) return c.json({ message: 'Not found' }, 404)
    const owner = state.profiles.get(board.created_by_sso_id)
    return c.json({ ...withCover(board), collaborators: owner ? [wholeProfile(owner)] : [] })
  })

  const isNameTaken = (userId: string, name = '', exceptId = '') =>
    ofUser(userId).some((board) => board._id !== exceptId && board.name.trim() === name.trim())

  app.post('/v1/projects/attachments', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const { value, project } = await c.req.json<{ value: string; project: Project }>()
    if (isNameTaken(userId, project.name)) return c.json(nameTaken, 409)
    const board = createBoard({ ...pickChangeable(project), created_by_sso_id: userId })
    const attachment = attach(board._id, value, userId)
    state.boards.unshift(board)
    state.attachments.push(attachment)
    return c.json({ message: 'Success', body: { project: withCover(board) }, attachment })
  })

  app.put('/v1/projects/:id', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const board = ofUser(userId).find(({ _id }) => _id === c.req.param('id'))
    if (!board) return c.json({ message: 'Not found' }, 404)
    const project = await c.req.json<Project>()
    if (isNameTaken(userId, project.name, board._id)) return c.json(nameTaken, 409)
    Object.assign(board, pickChangeable(project))
    return c.json({ message: 'Success', project: withCover(board) })
  })

  app.delete('/v1/projects/:id', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const id = c.req.param('id')
    const index = state.boards.findIndex(
      (one) => one._id === id && one.created_by_sso_id === userId,
    )
    if (index < 0) return c.json({ message: 'Not found' }, 404)
    state.boards.splice(index, 1)
    state.attachments = state.attachments.filter(({ project_id }) => project_id !== id)
    return c.json({ message: 'Success' })
  })

  app.post('/v1/projects/attachments/batch', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const { batch } = await c.req.json<{ batch: BatchItem[] }>()
    const owns = (id?: string) => ofUser(userId).some(({ _id }) => _id === id)

    const responses = batch.map(({ action, _id, ns, value = '', project = '' }) => {
      if (action === 'create' && owns(project)) {
        const attachment = attach(project, value, userId, ns)
        state.attachments.push(attachment)
        return { message: 'Success', attachment }
      }
      const index = state.attachments.findIndex((one) => one._id === _id && owns(one.project_id))
      if (action !== 'delete' || index < 0) return { message: 'Not found' }
      state.attachments.splice(index, 1)
      return { message: 'attachment deleted', _id }
    })
    return c.json({ responses })
  })

  return app
}
