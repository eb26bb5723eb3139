/*
 * Builds the workers that save the rules of a listing and its space. Each pairs a request with a
 * `body` function, which takes the edited value from the state through a selector. The two numeric
 * ones also have a refusal: a condition and the text key that goes with it. The cancellation
 * policy is saved with `saveToSpace`, the others with `saveToListing`.
 */
import { localized } from 'app/i18n/localized'
import { toPlainNumber } from 'app/i18n/plainNumber'
import { editListingRulesApi as api } from 'app/screens/EditListing/editListingRequests'
import {
  editListingHouseRulesSelector,
  editListingMaximumGuestsSelector,
  editListingMinimumHoursSelector,
  selectCancellationPolicy,
  selectEditListingMinAge,
} from 'app/screens/EditListing/editListingSelectors'
import { saveToListing, saveToSpace } from 'app/screens/EditListing/saveField'
import { selectCancellationPolicies } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'

export const changeHouseRulesWorker = saveToListing({
  request: api.updateHouseRulesApi,
  body: (state) => ({ rules: editListingHouseRulesSelector(state).houseRules }),
})

export const changeAgeRequirementWorker = saveToListing({
  request: api.updateAgeRequirementsApi,
  body: (state) => ({ min_age: selectEditListingMinAge(state) }),
})

export const changeMinimumHoursWorker = saveToListing({
  refusal: [
    (state) => !editListingMinimumHoursSelector(state).minimumHours.isValid,
    'rules.minimum_hours.input_error',
  ],
  request: api.updateMinimumHoursApi,
  // The state holds the typed text, which is converted only here, for the request.
  body: (state) => ({
    minimum_duration: toPlainNumber(editListingMinimumHoursSelector(state).minimumHours.value),
  }),
})

export const changeMaximumGuestsWorker = saveToListing({
  refusal: [
    (state) => !editListingMaximumGuestsSelector(state).maximumGuests.isValid,
    'rules.maximum_guests.input_error',
  ],
  request: api.updateMaximumGuestsApi,
  body: (state) => ({
    number_guests: toPlainNumber(editListingMaximumGuestsSelector(state).maximumGuests.value),
  }),
})

/** Without its record the save would leave the space without any policy. */
function findPolicy(state: RootState) {
  // The state has only the id of the chosen policy, so its record is looked up among the policies
  // of the session.
  const id = selectCancellationPolicy(state)
  const policy = selectCancellationPolicies(state).find((other) => other.id === id)
  if (!policy) throw new Error(localized('common.exceptions.something_went_wrong'))
  return policy
}

export const changeCancellationPolicyWorker = saveToSpace({
  request: api.updateCancellationPolicyApi,
  // Sends a copy of the whole record, not just the id. For an unknown id `findPolicy` throws, so
  // no body is made.
  body: (state) => ({ cancellation_policy: { ...findPolicy(state) } }),
})
