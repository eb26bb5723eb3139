import { useSyncExternalStore } from 'react'
import { useSurveys } from 'app/screens/Surveys/useSurveys'
import { CurrentRoute, navigationRef } from './navigationService'
import { useSurveyLaunch } from './useSurveyLaunch'

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener)

/** Opens surveys, each on the screen that it is about. Mounts once the navigation container is ready. */
export function SurveyLauncher() {
  // Re-renders on navigation: which survey is due depends on the open screen.
  useSyncExternalStore(onNavigation, CurrentRoute)
  useSurveyLaunch(useSurveys())
  return null
}
