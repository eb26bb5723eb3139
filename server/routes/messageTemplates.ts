import { randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

const PATH = '/v2/messaging/templates'
const PREVIEW = 80
const MOST_LETTERS = 20_000

/** The texts that hosts keep for their messages. */
export function messageTemplateRoutes(state: ServerState) {
  const app = new Hono()

  function ownTemplates(c: Context) {
    const userId = signedInId(c, state)
    if (!userId) return undefined
    const own = state.messageTemplates.get(userId) ?? []
    state.messageTemplates.set(userId, own)
    return own
  }

  const isValid = ({ name, content }: { name?: string; content?: string }) =>
    Boolean(name && content && content.length <= MOST_LETTERS)

  app.get(PATH, (c) => {
    const own = ownTemplates(c)
    if (!own) return noSession(c)
    return c.json(
      own.map(({ id, name, content }) => ({ id, name, preview: content.slice(0, PREVIEW) })),
    )
  })

  app.post(PATH, async (c) => {
    const own = ownTemplates(c)
    if (!own) return noSession(c)
    const { name, content } = await c.req.json()
    if (!isValid({ name, content })) return c.json({ message: 'Name and text are needed' }, 400)
    const template = { id: randomUUID(), name, content }
    own.push(template)
    return c.json(template)
  })

  app.get(`${PATH}/:id`, (c) => {
    const template = ownTemplates(c)?.find(({ id }) => id === c.req.param('id'))
    return template ? c.json(template) : c.json({ message: 'No such template' }, 404)
  })

  app.put(`${PATH}/:id`, async (c) => {
    const template = ownTemplates(c)?.find(({ id }) => id === c.req.param('id'))
    if (!template) return c.json({ message: 'No such template' }, 404)
    const { name, content } = await c.req.json()
    if (!isValid({ name, content })) return c.json({ message: 'Name and text are needed' }, 400)
    return c.json(Object.assign(template, { name, content }))
  })

  app.delete(`${PATH}/:id`, (c) => {
    const own = ownTemplates(c) ?? []
    const index = own.findIndex(({ id }) => id === c.req.param('id'))
    if (index < 0) return c.json({ message: 'No such template' }, 404)
    own.splice(index, 1)
    return c.json({ status: 'deleted' })
  })
  return app
}
