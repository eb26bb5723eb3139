/*
 * Answers a request for the event policy of a listing: it reads the language and the type of space
 * from the store, asks the server, and stores the result under the listing's id. Success and
 * failure each end in an action that the policy section of the rules reacts to.
 */
import { call, put, select } from 'typed-redux-saga'
import { array, object, string } from 'app/basics/schema'
import { normalizeLocale } from 'app/i18n/locale'
import { settings } from 'app/platform/settings/settings'
import {
  getSocialEventsPolicyFailure,
  getSocialEventsPolicySuccess,
  type getSocialEventsPolicy,
} from 'app/records/bookingInProgress/hostRulesSlice'
import { selectListing } from 'app/records/listings/listingSelectors'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { quietWorker } from 'app/services/state/worker'
import { preferredLangSelector } from 'app/session/userSelectors'

const eventsPolicy = object({ social_events_policy: array(string(), []) })

/** Fetches the event policy for a type of space, in the language of the locale. */
const fetchSocialEventsPolicyRequest = (spaceType: string, locale: string) =>
  requireResponse(
    'fetchSocialEventsPolicyRequest',
    getRequest({
      endpoint: Endpoints.SocialEventsPolicy,
      params: { locale },
      query: { space_type: spaceType },
      options: { authToken: settings.CV_BAKED_AUTH || null },
    }),
    (response) => parseOrThrow(eventsPolicy, response).social_events_policy,
  )

/**
 * The failure action reuses the payload of the request, so it reaches the same listing. The
 * message is dropped, as that action carries no text.
 */
export const getEventPolicyWorker = quietWorker(
  'getEventPolicyWorker',
  function* ({ payload: { listingId } }: ReturnType<typeof getSocialEventsPolicy>) {
    const locale = normalizeLocale(yield* select(preferredLangSelector))
    // The default applies only if the tag is undefined; the request is then still made, with an
    // empty space type.
    const { space_type_tag = '' } = yield* select(selectListing, listingId)
    // The saga waits here. If the request fails, call throws and the success action below is
    // skipped. listingId was taken from the action beforehand, so the answer goes to the listing
    // that asked for it.
    const policy = yield* call(fetchSocialEventsPolicyRequest, space_type_tag, locale)
    yield* put(getSocialEventsPolicySuccess({ listingId, policy }))
  },
  (_message, { payload }) => getSocialEventsPolicyFailure(payload),
)
