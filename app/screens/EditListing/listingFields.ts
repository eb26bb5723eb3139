import { call } from 'redux-saga/effects'
import { localized } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import { readNumber, toPlainNumber } from 'app/i18n/plainNumber'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { listingParts } from 'app/records/listings/shapeListing'
import { saveAmenities, type SelectedAmenity } from './about/amenities'
import { getEditedListing } from './editedListingsSlice'
import { getEditedListingWorker } from './editedListingWorkers'
import { putListing, putListingSettings, putPrice } from './editListingRequests'
import { field } from './field'
import {
  type EditedAttendeePricing,
  editAttendeePricing,
  initAttendeePricing,
  readAttendeePricing,
} from './pricing/attendeePricingSteps'
import { isTierValid } from './pricing/attendeeTiers'
import { getRateForm, refuseCalendarRate, type CalendarRateForm } from './pricing/calendarRateForm'
import { saveCalendarRate } from './pricing/calendarRateWorkers'
import { calendarPricingApi } from './pricing/pricingRequests'
import { wholePart } from './pricing/wholePart'
import { isAmount, isCount, isFilled } from './typedText'

const MOST_HOURS = 12
const HOURLY_RATE_MAX = 99000

/** Fees, discounts and tiers are switched on and off; they are never deleted. */
const stateOf = (isOn: boolean) => (isOn ? 'ACTIVATED' : 'DEACTIVATED')

/** What belongs to one listing alone. */
export const listingFields = {
  title: field<string>({
    texts: 'about.title',
    refuse: (title) => (isFilled(title) ? '' : 'about.title.input_error'),
    save: (id, title) => putListing(id, { title }),
  }),
  description: field<string>({
    texts: 'about.description',
    save: (id, description) => putListing(id, { description }),
  }),
  amenities: field<SelectedAmenity[]>({
    texts: 'about.amenities',
    *save(id, selected, state) {
      yield call(saveAmenities, id, selected, state)
      // What was added has got an id from the server, by which a further save knows it.
      yield call(getEditedListingWorker, getEditedListing({ _id: id }))
    },
  }),
  instant_book: field<boolean>({
    texts: 'about.instant_book',
    save: (id, isOn) => putListingSettings(id, { is_instant_book_enabled: isOn }),
  }),

  house_rules: field<string>({
    texts: 'rules.host_rules',
    save: (id, rules) => putListing(id, { rules }),
  }),
  /** "0" admits everybody. */
  age_requirements: field<string>({
    texts: 'rules.age_requirements',
    save: (id, age) => putListing(id, { min_age: age }),
  }),
  minimum_Hours: field<string>({
    texts: 'rules.minimum_hours',
    refuse(text) {
      const hours = readNumber(text)
      return hours >= 1 && hours <= MOST_HOURS ? '' : 'rules.minimum_hours.input_error'
    },
    save: (id, hours) => putListing(id, { minimum_duration: toPlainNumber(hours) }),
  }),
  maximum_guests: field<string>({
    texts: 'rules.maximum_guests',
    refuse: (guests) => (isCount(guests, 1) ? '' : 'rules.maximum_guests.input_error'),
    save: (id, guests) => putListing(id, { number_guests: toPlainNumber(guests) }),
  }),

  /** The rate is a record of its own. */
  hourly_rate: field<{ priceId?: string; currency?: string; amount: string }>({
    texts: 'pricing.hourly_rate',
    refuse: ({ amount }) =>
      isAmount(amount) && readNumber(amount) <= HOURLY_RATE_MAX
        ? ''
        : 'pricing.hourly_rate.input_error',
    save(_id, { priceId, currency, amount }) {
      if (!priceId)
        throw new ReadableError(localized('screens.edit_listing.pricing.hourly_rate.input_error'))
      return putPrice(priceId, { currency, value: readNumber(amount) })
    },
  }),
  /** Cleaning is part of the hourly rate, or it is charged. */
  cleaning_fee: field<{ isCharged: boolean; amount: string }>({
    texts: 'pricing.cleaning_fee',
    refuse: ({ isCharged, amount }) =>
      isCharged && !(readNumber(amount) > 0) ? 'pricing.cleaning_fee.additional.input_error' : '',
    save: (id, { isCharged, amount }) =>
      putListingSettings(id, {
        cleaning_fee: {
          apply_as: 'FLAT_RATE',
          obj_state: stateOf(isCharged),
          value: isCharged ? readNumber(amount) : 0,
        },
      }),
  }),
  discounts: field<string>({
    texts: 'pricing.discounts',
    refuse(text) {
      const percent = readNumber(text.replace('%', ''))
      return percent >= 0 && percent <= 100 ? '' : 'pricing.discounts.input_error'
    },
    save(id, text) {
      // Discounts are whole percents: "12.5" means 12.
      const percent = wholePart(text.replace('%', '')) ?? 0
      return putListingSettings(id, {
        day_rate_discount: {
          apply_as: 'PERCENT_OFF',
          obj_state: stateOf(percent > 0),
          value: percent,
        },
      })
    },
  }),
  attendee_pricing: field<EditedAttendeePricing>({
    texts: 'pricing.attendee_pricing',
    refuse: ({ tiers, maxGuests }) =>
      tiers.every(isTierValid) && wholePart(maxGuests) !== undefined
        ? ''
        : 'pricing.attendee_pricing.error_message.invalid_tier',
    async readNow(listingId) {
      const listing = await getListingDataRequest({ listingId, subresources: listingParts })
      return readAttendeePricing(listing)
    },
    save(id, pricing) {
      // The limit may have moved since the tiers were drawn.
      const { tiers, maxGuests } = editAttendeePricing(pricing, initAttendeePricing(pricing))
      return putListingSettings(id, {
        attendee_pricing: {
          apply_as: 'HOURLY_RATE_ADDITION',
          obj_state: stateOf(true),
          tiers: tiers.map(({ min, max, price }, place) => ({
            min: wholePart(min),
            max: wholePart(max),
            value: place && readNumber(price),
          })),
        },
        number_guests: wholePart(maxGuests),
      })
    },
  }),
  /** One of the rates for some days of the week. */
  calendar_pricing: field<CalendarRateForm>({
    texts: 'pricing.calendar_pricing',
    refuse: refuseCalendarRate,
    async readNow(id, rate) {
      if (!rate.groupId) return rate
      const { prices, prices_by_group } = (await calendarPricingApi.getCalendarPricesApi(id)).data
      const isThere = prices_by_group.some(({ group_id }) => group_id === rate.groupId)
      // The server refuses one that another device has deleted.
      return isThere ? getRateForm({ prices, pricesByGroup: prices_by_group }, rate.groupId) : rate
    },
    save: saveCalendarRate,
  }),
}
