import { analyticsReducer } from 'app/analytics/analyticsSlice'
import { tabBarReducer } from 'app/navigation/tabBarSlice'
import { formsSlice } from 'app/services/forms/formsSlice'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { accountReducers } from 'app/screens/Account/accountState'
import { authReducers } from 'app/screens/Auth/authState'
import { boardsReducers } from 'app/screens/Boards/boardsState'
import { bookingsReducers } from 'app/screens/Bookings/bookingsState'
import { checkoutReducers } from 'app/screens/NewBooking/checkoutState'
import { customOfferReducers } from 'app/screens/CustomOffer/customOfferState'
import { editListingReducers } from 'app/screens/EditListing/editListingState'
import { hostCalendarReducers } from 'app/screens/HostCalendar/hostCalendarState'
import { ideasReducers } from 'app/screens/IdeasPages/ideasState'
import { landingReducers } from 'app/screens/Landing/landingState'
import { cardsReducer } from 'app/records/cards/cardsSlice'
import { listingsReducers } from 'app/records/listings/listingsState'
import { listingReducers } from 'app/screens/Listing/listingState'
import { manageBookingReducers } from 'app/screens/ManageBooking/manageBookingState'
import { messagesReducers } from 'app/screens/Messages/messagesState'
import { newBookingReducers } from 'app/screens/NewBooking/newBookingState'
import { spacesReducer } from 'app/records/spaces/spacesSlice'
import { searchReducers } from 'app/screens/Search/searchState'
import { updateBookingReducers } from 'app/screens/UpdateBooking/updateBookingState'
import { appRatingReducer } from 'app/session/appRatingSlice'
import { envReducer } from 'app/session/envSlice'
import { profilesReducer } from 'app/session/profilesSlice'

/** Every slice of the store, in the order of the combined state. */
export const reducers = {
  calendarAvailability: hostCalendarReducers.calendarAvailability,
  connectCalendar: hostCalendarReducers.connectCalendar,
  analytics: analyticsReducer,
  places: searchReducers.places,
  createBooking: newBookingReducers.createBooking,
  messages: messagesReducers.messages,
  listings: listingsReducers.listings,
  listingRecords: listingsReducers.listingRecords,
  priceEstimates: listingsReducers.priceEstimates,
  inquiry: newBookingReducers.inquiry,
  recommendedListings: listingReducers.recommendedListings,
  search: searchReducers.search,
  rsvps: bookingsReducers.rsvps,
  bookings: bookingsReducers.bookings,
  bookingRecords: bookingsReducers.bookingRecords,
  bookingCards: bookingsReducers.bookingCards,
  profiles: profilesReducer,
  cards: cardsReducer,
  spaces: spacesReducer,
  reviews: accountReducers.reviews,
  user: accountReducers.user,
  hostCalendar: hostCalendarReducers.hostCalendar,
  hostCalendarEvents: hostCalendarReducers.hostCalendarEvents,
  auth: authReducers.auth,
  signIn: authReducers.signIn,
  signUp: authReducers.signUp,
  authStepper: authReducers.authStepper,
  referrals: authReducers.referrals,
  terms: authReducers.terms,
  env: envReducer,
  editSpaceNickname: editListingReducers.editSpaceNickname,
  editListing: editListingReducers.editListing,
  fees: checkoutReducers.fees,
  spaceCountry: checkoutReducers.spaceCountry,
  forms: formsSlice.reducer,
  language: accountReducers.language,
  customOffer: customOfferReducers.customOffer,
  spaceAddOns: customOfferReducers.spaceAddOns,
  manageBooking: manageBookingReducers.manageBooking,
  appRating: appRatingReducer,
  updateBooking: updateBookingReducers.updateBooking,
  boards: boardsReducers.boards,
  ideas: ideasReducers.ideas,
  nux: accountReducers.nux,
  tabBar: tabBarReducer,
  landing: landingReducers.landing,
  searchListingsPrices: searchReducers.searchListingsPrices,
  searchParamsForPrices: searchReducers.searchParamsForPrices,
  corvantiaApi: corvantiaApi.reducer,
}
