import { useEffect, useEffectEvent } from 'react'
import { SurveySubject$ } from 'app/analytics/SurveySubject'
import { useAppGateway } from 'app/session/appGateway'

type Surveys<Definition> = {
  surveyDetails: Definition[]
  dispatchGetSurveys: (definitions: Definition[]) => void
  /** The survey due on the current route. */
  activeSurvey?: string
  navigateToSurvey: (surveyId: string) => void
}

/** Loads the surveys for the user, debounced, whenever they may have changed, and opens the one that is due. */
export function useSurveyLaunch<Definition>(surveys: Surveys<Definition>) {
  const { rawUrl } = useAppGateway()
  // Users who came by a link are not disturbed.
  const mayLoad = useEffectEvent(() => !rawUrl)
  const loadSurveys = useEffectEvent(() => surveys.dispatchGetSurveys(surveys.surveyDetails))

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const loadDebounced = () => {
      if (!mayLoad()) return
      clearTimeout(timer)
      timer = setTimeout(() => loadSurveys(), 500)
    }
    // Signals that were sent while the loader covered the app had no subscriber.
    loadDebounced()
    const stop = SurveySubject$.subscribe(loadDebounced)
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])

  useEffect(() => {
    if (surveys.activeSurvey) surveys.navigateToSurvey(surveys.activeSurvey)
  })
}
