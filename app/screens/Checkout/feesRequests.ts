/*
 * Reads and writes the fee profiles of a guest, and has an offer take over the guest's billing
 * details. Each call returns the client's response unchanged.
 */
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import type { FeeProfile } from './feesSlice'

const api = apiClients.corvantiaAuthApi

/**
 * Reading and creating go by the user's id, updating by the id of the profile itself. Both are
 * plain strings in the same place of the address, so the compiler won't notice a mix-up.
 */
export const feeProfilesApi = {
  fetchAddressApi: (ssoId: string, type: 'BILLING' | 'VAT') =>
    api.get<FeeProfile[]>(path`/v1/fees/profiles/${ssoId}/${type}`),
  createAddressApi: (ssoId: string, profile: FeeProfile) =>
    api.post<FeeProfile>(path`/v1/fees/profiles/${ssoId}`, profile),
  updateAddressApi: (feeProfileId: string, profile: FeeProfile) =>
    api.put<FeeProfile>(path`/v1/fees/profiles/${feeProfileId}`, profile),
  updateGuestBillingForOfferReview: (bookingId: string) =>
    api.post<unknown>(path`/v1/contracts/${bookingId}/offer/update_guest_billing`),
}
