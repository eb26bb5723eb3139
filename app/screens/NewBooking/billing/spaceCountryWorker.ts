/*
 * Loads the spaces that the user owns and puts them in the store, where the first one supplies the
 * default billing country. While this runs, processBillingWorker may be waiting for one of the two
 * outcomes.
 */
import { call, put, select } from 'typed-redux-saga'
import { array, object } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import {
  getSpaceCountryStatusFailure,
  getSpaceCountryStatusSuccess,
} from 'app/screens/NewBooking/spaceCountrySlice'
import { space } from 'app/services/profile/profile'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'

const ownerSpaces = object({ spaces: array(space, []) })

const getOwnerSpaces = (ssoId: string) =>
  parseResponse(ownerSpaces, apiClients.corvantiaAuthApi.get(path`/v1/spaces/owner/${ssoId}`))

export const getSpaceCountryStatusWorker = quietWorker(
  'getSpaceCountryStatus',
  function* () {
    // The inner select runs first and its result becomes the argument of the call, with an empty
    // string if there is no user ID.
    const { data } = yield* call(getOwnerSpaces, (yield* select(ssoIdSelector)) ?? '')
    yield* put(getSpaceCountryStatusSuccess(data))
  },
  () => getSpaceCountryStatusFailure(localized('account_edit.payments.space_country_fetch_error')),
)
