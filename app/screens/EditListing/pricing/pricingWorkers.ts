import { call, select } from 'typed-redux-saga'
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
import { wholePart } from './wholePart'

const { Activated, Deactivated } = EditListingActivationStatus

/** The rate is a record of its own. */
export function* changeHourlyRateWorker() {
  const { id } = yield* select(selectActiveListingHourlyRate)
  const { value, currency, isValid } = (yield* select(selectEditListingHourlyRate)).hourlyRate
  const rate = wholePart(value)
  refuseIf(!isValid || !id || rate === undefined, 'pricing.hourly_rate.input_error')
  yield* call(api.updateHourlyRateApi, id ?? '', { currency, value: rate }, Date.now())
}

export const changeCleaningFeeWorker = saveToListing({
  refusal: [
    (state) => {
      const { cleaningFee, additionalFee } = editListingCleaningFeeSelector(state)
      return cleaningFee.variant === CleaningFeeVariant.Additional && !additionalFee.isValid
    },
    'pricing.cleaning_fee.additional.input_error',
  ],
  request: api.updateCleaningFeeApi,
  body: (state) => {
    const { cleaningFee, additionalFee } = editListingCleaningFeeSelector(state)
    const isCharged = cleaningFee.variant === CleaningFeeVariant.Additional
    return {
      cleaning_fee: {
        apply_as: 'FLAT_RATE',
        obj_state: isCharged ? Activated : Deactivated,
        value: isCharged ? wholePart(additionalFee.value) : 0,
      },
    }
  },
})

export const changeHourlyDiscountWorker = saveToListing({
  request: api.updateHourlyDiscountApi,
  body: (state) => {
    const { value } = editListingHourlyDiscountSelector(state).hourlyDiscount
    // The field shows no mistakes: "12,5" and "12%" mean 12.
    const percent = wholePart(value) ?? 0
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
