/*
 * Starts and reads a guest's identity session at one address per user: a POST creates it, a GET
 * returns its present state, and both replies are parsed as `identitySession`.
 */
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { identitySession } from 'app/records/bookingInProgress/identitySession'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'

const api = apiClients.corvantiaAuthApi

type SessionBody = {
  /** The listing that is to be booked. */
  trigger_id: string
  alcohol: boolean
  metro?: string
  country?: string
  schedule: BookingSchedule[]
  orderType: 'android' | 'ios'
}

export const identityApi = {
  // The body is spread last, but its type has neither of the fixed keys, so they stay as written.
  createIdentitySession: (ssoId: string, body: SessionBody) =>
    parseResponse(
      identitySession,
      api.post(path`/v2/payments/users/${ssoId}/verification`, {
        trigger_type: 'listing',
        needsKey: true,
        ...body,
      }),
    ),
  // No listing is sent: the session belongs to the user, and the caller has to remember which
  // booking it is for.
  getIdentitySession: (ssoId: string) =>
    parseResponse(identitySession, api.get(path`/v2/payments/users/${ssoId}/verification`)),
}
