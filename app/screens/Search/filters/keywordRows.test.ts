/*
 * Checks which keyword rows a typed text yields and in what order, and how words are capitalized
 * for display. Only labels are compared in the table; the test after it also covers the name of a
 * guest's own keyword.
 */
import { capitalizeWords } from 'app/i18n/labels'
import { filterData } from './keywordRows'

const option = (name: string, display_name: string) => ({ name, display_name })
const candidates = [
  option('bar', 'Bar'),
  option('wine', 'Natural wine bar'),
  option('party', 'Party'),
  option('party', 'Party room'),
  option('parking', 'Street parking'),
]

// In the row with 'bar' already chosen, that candidate is left out, so no exact match remains and
// the 'Bar' expected first is the typed text, capitalized.
test.each([
  ['par', [], ['Par', 'Party', 'Street parking']],
  ['PARTY', [], ['Party']],
  ['bar', [], ['Bar', 'Natural wine bar']],
  ['wine', [], ['Natural wine bar']],
  ['bar', [option('bar', 'Bar')], ['Bar', 'Natural wine bar']],
  ['neon signs', [], ['Neon Signs']],
  ['Party ', [], ['Party']],
  ['winebar', [], ['Winebar', 'Natural wine bar']],
  ['Natural wíne-bar', [], ['Natural wine bar']],
  ['parties', [], ['Parties', 'Party']],
  ['  ', [], []],
])('"%s", chosen %j, finds %j', (typed, chosen, labels) => {
  const rows = filterData(candidates, typed, chosen)
  expect(rows.map(({ display_name }) => display_name)).toEqual(labels)
})

test('a keyword of the guest’s own keeps its spelling as a name', () => {
  expect(filterData(candidates, 'neon Signs ', [])).toEqual([option('neon Signs', 'Neon Signs')])
})

test('every word gets a capital, and no letter within a word', () => {
  expect(capitalizeWords("men's café/bar, salle à manger")).toBe("Men's Café/Bar, Salle À Manger")
  expect(capitalizeWords('décoration, école de danse')).toBe('Décoration, École De Danse')
})
