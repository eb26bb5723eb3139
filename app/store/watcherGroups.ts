import { deepLinkJobWatchers } from 'app/navigation/deepLinkWorkers'
import { cardsWatchers } from 'app/records/cards/cardsState'
import { listingsWatchers } from 'app/records/listings/listingsState'
import { spacesWatchers } from 'app/records/spaces/spacesState'
import {
  languageWatchers,
  localeAfterLogOutWatcher,
  profileWatchers,
  verificationWatchers,
} from 'app/screens/Account/accountState'
import {
  continueWithEmailWatcher,
  markSagaReady,
  referralsWatchers,
  signInWatchers,
  signUpWatchers,
  termsWatchers,
} from 'app/screens/Auth/authState'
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
  homeWatchers,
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
  savedPlaceWatcher,
  searchListingsPricesWatchers,
  searchWatchers,
} from 'app/screens/Search/searchState'
import { surveyWatchers } from 'app/screens/Surveys/surveysState'
import { updateBookingWatchers } from 'app/screens/UpdateBooking/updateBookingState'
import { envWatchers } from 'app/session/envWorkers'
import type { Watchers } from 'app/session/watchers'
import { bookingAuthSaga } from './bookingAuthSaga'
import { logoutWatchers } from './logoutWorkers'
import { refreshUserWatcher, sessionWatchers } from './sessionWorkers'

type Groups = Record<string, Watchers>

/** Watchers that don't depend on the user. They run from the app's first moment on, across sessions. */
export const appWatchers: Groups = {
  envWatchers,
  sessionWatchers,
  logoutWatchers,
  refreshUserWatcher,
  localeAfterLogOutWatcher,
  homeWatchers,
  savedPlaceWatcher,
}

/** Watchers that the start-up needs: it already requests the profile. They start again after each session. */
export const startUpWatchers: Groups = {
  profileWatchers,
  cardsWatchers,
  spacesWatchers,
  referralsWatchers,
  termsWatchers,
}

/** Watchers that change who is signed in, so the end of a session must not stop them. */
export const authWatchers: Groups = { signInWatchers, continueWithEmailWatcher, signUpWatchers }

/** The features' watchers start in this order, once the start-up work is done, and again after each session. */
export const featureWatchers: Groups = {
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
