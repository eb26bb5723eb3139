import type { NavigationAction } from '@react-navigation/native'
import { createAction } from '@reduxjs/toolkit'
import { createBehaviorSubject, createSubject } from 'app/basics/createSubject'
import type { IdeasSortTypes } from 'app/screens/IdeasPages/ideasRecords'
import type { Route } from './routeParams'

/** The jobs that must run before some links can be followed, with their payloads. */
export type DeepLinkJobs = {
  /** Loads the booking, and publishes the route of its chat. */
  getActiveBookingRequest: { bookingId: string; deeplink: true }
  getAllRSVPsRequest: { offset: number; count: number }
  getUgcEligibleBookingsWorker: undefined
  /** Publishes the navigation to the photo. */
  updateNavHistory: { imageId: string }
  handleCalendarDeeplink: undefined
  /** Publishes the navigation to the calendar. */
  handleCalendarCode: { spaceId: string; cronofyAuthCode: string }
  sortIdeasActivityScreen: IdeasSortTypes
}

/** What must be done before the app can follow a link. */
export type AsyncDeepLinkPayload = {
  /** The job to run. Without one the link only waits until the user has signed in. */
  action?: keyof DeepLinkJobs
  actionPayload?: unknown
  /** Opened after the job. */
  route?: Route
  dispatchAction?: NavigationAction
  needsAuth?: boolean
  /** Dispatched instead, if `needsAuth` is set and nobody is signed in. */
  unauthenticatedAction?: NavigationAction
}

/** Runs the job of a link, then follows the link. */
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
  /** The linked record couldn't be loaded: the user sees an error message. */
  error?: boolean
  /** Why, if the default text is too general. */
  message?: string
}

/**
 * The app follows every link that is published here. A new subscriber receives the latest one, since the first link
 * may arrive before the navigator has mounted.
 */
export const DeeplinkNavigationSubject$ = createBehaviorSubject<DeepLinkMessage>({})

/**
 * Emits when a link will open no further screen by itself: its job has ended, or it waits for the user to sign in or to
 * accept new terms.
 */
export const LinkSettledSubject$ = createSubject<void>()

/** Emits the route key of the screen that a link has just opened. */
export const LinkedScreenSubject$ = createSubject<string | null>()
