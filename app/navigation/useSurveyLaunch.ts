import { useEffect, useRef } from 'react'
import { SurveySubject$ } from 'app/analytics/SurveySubject'
import { useSubject } from 'app/services/useSubject'
import { useAppGateway } from 'app/store/appGateway'

type Surveys<Definition> = {
  surveyDetails: Definition[]
  dispatchGetSurveys: (definitions: Definition[]) => void
  /** The survey due on the current route. */
  activeSurvey?: string
  navigateToSurvey: (surveyId: string) => void
}

/** Asks now and then which surveys concern the user, and offers the one that is due. */
export function useSurveyLaunch<Definition>(surveys: Surveys<Definition>) {
  const { rawUrl } = useAppGateway()
  const latest = useRef(surveys)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => {
    latest.current = surveys
    // Only a drawing tells that the route has changed, so every one of them looks.
    if (surveys.activeSurvey) surveys.navigateToSurvey(surveys.activeSurvey)
  })
  useEffect(() => () => clearTimeout(timer.current), [])

  useSubject(SurveySubject$, () => {
    // Whoever came by a link is not disturbed.
    if (rawUrl) return
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      const { dispatchGetSurveys, surveyDetails } = latest.current
      dispatchGetSurveys(surveyDetails)
    }, 500)
  })
}
