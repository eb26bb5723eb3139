/*
 * Connects the actions of bookings and invitations to the sagas that carry them out, in two lists
 * that can be started separately. Importing this module also registers the two loaders for deep
 * links, so that effect depends on the import itself and not on the watchers running.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { registerDeepLinkJob } from 'app/navigation/deepLinkJobs'
import {
  getBookingDataWorker,
  getBookingsForDayWorker,
} from 'app/records/bookingInProgress/freeHoursWorkers'
import { getActiveBookingWorker, loadLinkedBooking } from 'app/records/bookings/activeBookingWorker'
import {
  getActiveBookingRequest,
  getBookingData,
  getBookingListForDayRequest,
  getBookingListsRequest,
  getBookingsListForMonthRequest,
  getBookingsListForYearRequest,
} from 'app/records/bookings/bookingsSlice'
import { takeLatestByBooking } from 'app/records/bookings/takeLatestByBooking'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import {
  getBookingsForMonthWorker,
  getBookingsForYearWorker,
  getBookingsWorker,
} from './bookingsWorkers'
import {
  getAllRSVPsRequest,
  getRSVPRequest,
  postRSVPRequest,
  updateRsvpInviteRequest,
} from './rsvpSlice'
import {
  getAllRSVPsWorker,
  getRSVPWorker,
  loadLinkedInvitations,
  postRSVPWorker,
  updateRsvpInviteWorker,
} from './rsvpWorkers'

/**
 * Keys an invitation's loads and replies by its id, so that requests for different invitations are
 * told apart.
 */
const getRsvpId = ({ payload }: { payload: { rsvpId: string } }) => payload.rsvpId

/**
 * With `takeLatest`, a new request for all invitations cancels the one still running. `takeEvery`
 * cancels nothing, so each update of an invitation runs to its end even when several overlap.
 */
export const rsvpWatchers: Watchers = [
  takeLatestById(getRSVPRequest, getRsvpId, (action) => getRSVPWorker(action)),
  takeLatest(getAllRSVPsRequest, getAllRSVPsWorker),
  takeLatestById(postRSVPRequest, getRsvpId, (action) => postRSVPWorker(action)),
  takeEvery(updateRsvpInviteRequest, updateRsvpInviteWorker),
]

/**
 * Only the newest request for the lists counts, since a later one replaces it. Months and years
 * use `takeEvery` because a request for one must not cancel that for another. Free hours of a day
 * are keyed by listing, so a newly picked day competes only with requests for the same listing.
 */
export const bookingsWatchers: Watchers = [
  takeLatest(getBookingListsRequest, getBookingsWorker),
  takeLatestByBooking(getActiveBookingRequest, getActiveBookingWorker),
  takeEvery(getBookingsListForMonthRequest, getBookingsForMonthWorker),
  takeLatestById(
    getBookingListForDayRequest,
    ({ payload }) => payload.listingId,
    (action) => getBookingsForDayWorker(action),
  ),
  takeEvery(getBookingsListForYearRequest, getBookingsForYearWorker),
  takeEvery(getBookingData, getBookingDataWorker),
]

// The names are plain strings, so a deep link has to refer to a job by exactly this text; renaming
// the action creator does not change it.
registerDeepLinkJob('getActiveBookingRequest', loadLinkedBooking)
registerDeepLinkJob('getAllRSVPsRequest', loadLinkedInvitations)
