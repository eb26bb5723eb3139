import type { UnknownAction } from '@reduxjs/toolkit'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { withDefaults } from 'app/services/forms/defaults'
import {
  addPricingTier as add,
  attendeePricingReducer,
  initAttendeePricing,
  removePricingTier as remove,
  setMaxGuestsValue,
  setTierMin,
  setTierPrice,
} from './attendeePricingSlice'
import {
  toTierRows,
  getPickerValues,
  readAttendeePricing,
  defaultPricing,
} from './editedAttendeePricing'

type Limits = [min: number, max: number][]

const start = (ranges: Limits, maxGuests = '10') =>
  initAttendeePricing({
    maxGuests,
    tiers: ranges.map(([min], index) => ({ min, price: index ? String(index * 10) : 'N/A' })),
  })

/** Tiers that the server may have stored: a tier for one attendee count, one without a price, and equal prices. */
const stored = (number_guests = 10) => {
  const tiers = [
    { min: 1, max: 5, value: 0 },
    { min: 6, max: 6, value: 0 },
    { min: 7, max: 9, value: 20 },
    { min: 10, max: 10, value: 20 },
  ]
  const listing = { number_guests, attendee_pricing: { tiers } } as ListingDetails
  return initAttendeePricing(withDefaults(readAttendeePricing(listing), defaultPricing))
}

const after = (...actions: UnknownAction[]) =>
  actions.reduce(attendeePricingReducer, { maxGuests: '', tiers: [] })

/** "3–5 !" is a tier whose range is marked as invalid, "3–5 $" one whose price is. */
const shown = (...actions: UnknownAction[]) =>
  toTierRows(after(...actions))
    .map(
      ({ min, max, isMinValid, isPriceValid }) =>
        `${min}–${max}${isMinValid ? '' : ' !'}${isPriceValid ? '' : ' $'}`,
    )
    .join(', ')

const one = start([[1, 10]])
const three = start([
  [1, 2],
  [3, 5],
  [6, 10],
])

test.each<[string, UnknownAction[], string]>([
  ['a new tier', [one, add()], '1–2, 3–10 $'],
  ['a new tier with a price', [one, add(), setTierPrice({ index: 1, price: '5' })], '1–2, 3–10'],
  ['a tier beyond the guest limit', [start([[9, 10]]), add()], '9–10, 11–10 ! $'],
  ['a removed middle tier', [three, remove(1)], '1–5, 6–10'],
  ['a removed last tier', [three, remove(2)], '1–2, 3–10'],
  ['the first tier, which stays', [three, remove(0)], '1–2, 3–5, 6–10'],
  ['a later start', [three, setTierMin({ index: 1, min: 7 })], '1–6, 7–5 !, 6–10'],
  ['two equal prices', [three, setTierPrice({ index: 1, price: '20' })], '1–2, 3–5 $, 6–10 $'],
  [
    'a removed tier with a duplicate price',
    [three, setTierPrice({ index: 1, price: '20' }), remove(2)],
    '1–2, 3–10',
  ],
  ['a higher limit', [three, setMaxGuestsValue('12')], '1–2, 3–5, 6–12'],
  [
    'a limit above tiers that lay beyond it',
    [start([[9, 10]]), add(), add(), setMaxGuestsValue('20')],
    '9–10, 11–12 $, 13–20 $',
  ],
  ['a limit below the last tier', [three, setMaxGuestsValue('6')], '1–2, 3–5, 6–6 !'],
  [
    'a limit that was lowered elsewhere',
    [
      start(
        [
          [1, 5],
          [6, 10],
        ],
        '4',
      ),
    ],
    '1–5, 6–4 !',
  ],
  ['what the server has accepted', [stored()], '1–5, 6–6, 7–9, 10–10'],
  ['the same with fewer guests', [stored(9)], '1–5, 6–6, 7–9, 10–9 !'],
  ['the same without the last tier', [stored(), remove(3)], '1–5, 6–6, 7–10'],
  [
    'the same with another start',
    [stored(), setTierMin({ index: 2, min: 9 })],
    '1–5, 6–8, 9–9 !, 10–10',
  ],
  [
    'the same with another price',
    [stored(), setTierPrice({ index: 3, price: '30' })],
    '1–5, 6–6 $, 7–9, 10–10',
  ],
])('%s', (_, actions, tiers) => {
  expect(shown(...actions)).toBe(tiers)
})

test.each([
  ['6', ['3', '4', '5']],
  ['3', []],
  ['1', ['3', '2']],
  ['', ['3', '2', '1']],
])('a limit of "%s" guests lets a tier begin at %j', (limit, values) => {
  expect(getPickerValues(limit)).toEqual(values)
})

test('a typo in the limit does not make an endless list', () => {
  const values = getPickerValues('1000000000')
  expect(values.length).toBeLessThan(10_000)
  expect(values).toEqual(expect.arrayContaining(['999', '1010', '10100']))
})
