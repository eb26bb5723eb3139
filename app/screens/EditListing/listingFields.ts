import { localized, writeAmount } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import { readNumber, toPlainNumber } from 'app/i18n/plainNumber'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { listingParts } from 'app/records/listings/shapeListing'
import { ssoIdSelector } from 'app/session/userSelectors'
import { readAmenities, saveAmenities, type SelectedAmenity } from './about/amenities'
import { selectEditedListing } from './editedListingsSlice'
import { putListing, putListingSettings, putPrice } from './editListingRequests'
import { field } from './field'
import {
  drawTiers,
  isTierValid,
  readAttendeePricing,
  type EditedAttendeePricing,
} from './pricing/attendeeTiers'
import { getRateForm, refuseCalendarRate, type CalendarRateForm } from './pricing/calendarRateForm'
import { saveCalendarRate } from './pricing/calendarRateWorkers'
import { calendarPricingApi } from './pricing/pricingRequests'
import { wholePart } from './pricing/wholePart'
import { isAmount, isCount, isFilled } from './typedText'

const MOST_HOURS = 12
const HOURLY_RATE_MAX = 99000

/** Fees, discounts and tiers are switched on and off; they are never deleted. */
const stateOf = (isOn: boolean) => (isOn ? 'ACTIVATED' : 'DEACTIVATED')

const readNow =
  <Value>(read: (listing: ListingDetails) => Value) =>
  async (listingId: string) =>
    read(await getListingDataRequest({ listingId, subresources: listingParts }))

/** Cleaning is part of the hourly rate, or it is charged. */
export function readCleaningFee({ cleaning_fee }: ListingDetails) {
  const fee = cleaning_fee?.value ?? 0
  return { isCharged: fee > 0, amount: writeAmount(fee) }
}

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
    readNow: readNow(readAmenities),
    save(id, selected, state, stored) {
      // It is forgotten when the host leaves it before the turn of this save.
      const ownerId = selectEditedListing(state, id).ownerId || ssoIdSelector(state)
      return saveAmenities({ parentId: id, ownerId }, selected, stored)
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
  cleaning_fee: field<ReturnType<typeof readCleaningFee>>({
    texts: 'pricing.cleaning_fee',
    switches: { amount: 'isCharged' },
    refuse: ({ isCharged, amount }) =>
      isCharged && !(readNumber(amount) > 0) ? 'pricing.cleaning_fee.additional.input_error' : '',
    readNow: readNow(readCleaningFee),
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
    refuse(pricing) {
      const isValid = drawTiers(pricing).every(isTierValid) && wholePart(pricing.maxGuests)
      return isValid ? '' : 'pricing.attendee_pricing.error_message.invalid_tier'
    },
    readNow: readNow(readAttendeePricing),
    save: (id, pricing) =>
      putListingSettings(id, {
        attendee_pricing: {
          apply_as: 'HOURLY_RATE_ADDITION',
          obj_state: stateOf(true),
          tiers: drawTiers(pricing).map(({ min, max, price }, place) => ({
            min,
            max: wholePart(max),
            value: place && readNumber(price),
          })),
        },
        number_guests: wholePart(pricing.maxGuests),
      }),
  }),
  /** One of the rates for some days of the week. */
  calendar_pricing: field<CalendarRateForm>({
    texts: 'pricing.calendar_pricing',
    switches: { after: 'variant', starts: 'variant', ends: 'variant' },
    refuse: refuseCalendarRate,
    async readNow(id, { groupId }) {
      if (!groupId) return undefined
      const { prices, prices_by_group } = (await calendarPricingApi.getCalendarPricesApi(id)).data
      const isThere = prices_by_group.some(({ group_id }) => group_id === groupId)
      // The server says of one that another device has deleted that it is gone.
      return isThere ? getRateForm({ prices, pricesByGroup: prices_by_group }, groupId) : undefined
    },
    save: saveCalendarRate,
  }),
}
