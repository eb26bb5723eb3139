import type { NavigationAction } from '@react-navigation/native'
import { createRememberingSubject } from 'app/services/state/createSubject'

export type LinkRoute = [name: string, params?: object]

/** Work that must be done before the app can follow a link. */
export type AsyncDeepLinkPayload = {
  action: (action: { payload: never }) => Generator
  actionPayload?: unknown
  /** Followed after the work. */
  route?: LinkRoute
  dispatchAction?: NavigationAction
  needsAuth?: boolean
  /** Followed in place of the work when it needs a signed-in user and there is none. */
  unauthenticatedAction?: NavigationAction
}

export type DeepLinkMessage = {
  route?: LinkRoute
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
export const DeeplinkNavigationSubject$ = createRememberingSubject<DeepLinkMessage>({})
