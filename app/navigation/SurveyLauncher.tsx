import { useSyncExternalStore } from 'react'
import { useSurveys } from 'app/screens/Surveys/useSurveys'
import { CurrentRoute, navigationRef } from './navigationService'
import { useSurveyLaunch } from './useSurveyLaunch'

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener)

/** Offers surveys, each on the screen that it is about. Drawn once the navigator can move. */
export function SurveyLauncher() {
  // Which survey is due depends on the open screen.
  useSyncExternalStore(onNavigation, CurrentRoute)
  useSurveyLaunch(useSurveys())
  return null
}
