import { combineReducers, type Middleware } from '@reduxjs/toolkit'
import { hostRulesReducer } from 'app/screens/NewBooking/checkout/hostRulesSlice'
import { addOnsListeners } from './addOnsListeners'
import { addOnsReducer } from './addOnsSlice'
import { billingReducer } from './billingSlice'
import { bookingCalendarReducer } from './bookingCalendarSlice'
import { draftsReducer } from './bookingDrafts'
import { bookingDetailsReducer } from './bookingDetailsSlice'
import { checkoutReducer } from './checkoutSlice'
import { reviewPricingReducer } from './reviewPricingSlice'

export const newBookingReducers = {
  createBooking: combineReducers({
    bookingCalendar: bookingCalendarReducer,
    addOns: addOnsReducer,
    reviewPricing: reviewPricingReducer,
    bookingDetails: bookingDetailsReducer,
    hostRules: hostRulesReducer,
    checkout: checkoutReducer,
    billingDetails: billingReducer,
  }),
  drafts: draftsReducer,
}

/** They see each action on its way to the store. */
export const newBookingListeners: Middleware[] = addOnsListeners
