/*
 * Builds photos, videos and damaged files in memory, runs the stripper on them, and checks that
 * the position is gone while the rest stays. Pictures come from sharp, which also decodes some of
 * the results; further metadata and boxes are put together byte by byte. The buffers are changed
 * in place, so a test that compares with the former state has to copy or inspect it before it
 * calls `strip`.
 */
import sharp from 'sharp'
import { stripGps } from './stripGps'

/** Strips the bytes in place, and returns how many of them were read. */
async function strip(bytes: Buffer) {
  let seen = 0
  await stripGps({
    size: bytes.length,
    async read(at, length) {
      // A copy, so that a change to the returned bytes reaches the buffer only through `write`.
      // `subarray` stops at the last byte, so a read there returns less.
      const part = new Uint8Array(bytes.subarray(at, at + length))
      seen += part.length
      return part
    },
    // `set` throws when the part reaches past the end, so a write outside of the file fails the
    // test.
    write: (at, part) => void bytes.set(part, at),
  })
  return seen
}

/**
 * Tag 0x8825 with its low byte first, as in the photos made here.
 */
const GPS_TAG = [0x25, 0x88]
/**
 * The 32-bit numerator 51, low byte first, and the first byte of its denominator 1.
 */
const LATITUDE = [51, 0, 0, 0, 1]
const ORIENTATION = [0x12, 0x01, 3, 0]
const kinds = ['jpeg', 'png', 'webp', 'avif', 'tiff'] as const

/** Appends a longer list of tags to the picture, and the GPS tags that its last entry points to. */
function addGps(tiff: Buffer) {
  const [list, end] = [tiff.readUInt32LE(4), tiff.length]
  const count = tiff.readUInt16LE(list)
  const entries = tiff.subarray(list + 2, list + 2 + count * 12)
  // The GPS list follows the new list: 2 bytes of count, the old entries, 12 bytes for the added
  // one and 4 for the offset of a next list. With 10 old entries that is `end` + 138.
  const place = end + 2 + entries.length + 12 + 4
  // Nothing before `end` moves, so offsets in the copied entries stay right.
  tiff.writeUInt32LE(end, 4)
  const numbers = (...values: number[]) => Buffer.from(new Uint32Array(values).buffer)
  const [length, one] = [count + 1, 1].map((value) => Buffer.from([value, 0]))
  // The fractions start at `place` + 18, behind 2 bytes of count, a 12-byte entry and 4 bytes for
  // the next list.
  const latitude = [one, Buffer.from([2, 0, 5, 0]), numbers(3, place + 18, 0, 51, 1, 30, 1, 26, 1)]
  const entry = [Buffer.from([...GPS_TAG, 4, 0]), numbers(1, place, 0)]
  return Buffer.concat([tiff, length, entries, ...entry, ...latitude])
}

async function takePhoto(kind: (typeof kinds)[number]) {
  const exif = { IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '51/1 30/1 26/1' } }
  const photo = await sharp({ create: { width: 40, height: 30, channels: 3, background: 'red' } })
    .withMetadata({ orientation: 6, exif })
    .toFormat(kind)
    .toBuffer()
  return kind === 'tiff' ? addGps(photo) : photo
}

test.each(kinds)('a %s no longer says where it was taken', async (kind) => {
  const photo = await takePhoto(kind)
  const findMetadata = () =>
    [LATITUDE, ORIENTATION].map((item) => photo.includes(Buffer.from(item)))
  // Without this look beforehand, a photo that never had the position would pass.
  expect(findMetadata()).toEqual([true, true])
  await strip(photo)
  expect(findMetadata()).toEqual([false, true])
})

test.each(kinds)(
  'a %s with an invalid offset for the position keeps everything else',
  async (kind) => {
    const photo = await takePhoto(kind)
    const show = async (bytes: Buffer) => {
      const { orientation } = await sharp(bytes).metadata()
      return [orientation, (await sharp(bytes).raw().toBuffer()).toString('base64')]
    }
    const { length } = photo
    const entry = photo.indexOf(Buffer.from(GPS_TAG))
    for (const place of [0, 4, 10, 60, length >> 1, length - 20, length, 2 ** 31, 2 ** 32 - 1]) {
      // Within the entry, the number of values is at 4 and the offset at 8.
      for (const field of [4, 8]) {
        const damaged = Buffer.from(photo)
        damaged.writeUInt32LE(place, entry + field)
        // Taken from the damaged copy, as the damage itself may change what sharp reads.
        const before = await show(damaged)
        await strip(damaged)
        expect(await show(damaged)).toEqual(before)
      }
    }
  },
)

/**
 * Big-endian, as JPEG, PNG and video boxes store their sizes.
 */
const number = (value: number, length = 4) => {
  const bytes = Buffer.alloc(length)
  bytes.writeUIntBE(value, 0, length)
  return bytes
}
const latin1 = (text: string) => Buffer.from(text, 'latin1')

const XMP = `http://ns.adobe.com/xap/1.0/\0<x:xmpmeta><rdf:Description exif:GPSLatitude="51,30.4N"
  drone-dji:GpsLongitude='-0.12' xmp:Rating="5"><exif:GPSMapDatum>WGS-84</exif:GPSMapDatum>
  <exif:GPSAltitude/><dc:title>Loft</dc:title></rdf:Description></x:xmpmeta>`

test('the XMP of drones and photo editors loses the position, too', async () => {
  const plain = await sharp({ create: { width: 900, height: 900, channels: 3, background: 'red' } })
    .jpeg({ quality: 100 })
    .toBuffer()
  // The size of a JPEG segment counts its own two bytes, but not the marker.
  const part = [number(0xffe1, 2), number(XMP.length + 2, 2), latin1(XMP)]
  const photo = Buffer.concat([plain.subarray(0, 2), ...part, plain.subarray(2)])
  const size = photo.length
  // The picture itself is not read.
  expect(await strip(photo)).toBeLessThan(XMP.length + 200)
  const text = photo.toString('latin1')
  expect(text).not.toMatch(/GPS|51,30|0\.12|WGS/i)
  expect(text).toMatch(/xmp:Rating="5">\s+<dc:title>Loft</)
  expect([photo.length, (await sharp(photo).metadata()).width]).toEqual([size, 900])
})

test('metadata that older programs have compressed or misnamed lose it, too', async () => {
  // A PNG chunk's length counts only the text, not the four-letter name or the checksum.
  const part = (name: string, text: string) => [number(text.length), latin1(name + text), number(0)]
  const png = Buffer.concat([
    latin1('\x89PNG\r\n\x1a\n'),
    ...part('zTXt', 'Raw profile type exif\0\0packed'),
    ...part('tEXt', 'Raw profile type icc\0color'),
    ...part('iTXt', 'XML:com.adobe.xmp\0\x01\0\0\0packed'),
  ])
  await strip(png)
  expect(png.toString('latin1')).not.toContain('packed')
  expect(png.toString('latin1')).toContain('tEXtRaw profile type icc\0color')

  // WebP stores sizes with the low byte first, unlike `number`.
  const size = Buffer.from(new Uint32Array([XMP.length]).buffer)
  const webp = Buffer.concat([latin1('RIFF????WEBPXMP\0'), size, latin1(XMP)])
  await strip(webp)
  expect(webp.toString('latin1')).not.toContain('51,30')
})

/**
 * The size includes the 8 bytes of size and name, so an empty box has size 8.
 */
const box = (name: string, ...content: Buffer[]) =>
  Buffer.concat([
    number(8 + content.reduce((sum, { length }) => sum + length, 0)),
    latin1(name),
    ...content,
  ])
/**
 * A number stands where a box has its name: the place of its key in `keys`, counted from 1. For
 * "Phone" the inner box has 21 bytes and the whole item 29.
 */
const item = (key: number, text: string) =>
  Buffer.concat([
    number(text.length + 24),
    number(key),
    box('data', number(1), number(0), latin1(text)),
  ])
const keyed = (name: string) => box('mdta', latin1(name))

test('a video keeps its length and all its boxes, but not the position', async () => {
  const place = '+37.7749-122.4194/'
  const film = Buffer.concat([
    box('ftyp', latin1('mp42')),
    box('mdat', Buffer.alloc(5000, place)),
    box(
      'moov',
      box('mvhd', Buffer.alloc(100, 7)),
      box(
        'udta',
        box('\xa9xyz', number(place.length, 2), number(0, 2), latin1(place)),
        box('name'),
      ),
      box('trak', box('udta', box('loci', Buffer.alloc(30, 'Oakland')))),
      box(
        'meta',
        box('hdlr', Buffer.alloc(25)),
        box(
          'keys',
          number(0),
          number(2),
          keyed('com.apple.quicktime.make'),
          keyed('com.apple.quicktime.location.ISO6709'),
        ),
        box('ilst', item(1, 'Phone'), item(2, place)),
      ),
    ),
  ])
  const before = Buffer.from(film)
  // Less than the 5000 bytes of `mdat`, so its content must be skipped. It repeats the same text,
  // which has to stay.
  expect(await strip(film)).toBeLessThan(1000)
  const index = film.indexOf('moov')
  expect(film.subarray(0, index)).toEqual(before.subarray(0, index))
  const text = film.toString('latin1', index)
  expect(text).not.toMatch(/37\.77|loci|Oakland/)
  expect(text).toContain('Phone')
  expect(text.length).toBe(before.length - index)
})

test('further pictures and the video of a motion photo lose the position, too', async () => {
  const blank = sharp({ create: { width: 300, height: 300, channels: 3, background: 'red' } })
  const plain = await blank.clone().jpeg().toBuffer()
  const exif = { IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '51/1 30/1 26/1' } }
  const second = await blank.withMetadata({ exif }).jpeg().toBuffer()
  // Both pictures end with ff d9, so only this list makes the search go on behind the first one.
  // Size 6 is two bytes of size and four of text.
  const list = Buffer.concat([number(0xffe2, 2), number(6, 2), latin1('MPF\0')])
  const first = Buffer.concat([plain.subarray(0, 2), list, plain.subarray(2)])
  const film = (name: string) =>
    Buffer.concat([
      box('ftyp', latin1('mp42')),
      box('moov', box('udta', box(name, latin1('+51.5')))),
    ])

  const pictures = Buffer.concat([first, second])
  await strip(pictures)
  expect(pictures.includes(Buffer.from(LATITUDE))).toBe(false)
  expect((await sharp(pictures.subarray(first.length)).metadata()).width).toBe(300)

  // There is no list here; the search starts because the file doesn't end with ff d9.
  const moving = Buffer.concat([plain, film('\xa9xyz')])
  await strip(moving)
  expect(moving.subarray(0, plain.length)).toEqual(plain)
  expect(moving.toString('latin1')).not.toContain('+51.5')

  // This film lies within a box, so it is reached through the boxes and not by a search for
  // "ftyp".
  const newer = Buffer.concat([box('ftyp', latin1('heic')), box('mpvd', film('\xa9xyz'))])
  await strip(newer)
  expect(newer.toString('latin1')).not.toContain('+51.5')
})

test('files of another kind stay as they are', async () => {
  const document = latin1('%PDF-1.7 exif:GPSLatitude="51"')
  await strip(document)
  expect(document.toString()).toContain('GPSLatitude')
  await strip(latin1(''))
  // The segment is cut off within its size. The missing byte counts as 0, which gives size 0 and
  // ends the walk.
  await strip(latin1('\xff\xd8\xff\xe1\x00'))
})
