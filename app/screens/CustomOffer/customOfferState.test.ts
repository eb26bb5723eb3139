import { parseNumberInput } from 'app/components/fields/parseNumberInput'
import { mergeListingAddons, resetGuestUpdate } from 'app/screens/UpdateBooking/updateBookingSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { initialAddon } from './addonForm'
import { buildCreateAddonPayload, toChargeRows } from './createAddonPayload'
import { buildCustomOfferPayload } from './customOfferPayload'
import {
  customOfferSlice,
  setHostRulesAcceptance,
  triggerHostRulesAcceptanceError,
} from './customOfferSlice'
import { validateAddon } from './validateAddon'

const bookingId = 'b1'
const { reducer } = customOfferSlice

const offer = {
  controlId: 'b1',
  customSubtotal: '120.50',
  numOfGuests: 3,
  schedule: [],
  customCleaningTotal: '40',
  selectedAddons: [
    { _id: 'dj', count: 0, unitCost: 5 },
    { _id: 'van', count: 0, unitCost: 6 },
    { _id: 'cook', count: 2, unitCost: 7 },
  ],
  initialQuoteAddOnsIds: ['van'],
  hostSsoId: 'host',
  guestSsoId: 'guest',
  explanation: '',
  cleaningIsActive: true,
  policyAccepted: true,
  customGratuityPercent: 0,
  prepaidMenuAddOns: [{ id: 'menu', customPrice: '30', name: 'Menu' }],
}

test('an offer sends its changes, and removes add-ons that the booking had', () => {
  const { items, ...body } = buildCustomOfferPayload(offer)
  expect(body).toEqual({
    control_id: 'b1',
    host_sso_id: 'host',
    guest_sso_id: 'guest',
    type: 'OFFER',
  })
  const charge = { apply_to: 'both_subtotals' }
  expect(items).toEqual([
    {
      type: 'BOOKING',
      info: {
        booking_id: 'b1',
        custom_subtotal_amount: 120.5,
        number_of_guests: 3,
        schedule: [],
        addtl_charge_lis: [
          {
            index: 0,
            update: {
              ...charge,
              apply_as: 'FLAT_RATE',
              charge_amount: 40,
              charge_str: 'Cleaning',
              type: 'CLEANING_FEE',
              value: 40,
            },
          },
        ],
      },
    },
    { type: 'ITEM', info: { count: 0, custom_price: 6, item_id: 'van' } },
    { type: 'ITEM', info: { count: 2, custom_price: 7, item_id: 'cook' } },
    { type: 'ITEM', info: { count: 1, custom_price: 30, item_id: 'menu' } },
  ])
  const withGratuity = { ...offer, customGratuityPercent: '15', hostSEPRequired: true }
  expect(buildCustomOfferPayload(withGratuity).items[0].info).toMatchObject({
    host_social_events_policy_accepted: true,
    addtl_charge_lis: [{ update: { ...charge, type: 'GRATUITY', value: 15 } }],
  })
  const plain = buildCustomOfferPayload({ ...offer, cleaningIsActive: false }).items[0].info
  expect(plain).not.toHaveProperty('addtl_charge_lis')
})

test('an offer prices the prepaid menu only with full service', () => {
  const listingAddOns = addOnsConverter([
    { _id: 'menu', label: 'Menu', type: 'included', category: 'food_drinks', unit_cost: 9 },
    { _id: 'other', type: 'included' },
    { _id: 'wine', category: 'food_drinks' },
  ])
  const merge = (mergePrepaidAddOns: boolean) =>
    mergeListingAddons({ bookingId, listingAddOns, mergePrepaidAddOns })
  expect(reducer(undefined, merge(false)).prepaidMenuAddOns).toEqual([])
  const merged = reducer(undefined, merge(true))
  expect(merged.prepaidMenuAddOns).toEqual([{ id: 'menu', customPrice: 9, name: 'Menu' }])
  expect(reducer(merged, resetGuestUpdate({ bookingId })).prepaidMenuAddOns).toEqual([])
})

test("only accepting the host's rules clears the reminder", () => {
  const reminded = reducer(undefined, triggerHostRulesAcceptanceError({ bookingId }))
  const isShown = (accepted: boolean) =>
    reducer(reminded, setHostRulesAcceptance({ bookingId, isAccepted: accepted }))
      .hostRulesAcceptanceError
  expect([isShown(false), isShown(true)]).toEqual([true, false])
})

const form = { ...initialAddon, spaceId: 's', currencySymbol: '£', ssoId: 'me' }

test('rates are entered in percent and sent as exact fractions', () => {
  const taxes = [
    { name: 'VAT', percent: '8.25' },
    { name: 'City', percent: 14 },
  ]
  const fees = [
    { name: 'Set-up', unit: true, amount: '12.5' },
    { name: 'Service', unit: false, amount: 10 },
  ]
  const body = buildCreateAddonPayload({ ...form, taxes, fees })
  expect(body.additional_charges).toEqual([
    { charge_type: 'tax', charge_unit: '%', label: 'VAT', amount: 0.0825 },
    { charge_type: 'tax', charge_unit: '%', label: 'City', amount: 0.14 },
    { charge_type: 'fee', charge_unit: '£', label: 'Set-up', amount: 12.5 },
    { charge_type: 'fee', charge_unit: '%', label: 'Service', amount: 0.1 },
  ])
  expect(toChargeRows([...body.additional_charges, { charge_type: 'other' }])).toEqual({
    taxes: [{ name: 'VAT', percent: 8.25 }, taxes[1]],
    fees: [{ ...fees[0], amount: 12.5 }, fees[1]],
  })
  expect(JSON.parse(JSON.stringify(body))).not.toHaveProperty('category')
  expect(body).not.toHaveProperty('count')
  expect(buildCreateAddonPayload({ ...form, maxQuantity: 4, imageId: 'i' })).toMatchObject({
    count: 4,
    image_ids: ['i'],
  })
})

const complete = {
  ...initialAddon,
  category: { id: 'staff' },
  subCategory: { id: 'dj' },
  itemName: 'A good DJ',
  description: 'Plays all night',
  price: 50,
  maxQuantity: 1,
}

test('the form names each field that is missing', () => {
  const { taxes: _taxes, fees: _fees, hasErrors, ...flags } = validateAddon(initialAddon)
  const wrong = Object.entries(flags).flatMap(([name, isWrong]) => (isWrong ? name : []))
  expect(hasErrors).toBe(true)
  expect(wrong.join(' ')).toBe('category subcategory price itemName description quantity')
  expect(validateAddon(complete).hasErrors).toBe(false)
  expect(validateAddon({ ...complete, price: -1 }).price).toBe(true)
  const taxes = [{ name: 'VAT', percent: 5 }]
  expect(validateAddon({ ...complete, taxes }, true).hasErrors).toBe(true)
})

test.each([
  ['tax', '34.99', '35'],
  ['tax', 0, '-1'],
  ['tax', '1', ''],
  ['percentage fee', 49.5, 50],
  ['percentage fee', '0', 'ten'],
  ['money fee', 99999, '99999.01'],
  ['money fee', '0', -1],
])('a %s may be %s and not %s', (kind, good, bad) => {
  const isWrong = (amount: number | string) =>
    validateAddon({
      ...complete,
      taxes: kind === 'tax' ? [{ name: 'x', percent: amount }] : [],
      fees: kind === 'tax' ? [] : [{ name: 'x', unit: kind === 'money fee', amount }],
    }).hasErrors
  expect([isWrong(good), isWrong(bad)]).toEqual([false, true])
})

test.each([
  ['', 0],
  [' 12.5 ', 12.5],
  ['.5', 0.5],
  ['12,50', 12.5],
  ['1,250', 1250],
  ['$1,250.50', 1250.5],
  ['1.250', undefined],
  ['1.2.3', undefined],
  ['- 5', undefined],
  ['10–20', undefined],
  ['$20 / $25', undefined],
  ['— 5', 5],
  ['5-', 5],
])('"%s" is parsed as %s', (text, number) => {
  expect(parseNumberInput(text)).toBe(number)
})
