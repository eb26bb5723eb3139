/*
 * Turns survey definitions into the list that the app can offer, adding `on` from the feature gate
 * and `seen` from the stored mark.
 */
import { call, put } from 'typed-redux-saga'
import { getFeatureGate } from 'app/analytics/experiments'
import { quietWorker } from 'app/services/state/worker'
import { getValidSurveysSuccess, type getValidSurveys } from 'app/session/userSlice'
import { checkIfSurveySeen } from './surveyMarks'

/** Checks which surveys are enabled for the user, and which they have seen. */
export const getValidSurveysWorker = quietWorker(
  'getValidSurveys',
  function* ({ payload: definitions }: ReturnType<typeof getValidSurveys>) {
    const surveys = []
    // The marks are read one after another, so the list keeps the order of the definitions.
    for (const survey of definitions) {
      const on = getFeatureGate(survey.statsig_id)
      const seen = yield* call(checkIfSurveySeen, survey.statsig_id, survey.expiration_duration)
      surveys.push({ ...survey, on, seen })
    }
    // Stored once, when complete, so no half-checked list is ever shown.
    yield* put(getValidSurveysSuccess(surveys))
  },
)
