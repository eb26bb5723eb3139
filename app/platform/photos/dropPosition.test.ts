/*
 * Builds photos and films in memory, lets `dropPosition` edit them in place, and checks that the
 * place is gone while the rest stays. Whatever is compared afterwards must therefore be copied or
 * measured before the drop. The count of bytes read shows that large picture and film data is
 * skipped.
 */
import sharp from 'sharp'
import { dropPosition } from './dropPosition'

/** Runs on the bytes themselves, and counts those that were read. */
async function drop(bytes: Buffer) {
  let seen = 0
  await dropPosition({
    size: bytes.length,
    async read(at, length) {
      // A copy, so that changes reach the file through `write` alone. Past the end of the file it
      // is shorter than asked for.
      const part = new Uint8Array(bytes.subarray(at, at + length))
      seen += part.length
      return part
    },
    write: (at, part) => void bytes.set(part, at),
  })
  return seen
}

/**
 * The tag 0x8825, which leads to the list with the position, lowest byte first.
 */
const PLACE = [0x25, 0x88]
/**
 * The beginning of the fraction 51/1: 51 in four bytes, then the first byte of 1.
 */
const LATITUDE = [51, 0, 0, 0, 1]
/**
 * The orientation's tag 0x0112 and its type 3. It must survive, or the photo would lie on its
 * side.
 */
const SIDE_UP = [0x12, 0x01, 3, 0]

test.each(['jpeg', 'png', 'webp', 'avif'] as const)(
  'a %s no longer says where it was taken',
  async (kind) => {
    const exif = { IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '51/1 30/1 26/1' } }
    const photo = await sharp({ create: { width: 2, height: 2, channels: 3, background: 'red' } })
      .withMetadata({ orientation: 6, exif })
      .toFormat(kind)
      .toBuffer()
    const hasNote = async (note: number[]) =>
      (await sharp(photo).metadata()).exif?.includes(Buffer.from(note))
    const findNotes = () => Promise.all([PLACE, LATITUDE, SIDE_UP].map(hasNote))
    // Without this check, a photo that never had the notes would pass the test too.
    expect(await findNotes()).toEqual([true, true, true])
    await drop(photo)
    expect(await findNotes()).toEqual([false, false, true])
  },
)

const number = (value: number, length = 4) => {
  const bytes = Buffer.alloc(length)
  bytes.writeUIntBE(value, 0, length)
  return bytes
}
const signs = (text: string) => Buffer.from(text, 'latin1')

const XMP = `http://ns.adobe.com/xap/1.0/\0<x:xmpmeta><rdf:Description exif:GPSLatitude="51,30.4N"
  drone-dji:GpsLongitude='-0.12' xmp:Rating="5"><exif:GPSMapDatum>WGS-84</exif:GPSMapDatum>
  <exif:GPSAltitude/><dc:title>Loft</dc:title></rdf:Description></x:xmpmeta>`

test('what a drone or a photo editor has written of the place is gone as well', async () => {
  const plain = await sharp({ create: { width: 900, height: 900, channels: 3, background: 'red' } })
    .jpeg({ quality: 100 })
    .toBuffer()
  // The length of a JPEG segment counts its own two bytes but not the marker, hence the 2 added.
  const part = [number(0xffe1, 2), number(XMP.length + 2, 2), signs(XMP)]
  // The segment goes right behind the two bytes with which a JPEG starts.
  const photo = Buffer.concat([plain.subarray(0, 2), ...part, plain.subarray(2)])
  const size = photo.length
  // The picture itself is not read.
  expect(await drop(photo)).toBeLessThan(XMP.length + 200)
  const text = photo.toString('latin1')
  expect(text).not.toMatch(/GPS|51,30|0\.12|WGS/i)
  // The notes between the rating and the title have become blanks, which `\s+` matches.
  expect(text).toMatch(/xmp:Rating="5">\s+<dc:title>Loft</)
  expect([photo.length, (await sharp(photo).metadata()).width]).toEqual([size, 900])
})

/**
 * The size counts its own four bytes and the four of the name: `ftyp` with "mp42" takes 12.
 */
const box = (name: string, ...content: Buffer[]) =>
  Buffer.concat([
    number(8 + content.reduce((sum, { length }) => sum + length, 0)),
    signs(name),
    ...content,
  ])
/**
 * The key's number stands where other boxes have their name, and counts from 1. The 24 are 8 bytes
 * for this head, 8 for that of `data` and 8 for its two numbers, so "Phone" makes 29.
 */
const note = (key: number, text: string) =>
  Buffer.concat([
    number(text.length + 24),
    number(key),
    box('data', number(1), number(0), signs(text)),
  ])
const keyed = (name: string) => box('mdta', signs(name))

test('a film keeps its length and all its boxes, but none that says where it was taken', async () => {
  const place = '+37.7749-122.4194/'
  const film = Buffer.concat([
    box('ftyp', signs('mp42')),
    box('mdat', Buffer.alloc(5000, place)),
    box(
      'moov',
      box('mvhd', Buffer.alloc(100, 7)),
      box('udta', box('\xa9xyz', number(place.length, 2), number(0, 2), signs(place)), box('name')),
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
        box('ilst', note(1, 'Phone'), note(2, place)),
      ),
    ),
  ])
  const before = Buffer.from(film)
  // `mdat` alone has 5000 bytes, so this fails if the film's content is read.
  expect(await drop(film)).toBeLessThan(1000)
  const index = film.indexOf('moov')
  // `mdat` is filled with the same coordinates, yet must stay as it is: only the boxes in `moov`
  // are changed.
  expect(film.subarray(0, index)).toEqual(before.subarray(0, index))
  const text = film.toString('latin1', index)
  expect(text).not.toMatch(/37\.77|loci|Oakland/)
  expect(text).toContain('Phone')
  expect(text.length).toBe(before.length - index)
})

test('neither does a second picture behind the first one, nor the film of a photo that moves', async () => {
  const blank = sharp({ create: { width: 300, height: 300, channels: 3, background: 'red' } })
  const plain = await blank.clone().jpeg().toBuffer()
  const exif = { IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '51/1 30/1 26/1' } }
  const second = await blank.withMetadata({ exif }).jpeg().toBuffer()
  // The length 6 is made up of its own two bytes and the four signs.
  const list = Buffer.concat([number(0xffe2, 2), number(6, 2), signs('MPF\0')])
  const first = Buffer.concat([plain.subarray(0, 2), list, plain.subarray(2)])
  const film = (name: string) =>
    Buffer.concat([box('ftyp', signs('mp42')), box('moov', box('udta', box(name, signs('+51.5'))))])

  const pictures = Buffer.concat([first, second])
  await drop(pictures)
  expect(pictures.includes(Buffer.from(LATITUDE))).toBe(false)
  // The second picture must still open from its old address, which it wouldn't if bytes had been
  // removed.
  expect((await sharp(pictures.subarray(first.length)).metadata()).width).toBe(300)

  const moving = Buffer.concat([plain, film('\xa9xyz')])
  await drop(moving)
  expect(moving.subarray(0, plain.length)).toEqual(plain)
  expect(moving.toString('latin1')).not.toContain('+51.5')

  const newer = Buffer.concat([box('ftyp', signs('heic')), box('mpvd', film('\xa9xyz'))])
  await drop(newer)
  expect(newer.toString('latin1')).not.toContain('+51.5')
})

test('files of another kind stay as they are', async () => {
  const document = signs('%PDF-1.7 exif:GPSLatitude="51"')
  await drop(document)
  expect(document.toString()).toContain('GPSLatitude')
  await drop(signs(''))
  // The file ends within the length of a segment. As with the empty one, the test is that nothing
  // throws.
  await drop(signs('\xff\xd8\xff\xe1\x00'))
})
