import type { Action } from '@reduxjs/toolkit'
import { call, put, type SagaGenerator } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { readDate } from 'app/i18n/dates'
import { formWorker } from 'app/services/forms/formWorker'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { updateBookingInvite } from 'app/records/bookings/bookingsSlice'
import type { PublicBooking } from './publicBooking'
import { rsvpApi } from './rsvpRequests'
import {
  getAllRSVPsFailure,
  getAllRSVPsIdle,
  getAllRSVPsRequest,
  getAllRSVPsSuccess,
  getGuestListFailure,
  getGuestListSuccess,
  getRSVPFailure,
  type getRSVPRequest,
  getRSVPSuccess,
  postRSVPFailure,
  postRSVPIdle,
  type postRSVPRequest,
  postRSVPSuccess,
  type updateRsvpInviteRequest,
} from './rsvpSlice'

/** An invitation shows without its guests when only they can't be loaded. */
const getGuestListWorker = worker(
  'getGuestListRequest',
  function* ({ payload: { rsvpId } }: ReturnType<typeof getRSVPRequest>) {
    const { data } = yield* call(rsvpApi.getGuestListApi, rsvpId)
    yield* put(getGuestListSuccess({ rsvpId, data: data.rsvps }))
  },
  (message, { payload: { rsvpId } }) => getGuestListFailure({ rsvpId, message }),
)

export const getRSVPWorker = worker(
  'getRSVPRequest',
  function* (action: ReturnType<typeof getRSVPRequest>) {
    const { rsvpId } = action.payload
    const { data } = yield* call(rsvpApi.getRSVPApi, rsvpId)
    yield* call(getGuestListWorker, action)
    yield* put(getRSVPSuccess({ rsvpId, data }))
  },
  (message, { payload: { rsvpId } }) => getRSVPFailure({ rsvpId, message }),
)

const isStillToCome = ({ dts_end }: PublicBooking) =>
  dts_end !== undefined && readDate(dts_end) > new Date()

/** The server counts past events as well: where they are all that comes, there may be more. */
function* fetchEvents(offset: number, count: number): SagaGenerator<PublicBooking[]> {
  const { data } = yield* call(rsvpApi.getMyRSVPsApi, offset, count)
  const ids = data.rsvps.flatMap((entry) => entry['booking-pid'] || [])
  const answers = yield* call(rsvpApi.getRSVPsApi, ids)
  const events = answers.map(({ answer }) => answer.data).filter(isStillToCome)
  const areAll = data.rsvps.length < count
  return events.length > 0 || areAll ? events : yield* fetchEvents(offset, count * 2)
}

export const getAllRSVPsWorker = worker(
  'getAllRSVPRequest',
  function* ({ payload: { offset, count } }: ReturnType<typeof getAllRSVPsRequest>) {
    if (offset === 0) yield* put(getAllRSVPsIdle())
    const events = yield* call(fetchEvents, offset, count)
    yield* put(getAllRSVPsSuccess({ data: events, message: 'All RSVPs fetched.' }))
  },
  (message) => getAllRSVPsFailure({ message }),
)

export const postRSVPWorker = worker(
  'postRSVPRequest',
  function* ({ payload: { rsvpId, eventId, response } }: ReturnType<typeof postRSVPRequest>) {
    const left = (action: Action) => postRSVPIdle.match(action) && action.payload.rsvpId === rsvpId
    // An outcome that comes after the invitation was left is nothing to its next visit.
    yield* whileOpen(left, function* (isOpen) {
      try {
        yield* call(rsvpApi.postRSVPApi, eventId, response)
        if (isOpen()) yield* put(postRSVPSuccess({ rsvpId }))
      } catch (error) {
        if (isOpen()) yield* put(postRSVPFailure({ rsvpId }))
        // The user would take it for accepted.
        else tellFailure()
        throw error
      }
    })
  },
)

export const updateRsvpInviteWorker = formWorker(
  'updateRsvpInviteWorker',
  ({ payload }: ReturnType<typeof updateRsvpInviteRequest>) => `invitation/${payload.bookingId}`,
  function* ({ payload: { bookingId, requestPayload } }) {
    yield* call(rsvpApi.updateRSVPInvite, bookingId, requestPayload)
    yield* put(updateBookingInvite({ bookingId }))
  },
)

/** What a link to a booking's details waits for. */
export function* loadLinkedInvitations({
  payload,
}: {
  payload: { offset: number; count: number }
}) {
  yield* call(getAllRSVPsWorker, getAllRSVPsRequest(payload))
}
