import { Hono } from 'hono'
import { attach, type Board } from '../seed/boards'
import { listings } from '../seed/listings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

type BatchItem = { action: string; _id?: string; ns?: string; value?: string; project?: string }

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
    return c.json({ ...withCover(board), collaborators: owner ? [owner] : [] })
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
