/*
 * Renders the root stack and runs the One Tap tracking after mounting and after each change of the
 * SSO id, with '' for none.
 */
import { useEffect } from 'react'
import { TrackGoogleOneTapFeature } from 'app/analytics/accountEvents'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { rootRoutes } from './rootRoutes'
import { RouteStack } from './RouteStack'

/** The root navigator. */
export function ModalStack() {
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  useEffect(() => TrackGoogleOneTapFeature(ssoId), [ssoId])
  return <RouteStack routes={rootRoutes} />
}
