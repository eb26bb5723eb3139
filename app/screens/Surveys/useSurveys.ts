import { useDispatch } from 'react-redux'
import { getSurveys } from 'app/analytics/remoteConfig'
import { CurrentRoute, Navigate } from 'app/navigation/navigationService'
import { getValidSurveys, setSurveySeen, type SurveyDefinition } from 'app/session/userSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectAllValidSurveys } from 'app/session/userSelectors'
import { forgetSurveySeen, markSurveySeen } from './surveyMarks'

function parseSurveys(text: string): SurveyDefinition[] {
  try {
    const definitions: unknown = JSON.parse(text)
    return Array.isArray(definitions) ? definitions : []
  } catch {
    // Without surveys the value is empty.
    return []
  }
}

export function useSurveys() {
  // The compiler would keep the survey of an earlier route.
  'use no memo'
  const dispatch = useDispatch()
  const validSurveys = useAppSelector(selectAllValidSurveys)
  const surveyDetails = parseSurveys(getSurveys())

  const dispatchGetSurveys = (definitions: SurveyDefinition[]) =>
    void dispatch(getValidSurveys(definitions))

  const dispatchSurveySeen = (statsigId: string) => {
    void markSurveySeen(statsigId)
    dispatch(setSurveySeen(statsigId))
  }

  return {
    validSurveys,
    surveyDetails,
    dispatchGetSurveys,
    dispatchSurveySeen,
    clearSurveySeen: async (statsigId: string) => {
      await forgetSurveySeen(statsigId)
      dispatchGetSurveys(surveyDetails)
    },
    getSurvey: (statsigId: string): Partial<SurveyDefinition> =>
      surveyDetails.find(({ statsig_id }) => statsig_id === statsigId) ?? {},
    /** The survey due on the route that is open now. */
    activeSurvey: validSurveys.find(
      ({ on, seen, location }) => on && !seen && location === CurrentRoute(),
    )?.statsig_id,
    navigateToSurvey: (statsigId: string) => {
      Navigate('SurveyBottomSheetScreen', { surveyId: statsigId })
      dispatchSurveySeen(statsigId)
    },
  }
}
