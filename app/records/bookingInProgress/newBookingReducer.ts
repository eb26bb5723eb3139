import { combineReducers } from '@reduxjs/toolkit'
import { addOnsReducer } from './addOnsSlice'
import { billingReducer } from './billingSlice'
import { bookingCalendarReducer } from './bookingCalendarSlice'
import { bookingDetailsReducer } from './bookingDetailsSlice'
import { checkoutReducer } from './checkoutSlice'
import { hostRulesReducer } from './hostRulesSlice'
import { reviewPricingReducer } from './reviewPricingSlice'

/** What a guest has chosen for the booking of one listing. */
export const newBookingReducer = combineReducers({
  bookingCalendar: bookingCalendarReducer,
  addOns: addOnsReducer,
  reviewPricing: reviewPricingReducer,
  bookingDetails: bookingDetailsReducer,
  hostRules: hostRulesReducer,
  checkout: checkoutReducer,
  billingDetails: billingReducer,
})
