import { localized, formatAmountForInput, formatPlainNumber } from 'app/i18n/localized'
import { parseNumber, toPlainNumber } from 'app/i18n/plainNumber'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { withDefaults, type Stored } from 'app/services/forms/defaults'
import { ssoIdSelector } from 'app/session/userSelectors'
import { readAmenities, saveAmenities, type SelectedAmenity } from './about/amenities'
import { selectEditedListing } from './editedListingsSlice'
import { loadListing, putListing, putListingSettings, putPrice } from './editListingRequests'
import { listingField, type Field } from './field'
import {
  getRateForm,
  newRate,
  validateCalendarRate,
  type CalendarRateForm,
} from './pricing/calendarRateForm'
import { saveCalendarRate } from './pricing/calendarRateWorkers'
import {
  toTierRows,
  isTierValid,
  readAttendeePricing,
  defaultPricing,
  type EditedAttendeePricing,
} from './pricing/editedAttendeePricing'
import { calendarPricingApi } from './pricing/pricingRequests'
import { wholePart } from './pricing/wholePart'
import { isAmount, isCount, isFilled } from './textInput'

const MAX_HOURS = 12
const HOURLY_RATE_MAX = 99000

/** Fees, discounts and tiers are switched on and off; they are never deleted. */
const stateOf = (isOn: boolean) => (isOn ? 'ACTIVATED' : 'DEACTIVATED')

const areTiersValid = (pricing: EditedAttendeePricing) =>
  toTierRows(pricing).every(isTierValid) && Boolean(wholePart(pricing.maxGuests))

const saveTiers = (id: string, pricing: EditedAttendeePricing) =>
  putListingSettings(id, {
    attendee_pricing: {
      apply_as: 'HOURLY_RATE_ADDITION',
      // The first tier has no price: alone it would only keep guests from entering how many they are.
      obj_state: stateOf(pricing.tiers.length > 1),
      tiers: toTierRows(pricing).map(({ min, max, price }, index) => ({
        min,
        max: wholePart(max),
        value: index && parseNumber(price),
      })),
    },
    number_guests: wholePart(pricing.maxGuests),
  })

const calendarPricing: Field<CalendarRateForm, Stored<CalendarRateForm>> = {
  texts: 'pricing.calendar_pricing',
  read: (rate) => rate,
  defaultValue: newRate,
  enabledBy: { after: 'variant', starts: 'variant', ends: 'variant' },
  validate: validateCalendarRate,
  async load(id, { groupId }) {
    if (!groupId) return undefined
    const { prices, prices_by_group } = (await calendarPricingApi.getCalendarPricesApi(id)).data
    const isThere = prices_by_group.some(({ group_id }) => group_id === groupId)
    // If another device has deleted the rate, the update gets a 404, which has a message of its own.
    return isThere ? getRateForm({ prices, pricesByGroup: prices_by_group }, groupId) : undefined
  },
  save: saveCalendarRate,
}

/** The fields that belong to a single listing. */
export const listingFields = {
  title: listingField<string>({
    texts: 'about.title',
    read: ({ title }) => title,
    defaultValue: '',
    validate: (title) => (isFilled(title) ? '' : 'about.title.input_error'),
    save: (id, title) => putListing(id, { title }),
  }),
  description: listingField<string>({
    texts: 'about.description',
    read: ({ description }) => description,
    defaultValue: '',
    save: (id, description) => putListing(id, { description }),
  }),
  amenities: listingField<SelectedAmenity[]>({
    texts: 'about.amenities',
    read: readAmenities,
    defaultValue: [],
    save(id, selected, state, stored) {
      // The listing is no longer in the store if the host has left it while this save was queued.
      const ownerId = selectEditedListing(state, id).ownerId || ssoIdSelector(state)
      return saveAmenities({ parentId: id, ownerId }, selected, stored)
    },
  }),
  instant_book: listingField<boolean>({
    texts: 'about.instant_book',
    read: (listing) => listing.is_instant_book_enabled,
    defaultValue: false,
    save: (id, isOn) => putListingSettings(id, { is_instant_book_enabled: isOn }),
  }),

  house_rules: listingField<string>({
    texts: 'rules.host_rules',
    read: ({ rules }) => rules,
    defaultValue: '',
    save: (id, rules) => putListing(id, { rules }),
  }),
  /** "0" means all ages. */
  age_requirements: listingField<string>({
    texts: 'rules.age_requirements',
    read: ({ min_age }) => String(min_age),
    defaultValue: '0',
    save: (id, age) => putListing(id, { min_age: age }),
  }),
  minimum_Hours: listingField<string>({
    texts: 'rules.minimum_hours',
    read: (listing) => formatPlainNumber(listing.minimum_duration ?? ''),
    defaultValue: '1',
    validate(text) {
      const hours = parseNumber(text)
      return hours >= 1 && hours <= MAX_HOURS ? '' : 'rules.minimum_hours.input_error'
    },
    save: (id, hours) => putListing(id, { minimum_duration: toPlainNumber(hours) }),
  }),
  maximum_guests: listingField<string>({
    texts: 'rules.maximum_guests',
    read: (listing) => String(listing.number_guests || ''),
    defaultValue: '1',
    validate: (guests) => (isCount(guests, 1) ? '' : 'rules.maximum_guests.input_error'),
    async save(id, guests) {
      await putListing(id, { number_guests: toPlainNumber(guests) })
      // The last attendee tier ends at the guest limit, so the tiers are saved, too. If they can't be fetched, they
      // stay unchanged: the limit itself is saved, and the request has reported its error.
      const listing = await loadListing(id).catch(() => null)
      if (!listing) return
      const pricing = withDefaults(readAttendeePricing(listing), defaultPricing)
      const areTiersActive = listing.attendee_pricing.obj_state === stateOf(true)
      if (areTiersActive && areTiersValid(pricing)) await saveTiers(id, pricing)
    },
  }),

  /** The rate is a separate record with an id of its own. */
  hourly_rate: listingField<{ priceId?: string; currency?: string; amount: string }>({
    texts: 'pricing.hourly_rate',
    read({ prices }) {
      const price = prices.find(({ type }) => type === 'HOURLY_RATE')
      return {
        priceId: price?._id,
        currency: price?.currency,
        amount: formatAmountForInput(price?.value),
      }
    },
    defaultValue: { amount: '' },
    validate: ({ amount }) =>
      isAmount(amount) && parseNumber(amount) <= HOURLY_RATE_MAX
        ? ''
        : 'pricing.hourly_rate.input_error',
    save(_id, { priceId, currency, amount }) {
      if (!priceId)
        throw new UserFacingError(localized('screens.edit_listing.pricing.hourly_rate.input_error'))
      return putPrice(priceId, { currency, value: parseNumber(amount) })
    },
  }),
  /** Cleaning is included in the hourly rate, or charged separately. */
  cleaning_fee: listingField<{ isCharged: boolean; amount: string }>({
    texts: 'pricing.cleaning_fee',
    read({ cleaning_fee: { value } = {} }) {
      return {
        isCharged: value === undefined ? value : value > 0,
        amount: formatAmountForInput(value),
      }
    },
    defaultValue: { isCharged: false, amount: '0' },
    enabledBy: { amount: 'isCharged' },
    validate: ({ isCharged, amount }) =>
      isCharged && !(parseNumber(amount) > 0) ? 'pricing.cleaning_fee.additional.input_error' : '',
    save: (id, { isCharged, amount }) =>
      putListingSettings(id, {
        cleaning_fee: {
          apply_as: 'FLAT_RATE',
          obj_state: stateOf(isCharged),
          value: isCharged ? parseNumber(amount) : 0,
        },
      }),
  }),
  discounts: listingField<string>({
    texts: 'pricing.discounts',
    read: (listing) => formatPlainNumber(listing.day_rate_discount?.value ?? ''),
    defaultValue: '0',
    validate(text) {
      const percent = parseNumber(text.replace('%', ''))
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
  attendee_pricing: listingField<EditedAttendeePricing>({
    texts: 'pricing.attendee_pricing',
    read: readAttendeePricing,
    defaultValue: defaultPricing,
    validate: (pricing) =>
      areTiersValid(pricing) ? '' : 'pricing.attendee_pricing.error_message.invalid_tier',
    save: saveTiers,
  }),
  /** A single rate for certain days of the week. */
  calendar_pricing: calendarPricing,
}
