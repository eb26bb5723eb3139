/*
 * Reads, creates and updates fee profiles on the server, and parses each response against the
 * feeProfile shape.
 */
import { array } from 'app/basics/schema'
import { feeProfile, type FeeProfile } from 'app/records/fees/feeProfile'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'

const api = apiClients.corvantiaAuthApi

export const feeProfilesApi = {
  // Gives a list even for a single type, so callers must pick the record they need.
  fetchAddressApi: (ssoId: string, type: 'BILLING' | 'VAT') =>
    parseResponse(array(feeProfile), api.get(path`/v1/fees/profiles/${ssoId}/${type}`)),
  createAddressApi: (ssoId: string, profile: FeeProfile) =>
    parseResponse(feeProfile, api.post(path`/v1/fees/profiles/${ssoId}`, profile)),
  // The ID in this path is the profile's, whereas creating takes the user's.
  updateAddressApi: (feeProfileId: string, profile: FeeProfile) =>
    parseResponse(feeProfile, api.put(path`/v1/fees/profiles/${feeProfileId}`, profile)),
}
