import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import type { GuestListEntry, PublicBooking } from './publicBooking'
import type { InvitationTexts } from './rsvpSlice'

const { corvantiaAnonymousApi, corvantiaAuthApi: api } = apiClients

const getAuthedRSVPApi = (id: string) => api.get<PublicBooking>(path`/v2/bookings/${id}`)

/** The ids of events are the public ones, "pid-" and a code. */
export const rsvpApi = {
  /** Whoever has the link may read the invitation, signed in or not. */
  getRSVPApi: (id: string) => corvantiaAnonymousApi.get<PublicBooking>(path`/v2/bookings/${id}`),
  getAuthedRSVPApi,
  getRSVPsApi: (ids: string[]) => Promise.all(ids.map(getAuthedRSVPApi)),
  updateRSVPInvite: (bookingId: string, texts: InvitationTexts) =>
    api.put(path`/v2/bookings/${bookingId}/guest/update`, texts),
  getGuestListApi: (id: string) =>
    api.get<{ rsvps?: GuestListEntry[] }>(path`/v1/attendees/rsvps/booking/${id}`),
  postRSVPApi: (id: string, isComing: boolean) =>
    api.put(path`/v1/attendees/rsvp/booking/${id}/${isComing ? 'going' : 'not_going'}`),
  getMyRSVPsApi: (offset: number, count: number) =>
    api.get<{ rsvps?: { 'booking-pid'?: string }[] }>('/v1/attendees/rsvps/sso/me', {
      params: { count, offset },
    }),
}
