import { createHmac, randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { list, text } from 'app/basics/schema'
import { attachmentFields } from 'app/platform/chat/attachmentFields'
import { guard, guestOrHost, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { strippedRecord } from '../schemas'

type StoredFile = {
  userId: string
  channelId?: string
  type?: string
  bytes?: Buffer
  isConfirmed?: boolean
}
type Right = 'read' | 'write'

const assets = strippedRecord({ assets: list(strippedRecord(attachmentFields), []) })

const HOUR = 3_600_000
const secret = randomUUID()
const sign = (right: Right, address: string, until: number) =>
  createHmac('sha256', secret).update(`${right} ${address} ${until}`).digest('hex')

/** The address with the right to read or write the file for an hour. */
function withRight(right: Right, address: string) {
  const until = Date.now() + HOUR
  return `${address}?until=${until}&signature=${sign(right, address, until)}`
}

const holder = (right: Right) =>
  guard(`holder of an address to ${right}`, (c) => {
    const { origin, pathname, searchParams } = new URL(c.req.url)
    const address = origin + pathname
    const until = Number(searchParams.get('until'))
    const isSigned = searchParams.get('signature') === sign(right, address, until)
    return isSigned && until > Date.now()
      ? { address }
      : throwHttpError(403, 'This address is worth nothing')
  })

/** Where the files of the chats are kept. Only a signed address opens one, and only for an hour. */
export function attachmentRoutes() {
  const app = new Hono()
  /** Files by the address under which the messages name them. */
  const files = new Map<string, StoredFile>()

  app.get('/v2/messaging/attachments/upload', guestOrHost('stream_channel_id'), (c) => {
    // The name arrives encoded, and leads to no other place.
    const name = c.req.query('file_name')?.replace(/[^\w.%-]/g, '')
    const { href } = new URL(`/chat-files/${randomUUID()}/${name}`, c.req.url)
    files.set(href, { userId: c.var.userId, channelId: c.var.booking.channelId })
    return c.json({ canonical_url: href, presigned_url: withRight('write', href) })
  })

  app.put('/chat-files/:id/:name', holder('write'), async (c) => {
    const file = files.get(c.var.address)
    // Each address takes one file, once.
    if (!file || file.bytes) return throwHttpError(403, 'This address is worth nothing')
    file.bytes = Buffer.from(await c.req.arrayBuffer())
    file.type = c.req.header('content-type') ?? 'application/octet-stream'
    return c.text('')
  })

  app.post('/v2/messaging/attachments/upload/completed', signedIn, async (c) => {
    const { canonical_url } = await readBody(c, strippedRecord({ canonical_url: text('') }))
    const file = files.get(canonical_url)
    if (!file?.bytes || file.userId !== c.var.userId) return throwHttpError(404, 'No such file')
    file.isConfirmed = true
    return c.json({ status: 'completed' })
  })

  app.post('/v2/messaging/update-asset-urls', guestOrHost('channel_id'), async (c) => {
    const { channelId } = c.var.booking
    function signAgain(value: unknown) {
      const [address] = String(value).split('?')
      const file = files.get(address)
      return file?.isConfirmed && file.channelId === channelId ? withRight('read', address) : value
    }
    const signed = (await readBody(c, assets)).assets.map((asset) =>
      Object.fromEntries(Object.entries(asset).map(([key, value]) => [key, signAgain(value)])),
    )
    return c.json({ 'updated-assets': signed })
  })

  app.get('/chat-files/:id/:name', holder('read'), (c) => {
    const { bytes, type } = files.get(c.var.address) ?? {}
    if (!bytes || !type) return throwHttpError(404, 'No such file')
    const isShown = /^(image\/(?!svg)|video\/|audio\/|application\/pdf$)/.test(type)
    const headers = {
      'Content-Type': type,
      'Accept-Ranges': 'bytes',
      // A page that somebody has sent is a file to keep, and runs nowhere.
      'X-Content-Type-Options': 'nosniff',
      ...(!isShown && { 'Content-Disposition': 'attachment' }),
    }
    // A film is read from wherever somebody wants to see it.
    const [, from] = c.req.header('range')?.match(/^bytes=(\d+)-/) ?? []
    if (!from) return c.body(new Uint8Array(bytes), 200, headers)
    const last = bytes.length - 1
    return c.body(new Uint8Array(bytes.subarray(Number(from))), 206, {
      ...headers,
      'Content-Range': `bytes ${from}-${last}/${bytes.length}`,
    })
  })
  return app
}
