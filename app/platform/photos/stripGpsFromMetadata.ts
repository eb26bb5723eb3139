import { partOf, readSigns, type MediaFile } from './mediaFile'
import { stripGpsFromExif } from './stripGpsFromExif'
import { stripGpsFromXmp } from './stripGpsFromXmp'

/** A name for the kind of notes may stand before them. */
const MAX_NAME = 40

/** Takes the position out of one part of a photo or film, should it hold notes of any kind. */
export async function dropFromNotes(part: MediaFile) {
  const start = readSigns(await part.read(0, MAX_NAME))
  const notes = start.search(/II\*\0|MM\0\*/)
  if (notes >= 0) await stripGpsFromExif(partOf(part, notes))
  else if (/adobe|<\?x|xmpmeta|rdf:RDF/.test(start)) await stripGpsFromXmp(part)
}
