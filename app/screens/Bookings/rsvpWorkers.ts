import type { Action } from '@reduxjs/toolkit'
import { all, call, put, select, type SagaGenerator } from 'typed-redux-saga'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { getActiveBookingWorker } from 'app/records/bookings/activeBookingWorker'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { getActiveBookingRequest, updateBookingInvite } from 'app/records/bookings/bookingsSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { selectIsOpenAgain } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { whileOpen } from 'app/services/state/whileOpen'
import { quietWorker } from 'app/services/state/worker'
import type { InvitationValues } from './invites/inviteTimes'
import { isStillToCome, isWithinBooking, type PublicBooking } from './publicBooking'
import { rsvpApi } from './rsvpRequests'
import {
  getAllRSVPsRequest,
  getAllRSVPsSuccess,
  getGuestListFailure,
  getGuestListSuccess,
  getMyAnswerSuccess,
  getRSVPFailure,
  getRSVPRequest,
  getRSVPSuccess,
  postRSVPFailure,
  postRSVPIdle,
  type postRSVPRequest,
  postRSVPSuccess,
  type updateRsvpInviteRequest,
} from './rsvpSlice'

/** An invitation shows without its guests when only they can't be loaded. */
const getGuestListWorker = quietWorker(
  'getGuestListRequest',
  function* ({ payload: { rsvpId } }: ReturnType<typeof getRSVPRequest>) {
    const { data } = yield* call(rsvpApi.getGuestListApi, rsvpId)
    // Who has declined doesn't come, and needn't be known to those who do.
    const guests = data.rsvps.filter(({ rsvp }) => rsvp !== 'not_going')
    yield* put(getGuestListSuccess({ rsvpId, data: guests }))
  },
  (_message, { payload: { rsvpId } }) => getGuestListFailure({ rsvpId }),
)

const MAX_ANSWERS = 100

/** What the user has answered to the invitation, which only their own list tells. */
const getMyAnswerWorker = quietWorker(
  'getMyAnswerRequest',
  function* ({ payload: { rsvpId } }: ReturnType<typeof getRSVPRequest>) {
    if (!(yield* select(selectIsAuthorized))) return
    const { data } = yield* call(rsvpApi.getMyRSVPsApi, 0, MAX_ANSWERS)
    const mine = data.rsvps.find((entry) => entry['booking-pid'] === rsvpId)
    yield* put(getMyAnswerSuccess({ rsvpId, myAnswer: mine?.rsvp ?? '' }))
  },
)

export const getRSVPWorker = quietWorker(
  'getRSVPRequest',
  function* (action: ReturnType<typeof getRSVPRequest>) {
    const { rsvpId } = action.payload
    const { data } = yield* call(rsvpApi.getRSVPApi, rsvpId)
    yield* all([call(getGuestListWorker, action), call(getMyAnswerWorker, action)])
    yield* put(getRSVPSuccess({ rsvpId, data }))
  },
  (_message, { payload: { rsvpId } }) => getRSVPFailure({ rsvpId }),
)

/** The server counts past and declined events as well: where they are all that comes, there may be more. */
function* fetchEvents(offset: number, count: number): SagaGenerator<PublicBooking[]> {
  const { data } = yield* call(rsvpApi.getMyRSVPsApi, offset, count)
  const ids = data.rsvps
    .filter(({ rsvp }) => rsvp !== 'not_going')
    .flatMap((entry) => entry['booking-pid'] || [])
  const answers = yield* call(rsvpApi.getRSVPsApi, ids)
  const events = answers.map(({ answer }) => answer.data).filter(isStillToCome)
  const areAll = data.rsvps.length < count
  return events.length > 0 || areAll ? events : yield* fetchEvents(offset, count * 2)
}

export const getAllRSVPsWorker = quietWorker(
  'getAllRSVPRequest',
  function* ({ payload: { offset, count } }: ReturnType<typeof getAllRSVPsRequest>) {
    const events = yield* call(fetchEvents, offset, count)
    yield* put(getAllRSVPsSuccess({ data: events }))
  },
)

export const postRSVPWorker = quietWorker(
  'postRSVPRequest',
  function* ({ payload: { rsvpId, eventId, response } }: ReturnType<typeof postRSVPRequest>) {
    const left = (action: Action) => postRSVPIdle.match(action) && action.payload.rsvpId === rsvpId
    // An outcome that comes after the invitation was left is nothing to its next visit.
    yield* whileOpen(left, function* (isOpen) {
      try {
        yield* call(rsvpApi.postRSVPApi, eventId, response)
        // The event itself may be open by then.
        yield* put(getMyAnswerSuccess({ rsvpId, myAnswer: response ? 'going' : 'not_going' }))
        if (isOpen()) yield* put(postRSVPSuccess({ rsvpId }))
        // Who else comes was read before the answer.
        else yield* put(getRSVPRequest({ rsvpId }))
      } catch (error) {
        if (isOpen()) yield* put(postRSVPFailure({ rsvpId }))
        // The user would take it for accepted.
        else showErrorToast()
        throw error
      }
    })
  },
)

export const updateRsvpInviteWorker = formWorker(
  'updateRsvpInviteWorker',
  ({ payload }: ReturnType<typeof updateRsvpInviteRequest>) => `invitation/${payload.bookingId}`,
  function* ({ payload: { bookingId, requestPayload } }, rebase) {
    const { data } = yield* call(bookingsApi.getBookingApi, bookingId)
    const { public_fields: saved = {}, schedule = [] } = data.details ?? {}
    const { guest_title, guest_notes, guest_schedule } = requestPayload
    const { eventName, eventDescription, picks } = rebase<InvitationValues>({
      eventName: (typeof saved.guest_title === 'string' && saved.guest_title) || guest_title,
      eventDescription: saved.guest_notes || guest_notes,
      picks: {},
    })
    yield* call(rsvpApi.updateRSVPInvite, bookingId, {
      guest_title: eventName,
      guest_notes: eventDescription,
      guest_schedule: guest_schedule.map((day, place) => {
        const [previous, booked] = [saved.guest_schedule?.at(place), schedule.at(place)]
        const isKept = !picks[place] && previous && booked && isWithinBooking(previous, booked)
        return isKept ? previous : day
      }),
    })
    yield* put(updateBookingInvite({ bookingId }))
    if (yield* select(selectIsOpenAgain, `invitation/${bookingId}`)) {
      yield* call(getActiveBookingWorker, getActiveBookingRequest({ bookingId }))
    }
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
