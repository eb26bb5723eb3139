import { createHmac, randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

type StoredFile = { bytes: Buffer; type: string; isConfirmed: boolean }
type Assets = { assets: Record<string, unknown>[] }

const HOUR = 3_600_000
const secret = randomUUID()
const sign = (right: 'read' | 'write', address: string, until: number) =>
  createHmac('sha256', secret).update(`${right} ${address} ${until}`).digest('hex')

/** The address with the right to read or write the file for an hour. */
function withRight(right: 'read' | 'write', address: string) {
  const until = Date.now() + HOUR
  return `${address}?until=${until}&signature=${sign(right, address, until)}`
}

/** Where the files of the chats are kept. Only a signed address opens one, and only for an hour. */
export function attachmentRoutes(state: ServerState) {
  const app = new Hono()
  /** Files by the address under which the messages name them. */
  const files = new Map<string, StoredFile>()

  /** The file's address, when the request has the right to it. */
  function openAddress(c: Context, right: 'read' | 'write') {
    const { origin, pathname, searchParams } = new URL(c.req.url)
    const address = origin + pathname
    const until = Number(searchParams.get('until'))
    const isSigned = searchParams.get('signature') === sign(right, address, until)
    return isSigned && until > Date.now() ? address : null
  }

  app.get('/v2/messaging/attachments/upload', (c) => {
    const userId = signedInId(c, state)
    const booking = state.bookings.find(
      ({ channelId }) => channelId === c.req.query('stream_channel_id'),
    )
    if (!userId || !booking) return noSession(c)
    // The name arrives encoded.
    const { href } = new URL(`/chat-files/${randomUUID()}/${c.req.query('file_name')}`, c.req.url)
    return c.json({ canonical_url: href, presigned_url: withRight('write', href) })
  })

  app.put('/chat-files/:id/:name', async (c) => {
    const address = openAddress(c, 'write')
    if (!address) return c.text('This address is worth nothing', 403)
    const type = c.req.header('content-type') ?? 'application/octet-stream'
    files.set(address, {
      bytes: Buffer.from(await c.req.arrayBuffer()),
      type,
      isConfirmed: false,
    })
    return c.text('')
  })

  app.post('/v2/messaging/attachments/upload/completed', async (c) => {
    const file = files.get((await c.req.json()).canonical_url)
    if (!signedInId(c, state) || !file) return noSession(c)
    file.isConfirmed = true
    return c.json({ status: 'completed' })
  })

  function signAgain(value: unknown) {
    const [address] = typeof value === 'string' ? value.split('?') : []
    return address && files.get(address)?.isConfirmed ? withRight('read', address) : value
  }

  app.post('/v2/messaging/update-asset-urls', async (c) => {
    if (!signedInId(c, state)) return noSession(c)
    const { assets }: Assets = await c.req.json()
    const signed = assets.map((asset) =>
      Object.fromEntries(Object.entries(asset).map(([key, value]) => [key, signAgain(value)])),
    )
    return c.json({ 'updated-assets': signed })
  })

  app.get('/chat-files/:id/:name', (c) => {
    const file = files.get(openAddress(c, 'read') ?? '')
    if (!file) return c.text('This address is worth nothing', 403)
    const { bytes, type } = file
    const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' }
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
