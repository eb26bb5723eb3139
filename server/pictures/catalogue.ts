import { readdirSync } from 'node:fs'

const names = readdirSync(__dirname)
  .filter((file) => file.endsWith('.jpg'))
  .map((file) => file.slice(0, -4))
  .sort((a, b) => a.localeCompare(b, 'en', { numeric: true }))

/** Without its last numbers: "loft-2-1" and "loft-1-3" are both of "loft". */
const kindOf = (id: string) => id.replace(/(-\d+)+$/, '')

/** The pictures of each space by kind, the cover first: `spacePictures.loft[1]` is the second loft. */
export const spacePictures: Record<string, string[][]> = {}
for (const name of names.filter((id) => /-\d+-\d+$/.test(id))) {
  const spaces = (spacePictures[kindOf(name)] ??= [])
  const space = name.replace(/\d+$/, '')
  const views = spaces.find(([cover]) => cover.startsWith(space))
  if (views) views.push(name)
  else spaces.push([name])
}

const ofKind = (kind: string) => names.filter((id) => new RegExp(`^${kind}-\\d+$`).test(id))
export const portraits = ofKind('portrait')
export const eventPictures = ofKind('event')

const hash = (text: string) =>
  [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) >>> 0, 7)

/**
 * The picture that stands for an id, always the same one. More spaces are listed than were
 * photographed: a ninth loft shows one of the others, beginning with another view. A listing
 * with more pictures than its space has views goes on with others of the kind.
 */
export function pictureFor(id: string) {
  if (names.includes(id)) return id
  const kind = kindOf(id)
  const spaces = spacePictures[kind]
  if (spaces) {
    const [space, view] = id.match(/\d+/g)?.map((number) => Math.max(0, Number(number) - 1)) ?? [0]
    const own = spaces[space % spaces.length]
    const views = [...own, ...spaces.filter((other) => other !== own).flat()]
    return views[(Math.floor(space / spaces.length) + (view ?? 0)) % views.length]
  }
  const choice =
    { portrait: portraits, event: eventPictures }[kind] ?? Object.values(spacePictures).flat(2)
  return choice[hash(id) % choice.length]
}
