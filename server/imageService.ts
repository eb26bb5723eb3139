/*
 * Answers picture URLs with JPEGs cut to the size that the URL asks for, and accepts uploads. A
 * request is split into transformation steps and an id, which leads to an upload, a drawn portrait
 * or a photo from the catalogue. The result comes from the memory cache, else from the disk cache,
 * else it is made with sharp. Uploads live in memory alone and are gone after a restart.
 */
import { createHash, randomBytes } from 'node:crypto'
import { mkdir, readFile, rename, stat, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { unescape } from 'node:querystring'
import { Hono } from 'hono'
import sharp, { type Sharp } from 'sharp'
import { publicRoute } from './guards'
import { pictureFor, type PicturePart } from './pictures/catalogue'
import { drawPortrait } from './pictures/portrait'

const MAX_CACHED = 400
const transformation = /^(?:[a-z]+_[^,]+)(?:,[a-z]+_[^,]+)*$/

/** Width and height in pixels, if the URL has them: "c_fill,dpr_2,w_300,h_200". */
function sizeFrom(steps: string[]) {
  // Splitting "w_300" at its first underscore gives "w" and "300". If several steps set the same
  // parameter, the last one wins.
  const params = Object.fromEntries(
    steps.flatMap((step) => step.split(',').map((part) => part.split(/_(.*)/))),
  )
  const ratio = Number(params.dpr) || 1
  // Scales by `dpr` first and then limits to 3000: 150 at `dpr_2` gives 300, 2000 gives 3000. A
  // missing, zero or unreadable side becomes `undefined`, which leaves it to sharp.
  const pixels = (side?: string) =>
    Math.round(Math.max(0, Math.min(3000, Number(side) * ratio))) || undefined
  return { width: pixels(params.w), height: pixels(params.h) }
}

/**
 * Turns fractions of the picture into pixels: `size` 0.5 of 1200 by 800 is 600 by 400, so the
 * proportions stay the same.
 */
async function pixelsOf({ left, top, size }: PicturePart, picture: Sharp) {
  const { width = 0, height = 0 } = await picture.metadata()
  return {
    left: Math.round(width * left),
    top: Math.round(height * top),
    width: Math.round(width * size),
    height: Math.round(height * size),
  }
}

const cacheFolder = join(__dirname, '..', '.cache', 'pictures')

/** Disk cache for processed pictures, which outlives the server. An entry is stale once its source file changes. */
async function withDiskCache(file: string, key: string, make: () => Promise<Buffer>) {
  // The modification time is part of the file name, so an edited source leads to a new entry. The
  // old one stays on disk.
  const { mtimeMs } = await stat(file)
  const name = createHash('sha256').update(`${key} ${mtimeMs}`).digest('hex')
  const cachePath = join(cacheFolder, `${name}.jpg`)
  // Any failure to read counts as a miss, and the picture is made again.
  const cached = await readFile(cachePath).catch(() => null)
  if (cached) return cached
  const picture = await make()
  await mkdir(cacheFolder, { recursive: true })
  // Written atomically, because several servers may write it at once.
  const temporaryPath = `${cachePath}.${randomBytes(4).toString('hex')}`
  await writeFile(temporaryPath, picture)
  await rename(temporaryPath, cachePath)
  return picture
}

/** Mock of the image service: resizes pictures as their URL says, and keeps uploads. */
export function imageService() {
  const app = new Hono()
  const uploads = new Map<string, Buffer>()
  const cache = new Map<string, Buffer>()

  app.get('/image/upload/*', publicRoute, async (c) => {
    // The path begins with a slash, so the first three parts are an empty one, "image" and
    // "upload". This `unescape` doesn't throw on malformed percent signs.
    const steps = unescape(c.req.path).split('/').slice(3)
    // The id begins at the first part that isn't a transformation. The last part is part of the id
    // even if it looks like one.
    const idIndex = steps.findIndex(
      (step, i) => i === steps.length - 1 || !transformation.test(step),
    )
    const id = steps
      .slice(idIndex)
      .join('/')
      .replace(/\.jpg$/, '')
    const { width, height } = sizeFrom(steps.slice(0, idIndex))
    const upload = uploads.get(id)
    const { name, part } = upload ? { name: id } : pictureFor(id)
    // Several parts can come from one picture, so the key includes where the part begins.
    const key = [name, part?.left, width, height].join(' ')

    let picture = cache.get(key)
    if (!picture) {
      const isPortrait = !upload && name.startsWith('portrait-')
      // Portraits are drawn by code, so its source file decides whether a cached one is stale.
      const file = join(__dirname, 'pictures', isPortrait ? 'portrait.ts' : `${name}.jpg`)
      const make = async () => {
        const source = isPortrait
          ? drawPortrait(Number(name.split('-')[1]))
          : sharp(upload ?? file).rotate()
        if (part) source.extract(await pixelsOf(part, source))
        return source
          .resize(width, height, { fit: 'cover' })
          .flatten({ background: '#ffffff' })
          .jpeg({ quality: 80 })
          .toBuffer()
      }
      // Uploads skip the disk cache, which needs a source file to check.
      picture = await (upload ? make() : withDiskCache(file, key, make))
      // A `Map` keeps the order of insertion, so this is the entry stored first, however recently
      // it was used.
      const [oldest] = cache.keys()
      if (cache.size >= MAX_CACHED) cache.delete(oldest)
      cache.set(key, picture)
    }
    return c.body(new Uint8Array(picture), 200, {
      'Content-Type': 'image/jpeg',
      'Cache-Control': 'public, max-age=31536000, immutable',
      'Access-Control-Allow-Origin': '*',
    })
  })

  app.post('/v1_1/:account/upload', publicRoute, async (c) => {
    const { file } = await c.req.parseBody()
    // A text field arrives as a string, and an empty file has size 0.
    if (!file || typeof file === 'string' || !file.size) {
      return c.json({ error: { message: 'Missing required parameter - file' } }, 400)
    }
    const picture = Buffer.from(await file.arrayBuffer())
    // Decoded as a whole: a truncated photo has good metadata, but could never be shown.
    const isPicture = await sharp(picture)
      .resize(8)
      .toBuffer()
      .then(Boolean, () => false)
    if (!isPicture) return c.json({ error: { message: 'Invalid image file' } }, 400)

    const id = randomBytes(10).toString('hex')
    uploads.set(id, picture)
    const url = new URL(`/image/upload/${id}.jpg`, c.req.url)
    return c.json({ public_id: id, secure_url: url.href })
  })

  return app
}
