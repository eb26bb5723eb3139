/*
 * Fetches the spaces that belong to the user of the current session and puts the response body
 * into the calendar slice; a failure stores a fixed localized message, not the text of the error.
 */
import { call, put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import { worker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  getSpaceCountryStatusFailure,
  getSpaceCountryStatusSuccess,
  type OwnerSpaces,
} from './hostCalendarSlice'

const getOwnerSpaces = (ssoId: string) =>
  apiClients.corvantiaAuthApi.get<OwnerSpaces>(path`/v1/spaces/owner/${ssoId}`)

export const getSpaceCountryStatusWorker = worker(
  'getSpaceCountryStatus',
  function* () {
    // A missing id becomes an empty string, so the request is still made.
    const { data } = yield* call(getOwnerSpaces, (yield* select(ssoIdSelector)) ?? '')
    yield* put(getSpaceCountryStatusSuccess(data))
  },
  () =>
    getSpaceCountryStatusFailure({
      message: localized('account_edit.payments.space_country_fetch_error'),
    }),
)
