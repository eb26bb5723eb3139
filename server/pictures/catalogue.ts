import { readdirSync } from 'node:fs'

const names = readdirSync(__dirname)
  .filter((file) => file.endsWith('.jpg'))
  .map((file) => file.slice(0, -4))
  .sort((a, b) => a.localeCompare(b, 'en', { numeric: true }))

const ofKind = (kind: string) => names.filter((id) => new RegExp(`^${kind}-\\d+$`).test(id))
const events = ofKind('event')
const views = names.filter((id) => /-\d+-\d+$/.test(id))

/** A crop of a picture, in fractions of its width and height. */
export type PicturePart = { left: number; top: number; size: number }

const parts: Record<string, PicturePart> = {
  right: { left: 0.4, top: 0.25, size: 0.6 },
  left: { left: 0, top: 0.25, size: 0.6 },
  middle: { left: 0.2, top: 0.1, size: 0.6 },
}

/**
 * The picture ids of a photographed space like "house-2": its views, followed by crops of them, because there are
 * fewer views than photos of a listing. `turn` rotates the list, so that listings of the same space have different
 * covers.
 */
export function spacePictures(space: string, turn = 0) {
  const own = views.filter((id) => id.startsWith(`${space}-`))
  const pictures = [
    ...own,
    ...Object.keys(parts).flatMap((part) => own.map((id) => `${id}-${part}`)),
  ]
  const first = turn % pictures.length
  return [...pictures.slice(first), ...pictures.slice(0, first)]
}

const hash = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) >>> 0, 7)

/** The picture for an id, and the part of it to show. Unknown ids always get the same picture. */
export function pictureFor(id: string): { name: string; part?: PicturePart } {
  for (const [name, part] of Object.entries(parts)) {
    const whole = id.replace(`-${name}`, '')
    if (whole !== id && names.includes(whole)) return { name: whole, part }
  }
  // Portraits are generated from their id.
  if (/^portrait-\d+$/.test(id)) return { name: id }
  const choice = /^event-\d+$/.test(id) ? events : views
  return { name: names.includes(id) ? id : choice[hash(id) % choice.length] }
}
