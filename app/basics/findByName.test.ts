/*
 * Checks the ranking of partial matches and the choice of a whole name.
 */
import { findByName, findSameName } from './findByName'

const names = [
  'Kaffee',
  'Baby Shower',
  'Photo Shoot',
  'Fête',
  'Wi-Fi',
  'Küche',
  'Buffet',
  'Dîner d’équipe',
  'Podcastaufnahme',
]

// "Baby showers " matches nothing directly; its singular "babyshower" then finds the name.
test.each([
  // What contains the text as it was typed stays in front of "Fête".
  ['fe', ['Kaffee', 'Buffet', 'Fête']],
  ['Photoshoot ', ['Photo Shoot']],
  ["diner d'equipe", ['Dîner d’équipe']],
  ['wifi', ['Wi-Fi']],
  ['Kuche', ['Küche']],
  ['-', ['Wi-Fi']],
  ['Baby showers ', ['Baby Shower']],
  ['Taufe', []],
  ['🎉', []],
])('"%s" finds %j', (typed, found) =>
  expect(findByName(names, typed, (name) => name)).toEqual(found),
)

// "resume " picks the second item, as exact spelling beats order; "résume" matches neither
// exactly, so the first comparable one wins.
test.each([
  ['resume ', 'Resume'],
  ['RÉSUMÉ', 'Résumé'],
  ['résume', 'Résumé'],
  ['resum', undefined],
  ['🎉', '🎉'],
  ['🎈', undefined],
])('"%s" is the same as %j', (typed, same) =>
  expect(findSameName(['Résumé', 'Resume', '🎉'], typed, (name) => name)).toBe(same),
)
