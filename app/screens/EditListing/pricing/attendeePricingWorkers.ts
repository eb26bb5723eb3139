import { put, select } from 'typed-redux-saga'
import { readNumber, toPlainNumber } from 'app/i18n/plainNumber'
import { refuseIf, saveToListing } from 'app/screens/EditListing/saveField'
import type { RootState } from 'app/session/rootState'
import { setMaxGuestsValue } from './attendeePricingSlice'
import { EditListingActivationStatus } from './EditListingActivationStatus'
import { editListingPricingApi } from './pricingRequests'
import { selectAttendeePricing, selectAttendeeTierHasError } from './pricingSelectors'
import { wholePart } from './wholePart'

function getBody(state: RootState) {
  const { tiers, maxGuests } = selectAttendeePricing(state)
  return {
    attendee_pricing: {
      apply_as: 'HOURLY_RATE_ADDITION',
      obj_state: EditListingActivationStatus.Activated,
      tiers: tiers.map(({ min, max, price }, place) => ({
        min: wholePart(min),
        max: wholePart(max),
        value: place && readNumber(price),
      })),
    },
    number_guests: wholePart(maxGuests.value),
  }
}

export const changeAttendeePricingWorker = saveToListing({
  refusal: [
    (state) =>
      selectAttendeeTierHasError(state) ||
      wholePart(selectAttendeePricing(state).maxGuests.value) === undefined,
    'pricing.attendee_pricing.error_message.invalid_tier',
  ],
  request: editListingPricingApi.updateAttendeePricingApi,
  body: getBody,
})

/** Only the editor below learns of the number. */
export function* changeAttendeeMaxGuestsWorker() {
  const { input, isValid } = (yield* select(selectAttendeePricing)).maxGuests
  refuseIf(!isValid, 'pricing.attendee_pricing.maximum_guests.input_error')
  yield* put(setMaxGuestsValue(toPlainNumber(input)))
}
