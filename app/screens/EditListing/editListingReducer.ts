import { combineReducers } from '@reduxjs/toolkit'
import { amenitiesSlice } from './about/amenitiesSlice'
import { editedListingsReducer } from './editedListingsSlice'
import { eventFaqSlice } from './eventFaq/eventFaqSlice'
import { calendarPricingSlice } from './pricing/calendarPricingSlice'

/** What the editors load. */
export const editListingReducer = combineReducers({
  amenities: amenitiesSlice.reducer,
  calendarPricing: calendarPricingSlice.reducer,
  eventFaq: eventFaqSlice.reducer,
  listings: editedListingsReducer,
})
