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

/** What Theo and Inés have, by the place among the spaces of their city. */
const known: Record<string, { id: string; places: number[] } | undefined> = {
  'San Francisco': { id: 'host-1', places: [0, 1, 2, 7, 42, 77] },
  Sydney: { id: 'host-2', places: [13, 24, 35] },
}

/** Whose a space is: everybody has a handful, and all of them in one city. */
export function ownerOf(title: string, city: number, place: number, count: number) {
  const { id, places } = known[title] ?? {}
  if (id && places?.includes(place)) return id
  return `host-${3 + city * MAX_PER_CITY + (place % (count / SPACES_PER_HOST))}`
}

/** One of those whom only their spaces tell about. Women have even numbers, as the portraits do. */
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
