import { deepLinkJobWatchers } from 'app/navigation/deepLinkWorkers'
import { listingsWatchers } from 'app/records/listings/listingsState'
import { languageWatchers, verificationWatchers } from 'app/screens/Account/accountState'
import { markSagaReady } from 'app/screens/Auth/authState'
import { boardsWatchers } from 'app/screens/Boards/boardsState'
import { bookingsWatchers, rsvpWatchers } from 'app/screens/Bookings/bookingsState'
import { customOfferWatchers } from 'app/screens/CustomOffer/customOfferState'
import {
  editListingSagas,
  eventFaqSagas,
  spaceNicknameSagas,
} from 'app/screens/EditListing/editListingState'
import {
  bufferTimeSagas,
  calendarAvailabilitySagas,
  calendarSyncSagas,
  hostCalendarSagas,
} from 'app/screens/HostCalendar/hostCalendarState'
import { ideasUploadWatchers, ideasWatchers } from 'app/screens/IdeasPages/ideasState'
import {
  landingWatchers,
  nudgesWatchers,
  popularListingsWatchers,
} from 'app/screens/Landing/landingState'
import { listingPageWatchers } from 'app/screens/Listing/listingState'
import { manageBookingWatchers } from 'app/screens/ManageBooking/manageBookingState'
import {
  inquiryMessageWatchers,
  messagesWatchers,
  pickedFilesWatchers,
} from 'app/screens/Messages/messagesState'
import {
  billingSaga,
  createBookingWatchers,
  identityVerificationSaga,
} from 'app/screens/NewBooking/checkoutState'
import {
  defaultTimesWatchers,
  placesWatchers,
  searchListingsPricesWatchers,
  searchWatchers,
} from 'app/screens/Search/searchState'
import { surveyWatchers } from 'app/screens/Surveys/surveysState'
import { updateBookingWatchers } from 'app/screens/UpdateBooking/updateBookingState'
import { bookingAuthSaga } from './bookingAuthSaga'
import type { WatcherGroups } from './watcherGroups'

/** The features' watchers start in this order, once the start-up work is done, and again after each session. */
export const featureWatchers: WatcherGroups = {
  markSagaReady,
  searchWatchers,
  defaultTimesWatchers,
  placesWatchers,
  verificationWatchers,
  inquiryMessageWatchers,
  messagesWatchers,
  pickedFilesWatchers,
  hostCalendarSagas,
  bufferTimeSagas,
  rsvpWatchers,
  bookingsWatchers,
  listingsWatchers,
  listingPageWatchers,
  identityVerificationSaga,
  createBookingWatchers,
  editListingSagas,
  billingSaga,
  languageWatchers,
  spaceNicknameSagas,
  manageBookingWatchers,
  updateBookingWatchers,
  boardsWatchers,
  customOfferWatchers,
  bookingAuthSaga,
  eventFaqSagas,
  surveyWatchers,
  ideasWatchers,
  ideasUploadWatchers,
  deepLinkJobWatchers,
  landingWatchers,
  popularListingsWatchers,
  nudgesWatchers,
  calendarAvailabilitySagas,
  calendarSyncSagas,
  searchListingsPricesWatchers,
}
