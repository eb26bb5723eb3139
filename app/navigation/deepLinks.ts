import { localized } from 'app/i18n/localized'
import { IdeasSortTypes } from 'app/screens/IdeasPages/ideasRecords'
import type { AsyncDeepLinkPayload, DeepLinkJobs, DeepLinkMessage } from './deepLinkSubject'
import { hostCalendarRoute } from './hostCalendarRoute'
import { parseUrl } from './parseUrl'
import { resetSearchTab, type PlainRoute } from './resetSearchTab'

type Query = Record<string, string | undefined>
type Handler = (segments: string[], query: Query) => DeepLinkMessage | undefined

const job = <Name extends keyof DeepLinkJobs>(
  action: Name,
  actionPayload: DeepLinkJobs[Name],
  rest?: Omit<AsyncDeepLinkPayload, 'action' | 'actionPayload'>,
): DeepLinkMessage => ({ isAsync: true, payload: { action, actionPayload, ...rest } })

const ideas: PlainRoute[] = [{ name: 'LandingScreen' }, { name: 'IdeasScreen' }]
const uploadSheet = 'IdeasUploadSheetScreen'

const openUpload = () =>
  job('getUgcEligibleBookingsWorker', undefined, {
    needsAuth: true,
    unauthenticatedAction: resetSearchTab(ideas, [
      {
        name: 'SignInScreen',
        params: {
          customTitle: localized('account.sign_in.title.ugc_upload'),
          nextScreen: uploadSheet,
        },
      },
    ]),
    dispatchAction: resetSearchTab([...ideas, { name: uploadSheet }]),
  })

function openIdeasActivity(activityId: string, query: Query): DeepLinkMessage {
  const filters = {
    selectedTagIds: query.tags ? query.tags.split(',') : [],
    selectedLocationId: query.location ?? '',
  }
  const hasQuery = Object.keys(query).length > 0
  const dispatchAction = resetSearchTab([
    { name: 'LandingScreen' },
    { name: 'IdeasScreen', params: { defaultToActivityTab: true } },
    { name: 'IdeasActivityScreen', params: { activityId, ...(hasQuery && filters) } },
  ])
  const sortType = Object.values(IdeasSortTypes).find((type) => type === query.sort)
  return sortType
    ? job('sortIdeasActivityScreen', sortType, { dispatchAction })
    : { dispatchAction }
}

const handleReferralDeeplink: Handler = ([referralId = '']) => ({
  route: ['SignUpScreen', { referralId }],
})

const handleBoardsDeeplink: Handler = (
  [externalId],
  { project_invite_id: projectInviteId = null },
) => ({
  route: externalId
    ? ['DeepLinkBoardScreen', { externalId, projectInviteId }]
    : ['DeepLinkBoardsScreen'],
})

const handleInboxDeeplink: Handler = ([bookingId]) =>
  bookingId
    ? job('getActiveBookingRequest', { bookingId, deeplink: true }, { needsAuth: true })
    : { route: ['MessageThreadsScreen'] }

const handleManageBookingDeeplink: Handler = ([bookingId]) =>
  bookingId
    ? // The screen fetches its booking itself.
      { isAsync: true, payload: { needsAuth: true, route: ['ManageBooking', { bookingId }] } }
    : undefined

const handleBookingDetailsDeeplink: Handler = ([bookingId]) =>
  bookingId
    ? job(
        'getAllRSVPsRequest',
        { offset: 0, count: 5 },
        { needsAuth: true, route: ['BookDetailsScreen', { bookingId }] },
      )
    : undefined

const handlePagesDeeplink: Handler = ([kind, _id, rwg_token = null]) =>
  kind === 'listings' && _id ? { route: ['ListingScreen', { _id, rwg_token }] } : undefined

const handleInviteDeeplink: Handler = ([name = '']) => {
  const [, pid] = name.split('pid-')
  return pid ? { route: ['AttendeeInviteScreen', { pid }] } : undefined
}

const handleSettingsDeeplink: Handler = () => ({
  isAsync: true,
  payload: { needsAuth: true, route: ['NotificationSettings'] },
})

const handleIdeasDeeplink: Handler = ([pageOrImageId, activityId], query) => {
  if (!pageOrImageId) return undefined
  if (pageOrImageId === 'upload') return openUpload()
  if (pageOrImageId === 'activity' && activityId) return openIdeasActivity(activityId, query)
  if (pageOrImageId === 'activity' || pageOrImageId === 'featured') {
    return { route: ['IdeasScreen', { defaultToActivityTab: pageOrImageId === 'activity' }] }
  }
  return job('updateNavHistory', { imageId: pageOrImageId })
}

const handleCalendarDeeplink: Handler = (
  _segments,
  { space_id: spaceId, auth_code: cronofyAuthCode },
) => ({
  requiresHost: true,
  ...(spaceId && cronofyAuthCode
    ? job('handleCalendarCode', { spaceId, cronofyAuthCode })
    : job('handleCalendarDeeplink', undefined, { route: hostCalendarRoute() })),
})

const handleMyListingsDeeplink: Handler = () => ({
  requiresHost: true,
  route: ['EditListingScreen', { screen: 'MySpacesScreen' }],
})

/** What each link opens, by its first path segment. */
export const deepLinkHandlers: Record<string, Handler> = {
  referrals: handleReferralDeeplink,
  boards: handleBoardsDeeplink,
  inbox: handleInboxDeeplink,
  manage_booking: handleManageBookingDeeplink,
  booking_details: handleBookingDetailsDeeplink,
  pages: handlePagesDeeplink,
  invite: handleInviteDeeplink,
  settings: handleSettingsDeeplink,
  ideas: handleIdeasDeeplink,
  calendar: handleCalendarDeeplink,
  mylistings: handleMyListingsDeeplink,
}

/** Parses a link into what the app does to follow it. Undefined if the app has no screen for it. */
export function getDeepLink(url: string): DeepLinkMessage | undefined {
  const { query, paths } = parseUrl(url)
  const [first, ...segments] = paths
  const key = first.toLowerCase()
  return Object.hasOwn(deepLinkHandlers, key) ? deepLinkHandlers[key](segments, query) : undefined
}
