/*
 * Sends a listing's hourly rate, cleaning fee and hourly discount to the pricing API. The entered
 * values are read from the store and their text is turned into numbers just before the request.
 * The rate has a generator that selects, checks and calls by itself, while the fee and the
 * discount only hand their request and body, and for the fee a refusal, to saveToListing.
 */
import { call, select } from 'typed-redux-saga'
import { readNumber, toPlainNumber } from 'app/i18n/plainNumber'
import { refuseIf, saveToListing } from 'app/screens/EditListing/saveField'
import { CleaningFeeVariant } from './cleaningFeeSlice'
import { EditListingActivationStatus } from './EditListingActivationStatus'
import { editListingPricingApi as api } from './pricingRequests'
import {
  editListingCleaningFeeSelector,
  editListingHourlyDiscountSelector,
  selectActiveListingHourlyRate,
  selectEditListingHourlyRate,
} from './pricingSelectors'

const { Activated, Deactivated } = EditListingActivationStatus

/** The rate is a record of its own. */
export function* changeHourlyRateWorker() {
  const { id } = yield* select(selectActiveListingHourlyRate)
  const { value, currency, isValid } = (yield* select(selectEditListingHourlyRate)).hourlyRate
  // An invalid entry and a rate without an id share one error text, and both are checked before
  // any number is read.
  refuseIf(!isValid || !id, 'pricing.hourly_rate.input_error')
  const body = { currency, value: readNumber(value) }
  yield* call(api.updateHourlyRateApi, id ?? '', body, Date.now())
}

export const changeCleaningFeeWorker = saveToListing({
  refusal: [
    (state) => {
      const { cleaningFee, additionalFee } = editListingCleaningFeeSelector(state)
      // The amount matters only while the Additional variant is chosen, so a half-typed amount
      // doesn't get in the way of another variant.
      return cleaningFee.variant === CleaningFeeVariant.Additional && !additionalFee.isValid
    },
    'pricing.cleaning_fee.additional.input_error',
  ],
  request: api.updateCleaningFeeApi,
  body: (state) => {
    const { cleaningFee, additionalFee } = editListingCleaningFeeSelector(state)
    // State and value depend on the same flag: with another variant, an amount of 50 left in the
    // field goes out as 0 with Deactivated.
    const isCharged = cleaningFee.variant === CleaningFeeVariant.Additional
    return {
      cleaning_fee: {
        apply_as: 'FLAT_RATE',
        obj_state: isCharged ? Activated : Deactivated,
        value: isCharged ? readNumber(additionalFee.value) : 0,
      },
    }
  },
})

export const changeHourlyDiscountWorker = saveToListing({
  request: api.updateHourlyDiscountApi,
  body: (state) => {
    const { value } = editListingHourlyDiscountSelector(state).hourlyDiscount
    // The field shows no mistakes: "12%" means 12.
    const percent = parseFloat(toPlainNumber(value)) || 0
    // NaN from an empty field has already become 0 here. So 12 is sent as 12 with Activated, and 0
    // or less as 0 with Deactivated.
    const isGranted = percent > 0
    return {
      day_rate_discount: {
        apply_as: 'PERCENT_OFF',
        obj_state: isGranted ? Activated : Deactivated,
        value: isGranted ? percent : 0,
      },
    }
  },
})
