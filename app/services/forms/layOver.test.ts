/*
 * Checks that `layOver` applies the user's changes, nested ones included, to a record that has
 * changed meanwhile.
 */
import { layOver } from './layOver'

const began = { name: 'Weekend', rate: 150, times: { from: 9, to: 17 }, days: [6, 7] }

test('of what another device has changed meanwhile only what was touched here is replaced', () => {
  const now = { name: 'Weekend', rate: 220, times: { from: 10, to: 18 }, days: [7], isOn: true }
  const typed = { ...began, name: 'Saturdays', times: { from: 9, to: 20 } }
  expect(layOver(now, began, typed)).toEqual({
    name: 'Saturdays',
    rate: 220,
    times: { from: 10, to: 20 },
    days: [7],
    isOn: true,
  })
  // `{}` has no `times` to merge into, so the typed one is taken whole, with its unchanged `from`.
  expect(layOver({}, began, typed)).toEqual({ name: 'Saturdays', times: { from: 9, to: 20 } })
  expect(layOver(now, began, began)).toBe(now)
  expect(layOver(now, began, { days: [] })).toEqual({ ...now, days: [] })
})
