import { partOf, readLatin1, type MediaFile } from './mediaFile'
import { stripGpsFromExif } from './stripGpsFromExif'
import { stripGpsFromXmp } from './stripGpsFromXmp'

/** A name of the format may precede the metadata. */
const MAX_PREFIX = 40

/** Removes the GPS position from a part of a file, if that contains EXIF or XMP. */
export async function stripGpsFromMetadata(part: MediaFile) {
  const start = readLatin1(await part.read(0, MAX_PREFIX))
  const exifStart = start.search(/II\*\0|MM\0\*/)
  if (exifStart >= 0) await stripGpsFromExif(partOf(part, exifStart))
  else if (/adobe|<\?x|xmpmeta|rdf:RDF/.test(start)) await stripGpsFromXmp(part)
}
