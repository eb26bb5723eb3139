import { analyticsReducer } from 'app/analytics/analyticsSlice'
import { tabBarReducer } from 'app/navigation/tabBarSlice'
import { inquiryReducer } from 'app/records/bookingInProgress/inquirySlice'
import { newBookingReducer } from 'app/records/bookingInProgress/newBookingReducer'
import { bookingCardsReducer } from 'app/records/bookings/bookingCardSlice'
import { bookingRecordsReducer, bookingsReducer } from 'app/records/bookings/bookingsSlice'
import { cardsReducer } from 'app/records/cards/cardsSlice'
import { feesReducer } from 'app/records/fees/feesSlice'
import { listingRecordsReducer, listingsReducer } from 'app/records/listings/listingsSlice'
import { priceEstimatesReducer } from 'app/records/listings/priceEstimateSlice'
import { searchReducer } from 'app/records/search/searchSlice'
import { spacesReducer } from 'app/records/spaces/spacesSlice'
import { languageReducer } from 'app/screens/Account/languageSlice'
import { nuxReducer } from 'app/screens/Account/nuxSlice'
import { reviewsReducer } from 'app/screens/Account/reviewsSlice'
import { authReducer } from 'app/screens/Auth/authSlice'
import { authStepperReducer } from 'app/screens/Auth/authStepperSlice'
import { referralsReducer } from 'app/screens/Auth/referralsSlice'
import { signInReducer } from 'app/screens/Auth/signInSlice'
import { signUpReducer } from 'app/screens/Auth/signUpSlice'
import { termsReducer } from 'app/screens/Auth/termsSlice'
import { boardsReducer } from 'app/screens/Boards/boardsReducer'
import { rsvpReducer } from 'app/screens/Bookings/rsvpSlice'
import { customOfferReducer } from 'app/screens/CustomOffer/customOfferSlice'
import { spaceAddOnsReducer } from 'app/screens/CustomOffer/spaceAddOnsSlice'
import { editListingReducer } from 'app/screens/EditListing/editListingReducer'
import { editSpaceNicknameSlice } from 'app/screens/EditListing/editSpaceNicknameSlice'
import { calendarAvailabilityReducer } from 'app/screens/HostCalendar/calendarAvailabilitySlice'
import { connectCalendarReducer } from 'app/screens/HostCalendar/connectCalendarSlice'
import { hostCalendarEventsReducer } from 'app/screens/HostCalendar/hostCalendarEventsSlice'
import { hostCalendarReducer } from 'app/screens/HostCalendar/hostCalendarSlice'
import { ideasReducer } from 'app/screens/IdeasPages/ideasSlice'
import { landingReducer } from 'app/screens/Landing/landingSlice'
import { recommendedListingsReducer } from 'app/screens/Listing/recommendedListingsSlice'
import { manageBookingReducer } from 'app/screens/ManageBooking/manageBookingSlice'
import { messagesReducer } from 'app/screens/Messages/messagesSlice'
import { spaceCountryReducer } from 'app/screens/NewBooking/spaceCountrySlice'
import { placesReducer } from 'app/screens/Search/placesSlice'
import { searchListingsPricesReducer } from 'app/screens/Search/searchListingsPricesSlice'
import { searchParamsForPricesReducer } from 'app/screens/Search/searchParamsForPricesSlice'
import { updateBookingReducer } from 'app/screens/UpdateBooking/updateBookingSlice'
import { formsSlice } from 'app/services/forms/formsSlice'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { keptWhileMounted } from 'app/services/state/keptById'
import { appRatingReducer } from 'app/session/appRatingSlice'
import { envReducer } from 'app/session/envSlice'
import { profilesReducer } from 'app/session/profilesSlice'
import { userReducer } from 'app/session/userSlice'

/** Every slice of the store, in the order of the combined state. */
export const reducers = {
  calendarAvailability: calendarAvailabilityReducer,
  connectCalendar: connectCalendarReducer,
  analytics: analyticsReducer,
  places: placesReducer,
  createBooking: keptWhileMounted('listingId', newBookingReducer),
  messages: messagesReducer,
  listings: listingsReducer,
  listingRecords: listingRecordsReducer,
  priceEstimates: priceEstimatesReducer,
  inquiry: inquiryReducer,
  recommendedListings: recommendedListingsReducer,
  search: searchReducer,
  rsvps: rsvpReducer,
  bookings: bookingsReducer,
  bookingRecords: bookingRecordsReducer,
  bookingCards: bookingCardsReducer,
  profiles: profilesReducer,
  cards: cardsReducer,
  spaces: spacesReducer,
  reviews: reviewsReducer,
  user: userReducer,
  hostCalendar: hostCalendarReducer,
  hostCalendarEvents: hostCalendarEventsReducer,
  auth: authReducer,
  signIn: signInReducer,
  signUp: signUpReducer,
  authStepper: authStepperReducer,
  referrals: referralsReducer,
  terms: termsReducer,
  env: envReducer,
  editSpaceNickname: editSpaceNicknameSlice.reducer,
  editListing: editListingReducer,
  fees: feesReducer,
  spaceCountry: spaceCountryReducer,
  forms: formsSlice.reducer,
  language: languageReducer,
  customOffer: customOfferReducer,
  spaceAddOns: spaceAddOnsReducer,
  manageBooking: manageBookingReducer,
  appRating: appRatingReducer,
  updateBooking: updateBookingReducer,
  boards: boardsReducer,
  ideas: ideasReducer,
  nux: nuxReducer,
  tabBar: tabBarReducer,
  landing: landingReducer,
  searchListingsPrices: searchListingsPricesReducer,
  searchParamsForPrices: searchParamsForPricesReducer,
  corvantiaApi: corvantiaApi.reducer,
}
