import { array, object, string } from 'app/basics/schema'
import { apiClients } from 'app/services/server/apiClients'
import { fetchAllSettled } from 'app/services/server/fetchAllSettled'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { guestListEntry, publicBooking } from './publicBooking'
import type { InvitationTexts } from './rsvpSlice'

const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

const guests = object({ rsvps: array(guestListEntry, []) })
/** An open invitation has another answer, or lacks it. */
const answer = (value: unknown) => (value === 'going' || value === 'not_going' ? value : 'unknown')
const invitation = object({ 'booking-pid': string(), rsvp: answer })
const invitations = object({ rsvps: array(invitation, []) })

const getAuthedRSVPApi = (id: string) =>
  parseResponse(publicBooking, api.get(path`/v2/bookings/${id}`))

/** `id` is the public id of an event, "pid-" and a code; only `postRSVPApi` takes the event's `_id`. */
export const rsvpApi = {
  /** Without authentication: anyone who has the link can see the invitation. */
  getRSVPApi: (id: string) =>
    parseResponse(publicBooking, corvantiaAnonymousApi.get(path`/v2/bookings/${id}`)),
  getAuthedRSVPApi,
  getRSVPsApi: (ids: string[]) => fetchAllSettled('getRSVPsApi', ids, getAuthedRSVPApi),
  updateRSVPInvite: (bookingId: string, texts: InvitationTexts) =>
    api.put(path`/v2/bookings/${bookingId}/guest/update`, texts),
  getGuestListApi: (id: string) =>
    parseResponse(guests, api.get(path`/v1/attendees/rsvps/booking/${id}`)),
  postRSVPApi: (id: string, isComing: boolean) =>
    api.put(path`/v1/attendees/rsvp/booking/${id}/${isComing ? 'going' : 'not_going'}`),
  getMyRSVPsApi: (offset: number, count: number) =>
    parseResponse(
      invitations,
      api.get('/v1/attendees/rsvps/sso/me', { params: { count, offset } }),
    ),
}
