import type { Action } from '@reduxjs/toolkit'
import { all, call, put, select, type SagaGenerator } from 'typed-redux-saga'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localizedWithArgs } from 'app/i18n/localized'
import { getActiveBookingWorker } from 'app/records/bookings/activeBookingWorker'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import {
  getActiveBookingRequest,
  getActiveBookingSuccess,
  updateBookingInvite,
} from 'app/records/bookings/bookingsSlice'
import { formatBookingState } from 'app/records/bookings/bookingTexts'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { repeatAfterSignIn } from 'app/screens/Auth/repeatAfterSignIn'
import { selectIsOpenAgain } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { isInaccessible } from 'app/services/server/classifyError'
import { whileOpen } from 'app/services/state/whileOpen'
import { quietWorker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import type { InvitationValues } from './invites/inviteTimes'
import {
  findBookedDay,
  getEventTimes,
  isUpcomingOrOngoing,
  type PublicBooking,
} from './publicBooking'
import { rsvpApi } from './rsvpRequests'
import {
  getAllRSVPsFailure,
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

/** Catches its own errors: an invitation is shown even if its guest list fails to load. */
const getGuestListWorker = quietWorker(
  'getGuestListRequest',
  function* ({ payload: { rsvpId } }: ReturnType<typeof getRSVPRequest>) {
    const { data } = yield* call(rsvpApi.getGuestListApi, rsvpId)
    // Users who have declined don't come, and the other guests needn't know of them.
    const guests = data.rsvps.filter(({ rsvp }) => rsvp !== 'not_going')
    yield* put(getGuestListSuccess({ rsvpId, data: guests }))
  },
  (_message, { payload: { rsvpId } }) => getGuestListFailure({ rsvpId }),
)

const MAX_ANSWERS = 100

/** Fetches the user's answer to the invitation, which is only in the list of the user's own invitations. */
const getMyAnswerWorker = quietWorker(
  'getMyAnswerRequest',
  function* ({ payload: { rsvpId } }: ReturnType<typeof getRSVPRequest>) {
    if (!(yield* select(selectIsAuthorized))) return
    const { data } = yield* call(rsvpApi.getMyRSVPsApi, 0, MAX_ANSWERS)
    const mine = data.rsvps.find((entry) => entry['booking-pid'] === rsvpId)
    yield* put(getMyAnswerSuccess({ rsvpId, myAnswer: mine?.rsvp ?? 'none' }))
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
  (_message, { payload: { rsvpId } }, error) =>
    getRSVPFailure({ rsvpId, isNotFound: isInaccessible(error) }),
)

/**
 * Fetches upcoming events, at least `min` unless there are fewer. A page may contain only past and declined ones: then
 * fetches one of twice the size.
 */
function* fetchEvents(
  offset: number,
  count: number,
  min: number,
): SagaGenerator<{ data: PublicBooking[]; loadedCount: number; hasMore: boolean }> {
  const { data } = yield* call(rsvpApi.getMyRSVPsApi, offset, count)
  const ids = data.rsvps
    .filter(({ rsvp }) => rsvp !== 'not_going')
    .flatMap((entry) => entry['booking-pid'] || [])
  const responses = yield* call(rsvpApi.getRSVPsApi, ids)
  const events = responses.map(({ value }) => value.data).filter(isUpcomingOrOngoing)
  const hasMore = data.rsvps.length >= count
  return events.length >= min || !hasMore
    ? { data: events, loadedCount: offset + count, hasMore }
    : yield* fetchEvents(offset, count * 2, min)
}

export const getAllRSVPsWorker = quietWorker(
  'getAllRSVPRequest',
  function* ({ payload: { offset, count } }: ReturnType<typeof getAllRSVPsRequest>) {
    const { allRsvps, getAllRSVPs } = yield* select((state: RootState) => state.rsvps)
    const { loadedCount } = getAllRSVPs
    // A further page shows at least one more event, or the list would never ask for the next one.
    const min = count > loadedCount ? allRsvps.length + 1 : 1
    yield* put(
      getAllRSVPsSuccess(yield* call(fetchEvents, offset, Math.max(count, loadedCount), min)),
    )
  },
  () => getAllRSVPsFailure(),
)

export const postRSVPWorker = quietWorker(
  'postRSVPRequest',
  function* ({ payload: { rsvpId, eventId, response } }: ReturnType<typeof postRSVPRequest>) {
    const isClosing = (action: Action) =>
      postRSVPIdle.match(action) && action.payload.rsvpId === rsvpId
    // An outcome after the invitation has closed must not affect its next visit.
    yield* whileOpen(isClosing, function* (isOpen) {
      try {
        yield* repeatAfterSignIn(() => call(rsvpApi.postRSVPApi, eventId, response))
        // Even if the invitation has closed: the screen of the event may be open by then.
        yield* put(getMyAnswerSuccess({ rsvpId, myAnswer: response ? 'going' : 'not_going' }))
        if (isOpen()) yield* put(postRSVPSuccess({ rsvpId }))
        // The guest list was fetched before the answer.
        else yield* put(getRSVPRequest({ rsvpId }))
      } catch (error) {
        if (isOpen()) yield* put(postRSVPFailure({ rsvpId }))
        // Otherwise the user would assume that the answer was saved.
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
    if (getCalledOffText(data.details?.obj_state)) {
      yield* put(getActiveBookingSuccess({ bookingId, data, message: '' }))
      return localizedWithArgs('manage_booking.has_changed', formatBookingState(data))
    }
    const { public_fields: saved = {}, schedule = [] } = data.details ?? {}
    const { guest_title, guest_notes, guest_schedule } = requestPayload
    const { eventName, eventDescription, picks } = rebase<InvitationValues>({
      eventName: (typeof saved.guest_title === 'string' && saved.guest_title) || guest_title,
      eventDescription: saved.guest_notes || guest_notes,
      picks: [],
    })
    const events = [...picks, ...(saved.guest_schedule ?? []), ...guest_schedule]
    // The booking may have changed since the form was opened, which didn't show a new day.
    const shown = events.map((event) => findBookedDay(event, schedule))
    const days = shown.some(Boolean) ? schedule.filter((day) => shown.includes(day)) : schedule
    yield* call(rsvpApi.updateRSVPInvite, bookingId, {
      guest_title: eventName,
      guest_notes: eventDescription,
      guest_schedule: days.map((day) => getEventTimes(events, day)),
    })
    yield* put(updateBookingInvite({ bookingId }))
    if (yield* select(selectIsOpenAgain, `invitation/${bookingId}`)) {
      yield* call(getActiveBookingWorker, getActiveBookingRequest({ bookingId }))
    }
  },
)

/** A link to a booking's details waits for this request. */
export function* loadLinkedInvitations({
  payload,
}: {
  payload: { offset: number; count: number }
}) {
  yield* call(getAllRSVPsWorker, getAllRSVPsRequest(payload))
}
