import { UseType } from 'app/records/listings/useTypes'
import { changeCustomAmenity, isRequired, toggleAmenity } from './about/amenities'
import { getOfferedAmenities } from './about/amenitiesSlice'
import { validateBrandName } from './about/brandName'
import { fields, type FieldKey, type FieldValue } from './fields'
import { newRate } from './pricing/calendarRateForm'

type Case<Key extends FieldKey = FieldKey> = [
  field: Key,
  valid: FieldValue<Key>[],
  invalid: FieldValue<Key>[],
]
const toCase = <Key extends FieldKey>(...fieldCase: Case<Key>) => fieldCase as unknown as Case

const fee = (amount: string) => ({ isCharged: true, amount })
const size = (text: string) => ({ units: 'sqft' as const, text })
const rate = (amount: string) => ({ priceId: '1', currency: 'USD', amount })
const weekend = (hourlyRate: string) => ({
  ...newRate,
  title: 'Weekend',
  days: [6, 7],
  hourlyRate,
})
const parking = (description: string) => ({ isThere: true, types: [], description })
const lighting = (lighting_description: string) => ({
  has_natural_light: null,
  can_block_out_light: null,
  lighting_description,
})
const furniture = (can_move_furniture: boolean, furniture_move_description: string) => ({
  requires_production_insurance: null,
  insurance_requirement_description: null,
  can_move_furniture,
  furniture_move_description,
  can_use_smoke_machines: false,
  nudity_allowed: false,
})

test.each([
  toCase('title', [' Loft '], ['', '  ']),
  toCase('brand', ['', 'x'.repeat(80), 'Studio #1 ™'], ['a', 'x'.repeat(81), '🎉', 'I ❤️ lofts']),
  toCase('maximum_guests', ['1', '999', '1,200'], [' ', '1.200', '0', '-2', '2.5']),
  toCase('size', [size('1200'), size('92.5'), size('0')], [size(''), size('1.200'), size('-3')]),
  toCase('minimum_Hours', ['1', '12', '2.5', ' 3 '], ['', '0', '13', 'three']),
  toCase(
    'parking',
    [parking(` ${'x'.repeat(35)} `)],
    [parking(''), parking(` ${'x'.repeat(34)} `)],
  ),
  toCase('parking', [{ ...parking(''), isThere: false }], []),
  toCase(
    'faq_lighting',
    [lighting(''), lighting('x'.repeat(35))],
    [lighting(' '), lighting('x'.repeat(34))],
  ),
  toCase(
    'faq_production_rules',
    [furniture(false, 'x'), furniture(true, '')],
    [furniture(true, 'x')],
  ),
  toCase(
    'hourly_rate',
    [rate('0'), rate('99000')],
    [rate(''), rate(' '), rate('99000.5'), rate('4x'), rate('1e3'), rate('-50')],
  ),
  toCase(
    'cleaning_fee',
    [fee('0.5'), { isCharged: false, amount: '' }],
    [fee(''), fee('0'), fee('x'), fee('Infinity')],
  ),
  toCase('discounts', ['', '0', '12.5', '15 %', '100'], ['150', '-5', 'ten']),
  toCase('calendar_pricing', [weekend('0'), weekend('99.5')], [weekend(''), weekend('-50')]),
])('%s is validated', (field, valid, invalid) => {
  const validate = fields[field].validate as (value: unknown) => string
  expect(valid.map(validate)).toEqual(valid.map(() => ''))
  expect(invalid.filter((value) => !validate(value))).toEqual([])
})

test('an invalid brand name has an error message for its reason', () => {
  expect(['a', '⚡', '🎉 lofts'].map(validateBrandName)).toEqual([
    'about.brand.length_error',
    'about.brand.length_error',
    'about.brand.emoji_error',
  ])
})

test('some amenities are required for a meeting listing', () => {
  const named = (id: string, name = id) => ({ id, name })
  const offsite = [named('View'), named('WiFi', 'Internet'), named('Chairs'), named('Coffee')]
  const offered = getOfferedAmenities({ offsite, events: [named('Bar')] }, UseType.Meeting)
  expect(offered.map(({ id }) => [id, isRequired(UseType.Meeting, id)])).toEqual([
    ['Chairs', true],
    ['Coffee', false],
    ['WiFi', true],
    ['View', false],
  ])
})

test('catalogue amenities are toggled by name, and custom ones are replaced', () => {
  const wifi = { _id: 'w1', name: 'WiFi' }
  const sauna = { _id: 's1', name: 'Sauna' }
  const names = (amenities: { name: string }[]) => amenities.map(({ name }) => name)
  const without = toggleAmenity([wifi, sauna], 'WiFi')
  expect(without).toEqual([sauna])
  // An amenity that was taken away and added again is new to the server.
  expect(toggleAmenity(without, 'WiFi')[1]._id).not.toBe('w1')

  const change = (amenityId?: string, name?: string) =>
    changeCustomAmenity([sauna, wifi], { listingId: '1', amenityId, name })
  expect(names(change('s1', 'Steam bath'))).toEqual(['Steam bath', 'WiFi'])
  expect(names(change(undefined, 'Piano'))).toEqual(['Sauna', 'WiFi', 'Piano'])
  expect(change('s1')).toEqual([wifi])
})
