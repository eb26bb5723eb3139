import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { reducers } from 'app/store/reducers'
import type { RootState } from 'app/session/rootState'
import {
  changeCustomAmenityTitle,
  getAmenitiesListSuccess,
  setAmenities,
  setSelectedAmenity,
  updateAmenitiesList,
} from './about/amenitiesSlice'
import {
  selectAllAmenities,
  selectRequiredAmenities,
  selectSelectedCommonAmenities,
  selectSelectedCustomAmenities,
} from './about/amenitiesSelectors'
import {
  selectEditListingBrandNameValidityError,
  selectisEditListingBrandNameValid,
} from './about/brandName'
import { changeSize } from './about/sizeSlice'
import { changeTitle, updateBrandName } from './about/titleSlice'
import { setMessage } from './apiSlice'
import { clearEditListingFields } from './editListingActions'
import { selectEventFaqIsSubmitting, selectUnstoredEventFaq } from './editListingSelectors'
import { editListingListeners } from './editListingState'
import {
  changeNickname,
  changeSpace,
  clearNickname,
  submitChangeSpaceNickname,
  submitChangeSpaceNicknameSuccess,
} from './editSpaceNicknameSlice'
import {
  getEventFaqRequest,
  putEventFaqRequest,
  putEventFaqRequestFailure,
} from './faq/eventFaqSlice'
import { changeDescription as changeLighting } from './faq/lightingSlice'
import { changeDescription as changeParking } from './infoForGuests/parkingSlice'
import {
  changeHourlyRate as changeCalendarRate,
  getCalendarPricesSuccess,
} from './pricing/calendarPricingSlice'
import { changeAdditionalFee, initCleaningFee } from './pricing/cleaningFeeSlice'
import { changeHourlyRate } from './pricing/hourlyRateSlice'
import { changeMaximumGuests } from './rules/maximumGuestsSlice'
import { changeMinimumHours } from './rules/minimumHoursSlice'

function createStore() {
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (standard) => standard().concat(editListingListeners),
  })
  const read = <T>(selector: (state: RootState) => T) => selector(store.getState())
  return { dispatch: store.dispatch, read }
}

test('a closed editor forgets what was typed, but neither the catalogue nor what was sent', () => {
  const { dispatch, read } = createStore()
  const untouched = read(({ editListing }) => editListing)
  const catalogue = { events: [{ id: 'WiFi', name: 'WiFi' }] }
  const kept = [
    getAmenitiesListSuccess(catalogue),
    putEventFaqRequest({ tables: { quantity: 6 } }),
    setMessage('No'),
  ]
  const dropped = [
    changeTitle('Loft'),
    changeLighting('Dark'),
    changeMinimumHours('3'),
    initCleaningFee(25),
    setSelectedAmenity('WiFi'),
    changeCustomAmenityTitle({ title: 'Sauna' }),
    getCalendarPricesSuccess({ prices: [], pricesByGroup: [{ group_id: '1' }] }),
  ]
  for (const action of [...kept, ...dropped, clearEditListingFields()]) dispatch(action)

  const { about, ...others } = read(({ editListing }) => editListing)
  expect(others).toEqual({
    ...untouched,
    about: undefined,
    api: { isLoading: false, message: 'No' },
  })
  expect(about).toEqual({
    ...untouched.about,
    amenities: { ...untouched.about.amenities, amenitiesList: catalogue },
    eventFaq: {
      ...untouched.about.eventFaq,
      eventFaq: { tables: { quantity: 6 } },
      waiting: [{ tables: { quantity: 6 } }],
    },
  })
})

test('answers that were refused for one space are not kept for the next', () => {
  const { dispatch, read } = createStore()
  dispatch(getEventFaqRequest('a'))
  for (const quantity of [1, 2]) dispatch(putEventFaqRequest({ tables: { quantity } }))
  dispatch(putEventFaqRequest({ chairs: { quantity: 3 } }))
  dispatch(putEventFaqRequestFailure())
  dispatch(putEventFaqRequestFailure())
  expect(read(selectUnstoredEventFaq)).toEqual({ tables: { quantity: 2 } })
  dispatch(getEventFaqRequest('b'))
  // The last one fails when the host has gone on.
  dispatch(putEventFaqRequestFailure())
  expect(read(selectUnstoredEventFaq)).toEqual({})
  expect(read(selectEventFaqIsSubmitting)).toBe(false)
})

type Edited = RootState['editListing']

type Field = {
  change: (text: string) => UnknownAction
  select: (state: Edited) => object
  valid: string[]
  invalid: string[]
}
const fields: Record<string, Field> = {
  title: {
    change: changeTitle,
    select: ({ about }) => about.title.title,
    valid: [' Loft '],
    invalid: ['', '  '],
  },
  'maximum of guests': {
    change: changeMaximumGuests,
    select: ({ rules }) => rules.maximumGuests.maximumGuests,
    valid: ['0', '999', '1,200'],
    invalid: [' ', '1.200'],
  },
  size: {
    change: (size) => changeSize({ size, units: 'sqft' }),
    select: ({ about }) => about.size.size,
    valid: ['1200', '92.5'],
    invalid: ['', '1.200'],
  },
  'minimum of hours': {
    change: changeMinimumHours,
    select: ({ rules }) => rules.minimumHours.minimumHours,
    valid: ['1', '12', '2.5', ' 3 '],
    invalid: ['', '0', '13', 'three'],
  },
  'parking description': {
    change: changeParking,
    select: ({ infoForGuests }) => infoForGuests.parking.description,
    valid: [` ${'x'.repeat(35)} `],
    invalid: ['', ` ${'x'.repeat(34)} `],
  },
  'lighting description': {
    change: changeLighting,
    select: ({ about }) => about.faq.lighting.description,
    valid: ['', 'x'.repeat(35)],
    invalid: [' ', 'x'.repeat(34)],
  },
  'hourly rate': {
    change: (value) => changeHourlyRate({ value }),
    select: ({ pricing }) => pricing.hourlyRate.hourlyRate,
    valid: ['0', '99000'],
    invalid: ['', ' ', '99000.5', '4x'],
  },
  'calendar rate': {
    change: changeCalendarRate,
    select: ({ pricing }) => pricing.calendarPricing.hourlyRate,
    valid: ['150', '12.5', '1,500'],
    invalid: ['', ' ', '1,5,00'],
  },
  'cleaning fee': {
    change: changeAdditionalFee,
    select: ({ pricing }) => pricing.cleaningFee.additionalFee,
    valid: ['0.5'],
    invalid: ['', '0', 'x'],
  },
}

test.each(Object.entries(fields))('the %s tells whether it can be saved', (_, field) => {
  const { dispatch, read } = createStore()
  const check = (value: string, isValid: boolean) => {
    dispatch(field.change(value))
    expect(read(({ editListing }) => field.select(editListing))).toMatchObject({ value, isValid })
  }
  for (const text of field.valid) check(text, true)
  for (const text of field.invalid) check(text, false)
})

const lengthError = 'Brand name must be between 2-80 characters.'
const emojiError = 'Brand name cannot include an emoji.'

test.each([
  ['', ''],
  ['a', lengthError],
  ['⚡', lengthError],
  ['x'.repeat(80), ''],
  ['x'.repeat(81), lengthError],
  ['🎉', emojiError],
  ['I ❤️ lofts', emojiError],
  ['Studio #1 ™', ''],
])('the brand name "%s" gives the error "%s"', (name, error) => {
  const { dispatch, read } = createStore()
  dispatch(updateBrandName(name))
  expect(read(selectEditListingBrandNameValidityError)).toBe(error)
  expect(read(selectisEditListingBrandNameValid)).toBe(!error)
})

test('a meeting listing keeps its required amenities apart from the others and the custom ones', () => {
  const { dispatch, read } = createStore()
  const named = (id: string, name = id) => ({ id, name })
  const offsite = [named('View'), named('WiFi', 'Internet'), named('Chairs'), named('Coffee')]
  dispatch(getListingSuccess({ ...DEFAULT_LISTING, use_type: 'Off-Site' }))
  dispatch(getAmenitiesListSuccess({ offsite }))
  dispatch(updateAmenitiesList('Off-Site'))
  const ids = (options: { key: string }[]) => options.map(({ key }) => key)
  expect(ids(read(selectRequiredAmenities))).toEqual(['Chairs', 'WiFi'])
  expect(ids(read(selectAllAmenities))).toEqual(['Coffee', 'View'])

  const sauna = { _id: 's1', name: 'Sauna' }
  dispatch(setAmenities([{ _id: 'w1', name: 'WiFi' }, sauna, { _id: 'v1', name: 'View' }]))
  for (const id of ['View', 'Coffee', 'WiFi', 'WiFi']) dispatch(setSelectedAmenity(id))
  expect(read(selectSelectedCustomAmenities)).toEqual([sauna])
  const common = read(selectSelectedCommonAmenities)
  expect(common.map(({ name }) => name)).toEqual(['Coffee', 'WiFi'])
  // An amenity that was taken away and added again is new to the server.
  expect(common[1]._id).not.toBe('w1')
})

test('a nickname can be saved once the host has typed one', () => {
  const { dispatch, read } = createStore()
  const canSubmit = () => read((state) => state.editSpaceNickname.enableSubmitting)
  dispatch(changeSpace({ nickname: 'Attic', spaceId: '1' }))
  expect(canSubmit()).toBe(false)
  dispatch(changeNickname(' '))
  expect(canSubmit()).toBe(true)
  dispatch(changeNickname(''))
  expect(canSubmit()).toBe(false)
  // Shortened, but not enough.
  dispatch(changeNickname('x'.repeat(25)))
  expect(canSubmit()).toBe(false)
  dispatch(changeNickname('x'.repeat(24)))
  expect(canSubmit()).toBe(true)
})

test('a nickname that could not be stored is offered again, for its own space', () => {
  const { dispatch, read } = createStore()
  const open = (spaceId: string) => {
    dispatch(changeSpace({ nickname: 'Stored', spaceId }))
    return read((state) => state.editSpaceNickname)
  }
  open('1')
  dispatch(changeNickname('Attic'))
  dispatch(submitChangeSpaceNickname())
  dispatch(clearNickname())
  expect(open('2')).toMatchObject({ nickname: 'Stored', enableSubmitting: false })
  expect(open('1')).toMatchObject({ nickname: 'Attic', enableSubmitting: true })
  dispatch(submitChangeSpaceNicknameSuccess())
  expect(open('1')).toMatchObject({ nickname: 'Stored' })
})
