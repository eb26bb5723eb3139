/*
 * Keeps each user's saved texts in `state.messageTemplates`, with routes to list, create, read,
 * change and delete them. Routes with an id first pass `ownTemplate`, which looks only among the
 * user's own templates and hands on the stored object itself.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { required, string } from 'app/basics/schema'
import { guard, requireUser, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'
import type { ServerState } from '../state'

const PATH = '/v2/messaging/templates'
const PREVIEW = 80
const MAX_CHARACTERS = 20_000

const templateFields = strippedObject({
  name: required(string()),
  content: required((value) => (String(value).length > MAX_CHARACTERS ? '' : string()(value))),
})

/**
 * A text of exactly 80 characters stays whole. A longer one is cut there, loses trailing spaces
 * and gets an ellipsis, so a preview has at most 81 characters.
 */
const previewOf = (content: string) =>
  content.length > PREVIEW ? `${content.slice(0, PREVIEW).trimEnd()}…` : content

/** Texts that hosts save for their messages. */
export function messageTemplateRoutes(state: ServerState) {
  const app = new Hono()

  const templatesOf = (userId: string) => state.messageTemplates.get(userId) ?? []

  const ownTemplate = guard('template owner', (c) => {
    const userId = requireUser(c, state)
    const template = templatesOf(userId).find(({ id }) => id === c.req.param('id'))
    return template ? { userId, template } : throwHttpError(404, 'No such template')
  })

  app.get(PATH, signedIn, (c) =>
    c.json(
      templatesOf(c.var.userId).map(({ id, name, content }) => ({
        id,
        name,
        preview: previewOf(content),
      })),
    ),
  )

  app.post(PATH, signedIn, async (c) => {
    const { userId } = c.var
    const template = { id: randomUUID(), ...(await readBody(c, templateFields)) }
    state.messageTemplates.set(userId, [...templatesOf(userId), template])
    return c.json(template)
  })

  app.get(`${PATH}/:id`, ownTemplate, (c) => c.json(c.var.template))

  // Assigning to the guard's object is enough to save, since it is the one in the list. The body
  // is read first, so a failed read leaves the template unchanged.
  app.put(`${PATH}/:id`, ownTemplate, async (c) =>
    c.json(Object.assign(c.var.template, await readBody(c, templateFields))),
  )

  app.delete(`${PATH}/:id`, ownTemplate, (c) => {
    const { userId, template } = c.var
    // Comparing by identity works because the guard took the template from this same list.
    state.messageTemplates.set(
      userId,
      templatesOf(userId).filter((other) => other !== template),
    )
    return c.json({ status: 'deleted' })
  })
  return app
}
