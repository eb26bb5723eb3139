import { person } from './person'

const SPACES_PER_HOST = 6
const MAX_PER_CITY = 40

const women =
  'Clara Mei Fatima Zoe Ingrid Noor Lucía Abigail Keiko Rosa Hannah Leila Camille Ivy Marta Yara Freya Simone Anika Paula'.split(
    ' ',
  )
const men =
  'Marco Daniel Kofi Henrik Tomás Arjun Felix Omar Lukas Rafael Jun Patrick Emil Mateo Victor Hugo Idris Stefan Caleb'.split(
    ' ',
  )
const lastNames =
  'Abbott Bauer Castillo Dubois Ellison Fischer Grant Haddad Ito Jensen Keller Lowe Moreau Nakamura Ortega Park Quinn Rossi Sato Torres Usman Varga Whitman'.split(
    ' ',
  )

/** The spaces of Theo and Inés, by their index among the spaces of the city. */
const known: Record<string, { id: string; places: number[] } | undefined> = {
  'San Francisco': { id: 'host-1', places: [0, 1, 2, 7, 42, 77] },
  Sydney: { id: 'host-2', places: [13, 24, 35] },
}

/** The owner of a space. Each host has a few spaces, all in one city. */
export function ownerOf(title: string, city: number, place: number, count: number) {
  const { id, places } = known[title] ?? {}
  if (id && places?.includes(place)) return id
  return `host-${3 + city * MAX_PER_CITY + (place % (count / SPACES_PER_HOST))}`
}

/** A generated host. Even numbers are women, as with the portraits. */
export function createHost(id: string) {
  const number = Number(id.replace('host-', ''))
  const names = number % 2 === 0 ? women : men
  const first = names[Math.floor(number / 2) % names.length]
  const last = lastNames[(number * 7) % lastNames.length]
  return person(id, first, last, {
    is_host: true,
    email: `${id}@example.com`,
    avatar_url: `portrait-${number + 20}`,
  })
}
