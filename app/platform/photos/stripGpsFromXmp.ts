import { blank, readSigns, type MediaFile } from './mediaFile'

/** Drones and photo editors note it once more, as <exif:GPSLatitude>…</exif:GPSLatitude> or GPSLatitude="…". */
const writtenPosition =
  /<([\w-]+:GPS\w*)(?:\s[^<>]*)?(?:\/>|>[^<]*<\/\1>)|[\w-]+:GPS\w*\s*=\s*(?:"[^"<]*"|'[^'<]*')/gi

/** Takes the position out of notes that are written in words. */
export async function stripGpsFromXmp(notes: MediaFile) {
  const text = readSigns(await notes.read(0, notes.size))
  for (const { 0: found, index } of text.matchAll(writtenPosition)) {
    blank(notes, index, index + found.length, ' ')
  }
}
