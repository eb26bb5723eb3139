import { list } from 'app/basics/shape'
import { feeProfile, type FeeProfile } from 'app/records/fees/feeProfile'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import { shapedAnswer } from 'app/services/server/shapedAnswer'

const api = apiClients.corvantiaAuthApi

export const feeProfilesApi = {
  fetchAddressApi: (ssoId: string, type: 'BILLING' | 'VAT') =>
    shapedAnswer(list(feeProfile), api.get(path`/v1/fees/profiles/${ssoId}/${type}`)),
  createAddressApi: (ssoId: string, profile: FeeProfile) =>
    shapedAnswer(feeProfile, api.post(path`/v1/fees/profiles/${ssoId}`, profile)),
  updateAddressApi: (feeProfileId: string, profile: FeeProfile) =>
    shapedAnswer(feeProfile, api.put(path`/v1/fees/profiles/${feeProfileId}`, profile)),
}
