import { blank, readLatin1, type MediaFile } from './mediaFile'

/** The position is in elements, <exif:GPSLatitude>…</exif:GPSLatitude>, or in attributes, exif:GPSLatitude="…". */
const gpsProperties =
  /<([\w-]+:GPS\w*)(?:\s[^<>]*)?(?:\/>|>[^<]*<\/\1>)|[\w-]+:GPS\w*\s*=\s*(?:"[^"<]*"|'[^'<]*')/gi

/** Removes the GPS position from XMP, which is XML. */
export async function stripGpsFromXmp(xmp: MediaFile) {
  const text = readLatin1(await xmp.read(0, xmp.size))
  for (const { 0: found, index } of text.matchAll(gpsProperties)) {
    blank(xmp, index, index + found.length, ' ')
  }
}
