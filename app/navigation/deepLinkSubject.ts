import type { NavigationAction } from '@react-navigation/native'
import { createAction } from '@reduxjs/toolkit'
import { createBehaviorSubject, createSubject } from 'app/basics/createSubject'
import type { IdeasSortTypes } from 'app/screens/IdeasPages/ideasRecords'
import type { Route } from './routeParams'

/** The work that links ask for, with what each job is given. */
export type DeepLinkJobs = {
  /** Loads the booking, and publishes the route of its chat. */
  getActiveBookingRequest: { bookingId: string; deeplink: true }
  getAllRSVPsRequest: { offset: number; count: number }
  getUgcEligibleBookingsWorker: undefined
  /** Publishes the way to the photo itself. */
  updateNavHistory: { imageId: string }
  handleCalendarDeeplink: undefined
  /** Publishes the way to the calendar itself. */
  handleCalendarCode: { spaceId: string; cronofyAuthCode: string }
  sortIdeasActivityScreen: IdeasSortTypes
}

/** What must be done before the app can follow a link. */
export type AsyncDeepLinkPayload = {
  /** The name of the job; without one the link only waits for its user. */
  action?: keyof DeepLinkJobs
  actionPayload?: unknown
  /** Followed after the work. */
  route?: Route
  dispatchAction?: NavigationAction
  needsAuth?: boolean
  /** Followed in place of the work when it needs a signed-in user and there is none. */
  unauthenticatedAction?: NavigationAction
}

/** Starts that work. */
export const handleAsyncDeepLink = createAction<AsyncDeepLinkPayload>(
  'profiles/handleAsyncDeepLink',
)

export type DeepLinkMessage = {
  route?: Route
  dispatchAction?: NavigationAction
  isAsync?: boolean
  payload?: AsyncDeepLinkPayload
  /** Only a host may follow the link. */
  requiresHost?: boolean
  /** The link led nowhere; there is nothing to follow. */
  error?: boolean
}

/**
 * Whatever is published here, the app follows. The latest message is kept for the navigator, which
 * is drawn later than the first link may arrive.
 */
export const DeeplinkNavigationSubject$ = createBehaviorSubject<DeepLinkMessage>({})

/** The key of the screen to which a link has just led. */
export const LinkedScreenSubject$ = createSubject<string | null>()
