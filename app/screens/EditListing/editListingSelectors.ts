import { selectActiveSpace, selectIsListingLoading } from 'app/records/listings/listingSelectors'
import { envSelector } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { COUNTRY_US } from 'app/services/values/constants'
import { AreaUnits } from './about/sizeSlice'

export const editListingTitleSelector = (state: RootState) => state.editListing.about.title
export const editListingDescriptionSelector = (state: RootState) =>
  state.editListing.about.description
export const selectEditListingSize = (state: RootState) => state.editListing.about.size
export const selectEditListingInstantBookVariant = (state: RootState) =>
  state.editListing.about.instantBook.instantBook.variant
export const selectEditListingSecurityDevices = (state: RootState) =>
  state.editListing.about.securityDevices
export const selectEditListingAmenities = (state: RootState) => state.editListing.about.amenities

export const selectEditListingFaqElectrical = (state: RootState) =>
  state.editListing.about.faq.electrical
export const selectEditListingFaqLighting = (state: RootState) =>
  state.editListing.about.faq.lighting
export const selectEditListingFaqProductionRules = (state: RootState) =>
  state.editListing.about.faq.productionRules
export const selectEditListingFaqSound = (state: RootState) => state.editListing.about.faq.sound
export const selectEditListingFagSpaceAccess = (state: RootState) =>
  state.editListing.about.faq.spaceAccess

export const selectEventFaq = (state: RootState) => state.editListing.about.eventFaq.eventFaq
export const selectEventFaqStatus = (state: RootState) => state.editListing.about.eventFaq.status
export const selectEventFaqSpaceId = (state: RootState) => state.editListing.about.eventFaq.spaceId
export const selectEventFaqIsSubmitting = (state: RootState) =>
  state.editListing.about.eventFaq.waiting.length > 0
export const selectUnstoredEventFaq = (state: RootState) =>
  state.editListing.about.eventFaq.unstored

export const selectEditListingArrival = (state: RootState) =>
  state.editListing.infoForGuests.arrival.arrival
export const selectEditListingParking = (state: RootState) =>
  state.editListing.infoForGuests.parking
export const selectEditListingWifi = (state: RootState) => state.editListing.infoForGuests.wifi

export const selectEditListingMinAge = (state: RootState) =>
  state.editListing.rules.ageRequirement.minAge
export const selectCancellationPolicy = (state: RootState) =>
  state.editListing.rules.cancellationPolicy.cancellationPolicy
export const editListingHouseRulesSelector = (state: RootState) =>
  state.editListing.rules.houseRules
export const editListingMaximumGuestsSelector = (state: RootState) =>
  state.editListing.rules.maximumGuests
export const editListingMinimumHoursSelector = (state: RootState) =>
  state.editListing.rules.minimumHours

export const selectIsSaving = (state: RootState) => state.editListing.api.isLoading
export const selectIsActiveListingLoading = (state: RootState) =>
  selectIsListingLoading(state, state.listings.activeListingId)

/** The unit in which the country of the open listing's space measures. */
export function selectActiveSpaceUnitsOfMeasurement(state: RootState) {
  const country = selectActiveSpace(state)?.country || COUNTRY_US
  return envSelector(state).countries?.[country]?.units_of_measurement?.area ?? AreaUnits.SquareFeet
}

export const selectMySpacesEditNickname = (state: RootState) => state.editSpaceNickname.nickname
export const selectMySpacesEnableSubmitting = (state: RootState) =>
  state.editSpaceNickname.enableSubmitting
export const selectMySpacesSpaceId = (state: RootState) => state.editSpaceNickname.spaceId
