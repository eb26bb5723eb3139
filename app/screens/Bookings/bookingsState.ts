import { takeEvery, takeLatest } from 'redux-saga/effects'
import { registerDeepLinkJob } from 'app/navigation/deepLinkJobs'
import { getActiveBookingWorker, loadLinkedBooking } from 'app/records/bookings/activeBookingWorker'
import {
  getActiveBookingRequest,
  getBookingData,
  getBookingListForDayRequest,
  getBookingListsRequest,
  getBookingsListForMonthRequest,
  getBookingsListForYearRequest,
} from 'app/records/bookings/bookingsSlice'
import { takeLatestOfBooking } from 'app/records/bookings/takeLatestOfBooking'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { Watchers } from 'app/session/watchers'
import {
  getBookingDataWorker,
  getBookingsForDayWorker,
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

const getRsvpId = ({ payload }: { payload: { rsvpId: string } }) => payload.rsvpId

export const rsvpWatchers: Watchers = [
  takeLatestOf(getRSVPRequest, getRsvpId, (action) => getRSVPWorker(action)),
  takeLatest(getAllRSVPsRequest, getAllRSVPsWorker),
  takeLatestOf(postRSVPRequest, getRsvpId, (action) => postRSVPWorker(action)),
  takeEvery(updateRsvpInviteRequest, updateRsvpInviteWorker),
]

export const bookingsWatchers: Watchers = [
  takeLatest(getBookingListsRequest, getBookingsWorker),
  takeLatestOfBooking(getActiveBookingRequest, getActiveBookingWorker),
  takeEvery(getBookingsListForMonthRequest, getBookingsForMonthWorker),
  takeLatestOf(
    getBookingListForDayRequest,
    ({ payload }) => payload.listingId,
    (action) => getBookingsForDayWorker(action),
  ),
  takeEvery(getBookingsListForYearRequest, getBookingsForYearWorker),
  takeEvery(getBookingData, getBookingDataWorker),
]

registerDeepLinkJob('getActiveBookingRequest', loadLinkedBooking)
registerDeepLinkJob('getAllRSVPsRequest', loadLinkedInvitations)
