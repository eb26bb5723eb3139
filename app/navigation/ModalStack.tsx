import { useEffect } from 'react'
import { TrackGoogleOneTapFeature } from 'app/analytics/accountEvents'
import { useSurveys } from 'app/screens/Surveys/useSurveys'
import { useAppSelector } from 'app/store/useAppSelector'
import { ssoIdSelector } from 'app/store/userSelectors'
import { rootRoutes } from './rootRoutes'
import { RouteStack } from './RouteStack'
import { useSurveyLaunch } from './useSurveyLaunch'

/** The root navigator. */
export function ModalStack() {
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  useEffect(() => TrackGoogleOneTapFeature(ssoId), [ssoId])
  useSurveyLaunch(useSurveys())
  return <RouteStack routes={rootRoutes} />
}
