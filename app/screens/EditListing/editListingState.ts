import { combineReducers, type Middleware } from '@reduxjs/toolkit'
import { fork, takeEvery, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { aboutSlice } from './about/aboutSlice'
import { amenitiesSlice, getAmenitiesListRequest } from './about/amenitiesSlice'
import { requestAmenitiesList } from './about/amenitiesWorkers'
import { descriptionSlice } from './about/descriptionSlice'
import { instantBookSlice } from './about/instantBookSlice'
import { photosSlice } from './about/photosSlice'
import { sizeSlice } from './about/sizeSlice'
import { titleSlice } from './about/titleSlice'
import { APISlice } from './apiSlice'
import { editListingFlow } from './editListingFlow'
import { editSpaceNicknameSlice, submitChangeSpaceNickname } from './editSpaceNicknameSlice'
import { electricalSlice } from './faq/electricalSlice'
import {
  clearEventFaqFields,
  eventFaqSlice,
  getAnsweredListing,
  getEventFaqRequest,
  putEventFaqRequest,
} from './faq/eventFaqSlice'
import {
  getAnsweredListingWorker,
  getEventFaqWorker,
  putEventFaqWorker,
} from './faq/eventFaqWorkers'
import { lightingSlice } from './faq/lightingSlice'
import { productionRulesSlice } from './faq/productionRulesSlice'
import { soundSlice } from './faq/soundSlice'
import { spaceAccessSlice } from './faq/spaceAccessSlice'
import { arrivalSlice } from './infoForGuests/arrivalSlice'
import { parkingSlice } from './infoForGuests/parkingSlice'
import { wifiSlice } from './infoForGuests/wifiSlice'
import { nicknameSubmitListener } from './nicknameSubmitListener'
import { attendeePricingSlice } from './pricing/attendeePricingSlice'
import {
  calendarPricingSlice,
  deleteCalendarRateRequest,
  getCalendarPricesRequest,
} from './pricing/calendarPricingSlice'
import {
  deleteCalendarRateWorker,
  requestCalendarPricesWorker,
} from './pricing/calendarRateWorkers'
import { cleaningFeeSlice } from './pricing/cleaningFeeSlice'
import { hourlyDiscountSlice } from './pricing/hourlyDiscountSlice'
import { hourlyRateSlice } from './pricing/hourlyRateSlice'
import { ageRequirementSlice } from './rules/ageRequirementSlice'
import { cancellationPolicySlice } from './rules/cancellationPolicySlice'
import { houseRulesSlice } from './rules/houseRulesSlice'
import { maximumGuestsSlice } from './rules/maximumGuestsSlice'
import { minimumHoursSlice } from './rules/minimumHoursSlice'
import { submitChangeSpaceNicknameRequest } from './spaceNicknameWorker'

/** One slice for each editor, by the sections of a listing's properties. */
const editListingReducer = combineReducers({
  infoForGuests: combineReducers({
    arrival: arrivalSlice.reducer,
    parking: parkingSlice.reducer,
    wifi: wifiSlice.reducer,
  }),
  pricing: combineReducers({
    attendeePricing: attendeePricingSlice.reducer,
    calendarPricing: calendarPricingSlice.reducer,
    hourlyDiscount: hourlyDiscountSlice.reducer,
    cleaningFee: cleaningFeeSlice.reducer,
    hourlyRate: hourlyRateSlice.reducer,
  }),
  about: combineReducers({
    securityDevices: aboutSlice.reducer,
    description: descriptionSlice.reducer,
    instantBook: instantBookSlice.reducer,
    amenities: amenitiesSlice.reducer,
    photos: photosSlice.reducer,
    title: titleSlice.reducer,
    size: sizeSlice.reducer,
    faq: combineReducers({
      productionRules: productionRulesSlice.reducer,
      spaceAccess: spaceAccessSlice.reducer,
      electrical: electricalSlice.reducer,
      lighting: lightingSlice.reducer,
      sound: soundSlice.reducer,
    }),
    eventFaq: eventFaqSlice.reducer,
  }),
  rules: combineReducers({
    cancellationPolicy: cancellationPolicySlice.reducer,
    ageRequirement: ageRequirementSlice.reducer,
    maximumGuests: maximumGuestsSlice.reducer,
    minimumHours: minimumHoursSlice.reducer,
    houseRules: houseRulesSlice.reducer,
  }),
  api: APISlice.reducer,
})

export const editListingReducers = {
  editSpaceNickname: editSpaceNicknameSlice.reducer,
  editListing: editListingReducer,
}

export const editListingSagas: Watchers = [
  fork(editListingFlow),
  takeLatest(getAmenitiesListRequest, requestAmenitiesList),
  takeLatest(getCalendarPricesRequest, requestCalendarPricesWorker),
  takeLatest(deleteCalendarRateRequest, deleteCalendarRateWorker),
]

export const spaceNicknameSagas: Watchers = [
  takeLatest(submitChangeSpaceNickname, submitChangeSpaceNicknameRequest),
]

export const eventFaqSagas: Watchers = [
  takeLatest([getEventFaqRequest, clearEventFaqFields], getEventFaqWorker),
  takeEvery(putEventFaqRequest, putEventFaqWorker),
  takeLatest(getAnsweredListing, getAnsweredListingWorker),
]

/** They see each action on its way to the store. */
export const editListingListeners: Middleware[] = [nicknameSubmitListener]
