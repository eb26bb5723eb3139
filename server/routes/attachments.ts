/*
 * Keeps the files of the chat in memory and hands out signed URLs for them. A file passes through
 * fixed steps: a member of the booking asks for an address, uploads to it once, and confirms the
 * upload. Only then does the update route sign read URLs for it, within the same channel. The map
 * of files and the signing secret are shared by these steps and are lost when the process ends.
 */
import { createHmac, randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { array, string } from 'app/basics/schema'
import { attachmentFields } from 'app/platform/chat/attachmentFields'
import { guard, guestOrHost, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'

/**
 * Created without content when an address is requested. The upload fills in `bytes` and `type`,
 * and the confirmation sets `isConfirmed`.
 */
type StoredFile = {
  userId: string
  channelId?: string
  type?: string
  bytes?: Buffer
  isConfirmed?: boolean
}
type Permission = 'read' | 'write'

const assets = strippedObject({ assets: array(strippedObject(attachmentFields), []) })

const HOUR = 3_600_000
/**
 * New for each process, so URLs signed before a restart are no longer accepted.
 */
const secret = randomUUID()
/**
 * The permission is part of the signed text, so a URL for writing cannot be used for reading. The
 * same holds for changing the address or the expiry time.
 */
const sign = (permission: Permission, address: string, until: number) =>
  createHmac('sha256', secret).update(`${permission} ${address} ${until}`).digest('hex')

/** Signs a URL, so that it can be used to read or write the file for an hour. */
function signUrl(permission: Permission, address: string) {
  const until = Date.now() + HOUR
  return `${address}?until=${until}&signature=${sign(permission, address, until)}`
}

/**
 * A guard that checks the URL itself instead of the user, and passes the bare address on to the
 * handler as `c.var.address`.
 */
const signedUrl = (permission: Permission) =>
  guard(`holder of an address to ${permission}`, (c) => {
    const { origin, pathname, searchParams } = new URL(c.req.url)
    // Must equal the key under which the file was stored. That works because the cleaned file name
    // cannot contain "?" or "#", so the stored URL has no query of its own.
    const address = origin + pathname
    const until = Number(searchParams.get('until'))
    const isSigned = searchParams.get('signature') === sign(permission, address, until)
    // A missing expiry time becomes 0 and an unreadable one NaN. Neither is later than now, so
    // both are refused.
    return isSigned && until > Date.now()
      ? { address }
      : throwHttpError(403, 'This address is worth nothing')
  })

/** File storage of the chat. Files can be read and written only through signed URLs, which expire after an hour. */
export function attachmentRoutes() {
  const app = new Hono()
  /** Files by their unsigned URL, which messages refer to. */
  const files = new Map<string, StoredFile>()

  app.get('/v2/messaging/attachments/upload', guestOrHost('stream_channel_id'), (c) => {
    // The name arrives encoded. Other characters are removed, to prevent path traversal.
    const name = c.req.query('file_name')?.replace(/[^\w.%-]/g, '')
    const { href } = new URL(`/chat-files/${randomUUID()}/${name}`, c.req.url)
    // Stored before the upload, so that the upload can find its owner and channel. The random id
    // keeps equal file names apart.
    files.set(href, { userId: c.var.userId, channelId: c.var.booking.channelId })
    return c.json({ canonical_url: href, presigned_url: signUrl('write', href) })
  })

  app.put('/chat-files/:id/:name', signedUrl('write'), async (c) => {
    const file = files.get(c.var.address)
    // Each URL accepts a single upload.
    if (!file || file.bytes) return throwHttpError(403, 'This address is worth nothing')
    // Even an empty upload leaves a Buffer here, which is truthy, so it uses up the address too.
    file.bytes = Buffer.from(await c.req.arrayBuffer())
    file.type = c.req.header('content-type') ?? 'application/octet-stream'
    return c.text('')
  })

  app.post('/v2/messaging/attachments/upload/completed', signedIn, async (c) => {
    const { canonical_url } = await readBody(c, strippedObject({ canonical_url: string('') }))
    const file = files.get(canonical_url)
    // Only the user who requested the address can confirm, and only after the upload. A foreign
    // file gets the same answer as a missing one.
    if (!file?.bytes || file.userId !== c.var.userId) return throwHttpError(404, 'No such file')
    file.isConfirmed = true
    return c.json({ status: 'completed' })
  })

  app.post('/v2/messaging/update-asset-urls', guestOrHost('channel_id'), async (c) => {
    const { channelId } = c.var.booking
    // Called for each field of an asset, whether or not it holds a URL. Cutting off the query
    // finds the file behind an expired URL as well. Values that match no confirmed file of this
    // channel are returned unchanged.
    function signAgain(value: unknown) {
      const [address] = String(value).split('?')
      const file = files.get(address)
      return file?.isConfirmed && file.channelId === channelId ? signUrl('read', address) : value
    }
    const signed = (await readBody(c, assets)).assets.map((asset) =>
      Object.fromEntries(Object.entries(asset).map(([key, value]) => [key, signAgain(value)])),
    )
    return c.json({ 'updated-assets': signed })
  })

  app.get('/chat-files/:id/:name', signedUrl('read'), (c) => {
    const { bytes, type } = files.get(c.var.address) ?? {}
    if (!bytes || !type) return throwHttpError(404, 'No such file')
    // SVG images are excluded because they can contain scripts. They are sent as downloads, like
    // other types outside this list.
    const isInline = /^(image\/(?!svg)|video\/|audio\/|application\/pdf$)/.test(type)
    const headers = {
      'Content-Type': type,
      'Accept-Ranges': 'bytes',
      // Uploaded HTML is downloaded and never runs in the browser.
      'X-Content-Type-Options': 'nosniff',
      ...(!isInline && { 'Content-Disposition': 'attachment' }),
    }
    // Range requests, for seeking in videos.
    const [, from] = c.req.header('range')?.match(/^bytes=(\d+)-/) ?? []
    // The start is still text here, so "0" is truthy and "bytes=0-" gets a partial response.
    if (!from) return c.body(new Uint8Array(bytes), 200, headers)
    const last = bytes.length - 1
    // For 1000 bytes and "bytes=200-" this sends the last 800, labelled "bytes 200-999/1000".
    return c.body(new Uint8Array(bytes.subarray(Number(from))), 206, {
      ...headers,
      'Content-Range': `bytes ${from}-${last}/${bytes.length}`,
    })
  })
  return app
}
