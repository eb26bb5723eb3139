/*
 * Connects the remotely configured surveys with the store and the marks kept on the device.
 * Definitions are parsed from the setting, checked by a saga after `dispatchGetSurveys`, and come
 * back as `validSurveys`, from which the survey due is picked.
 */
import { useDispatch } from 'react-redux'
import { getSurveys } from 'app/analytics/remoteConfig'
import { array, required, number, object, string, type Schema } from 'app/basics/schema'
import { CurrentRoute, Navigate } from 'app/navigation/navigationService'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectAllValidSurveys } from 'app/session/userSelectors'
import { getValidSurveys, setSurveySeen, type SurveyDefinition } from 'app/session/userSlice'
import { forgetSurveySeen, markSurveySeen } from './surveyMarks'

const definitions: Schema<SurveyDefinition[]> = array(
  object({
    statsig_id: required(string()),
    location: string(''),
    title: string(''),
    description: string(''),
    typeform_id: string(''),
    expiration_duration: number(),
  }),
  [],
)

function parseSurveys(setting: string) {
  try {
    return definitions(JSON.parse(setting))
  } catch {
    // Without surveys the setting is empty.
    return []
  }
}

export function useSurveys() {
  // The React Compiler would memoise the survey of a previous route.
  'use no memo'
  const dispatch = useDispatch()
  const validSurveys = useAppSelector(selectAllValidSurveys)
  const surveyDetails = parseSurveys(getSurveys())

  const dispatchGetSurveys = (surveys: SurveyDefinition[]) =>
    void dispatch(getValidSurveys(surveys))

  const dispatchSurveySeen = (statsigId: string) => {
    // The write isn't awaited; the dispatch below hides the survey at once.
    void markSurveySeen(statsigId)
    dispatch(setSurveySeen(statsigId))
  }

  return {
    validSurveys,
    surveyDetails,
    dispatchGetSurveys,
    dispatchSurveySeen,
    clearSurveySeen: async (statsigId: string) => {
      // Must finish first, because the check that follows reads the mark again.
      await forgetSurveySeen(statsigId)
      dispatchGetSurveys(surveyDetails)
    },
    // Searches the setting, so it also finds a survey that hasn't been checked yet.
    getSurvey: (statsigId: string): Partial<SurveyDefinition> =>
      surveyDetails.find(({ statsig_id }) => statsig_id === statsigId) ?? {},
    /** The survey due on the route that is open now. */
    activeSurvey: validSurveys.find(
      ({ on, seen, location }) => on && !seen && location === CurrentRoute(),
    )?.statsig_id,
    navigateToSurvey: (statsigId: string) => {
      const offered = validSurveys.find(({ statsig_id }) => statsig_id === statsigId)
      Navigate('SurveyBottomSheetScreen', { surveyId: statsigId })
      // Marks it on opening; the sheet marks it again on closing, with a later time.
      dispatchSurveySeen(statsigId)
      // Else the next one for this screen would open as soon as this one closes.
      for (const { statsig_id, location } of validSurveys) {
        // Sets only the flag in the store. With two surveys for one screen, the second gets no
        // mark on the device and can be offered after the next check.
        if (location === offered?.location) dispatch(setSurveySeen(statsig_id))
      }
    },
  }
}
