import sharp from 'sharp'
import { dropPosition } from './dropPosition'

test.each(['jpeg', 'webp', 'avif'] as const)(
  'a %s no longer says where it was taken',
  async (kind) => {
    const exif = { IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '51/1 30/1 26/1' } }
    const photo = await sharp({ create: { width: 2, height: 2, channels: 3, background: 'red' } })
      .withMetadata({ orientation: 6, exif })
      .toFormat(kind)
      .toBuffer()
    expect(dropPosition(photo)).toBe(true)
    expect(dropPosition(photo)).toBe(false)
    // Which side is up.
    expect((await sharp(photo).metadata()).exif?.includes(Buffer.from([0x12, 0x01, 3, 0]))).toBe(
      true,
    )
  },
)
