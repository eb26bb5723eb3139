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

/** Asks now and then which surveys concern the user, and offers the one that is due. */
export function useSurveyLaunch<Definition>(surveys: Surveys<Definition>) {
  const { rawUrl } = useAppGateway()
  // Whoever came by a link is not disturbed.
  const mayAsk = useEffectEvent(() => !rawUrl)
  const ask = useEffectEvent(() => surveys.dispatchGetSurveys(surveys.surveyDetails))

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const askSoon = () => {
      if (!mayAsk()) return
      clearTimeout(timer)
      timer = setTimeout(() => ask(), 500)
    }
    // Nobody heard the signals that were sent while the loader covered the app.
    askSoon()
    const stop = SurveySubject$.subscribe(askSoon)
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])

  useEffect(() => {
    if (surveys.activeSurvey) surveys.navigateToSurvey(surveys.activeSurvey)
  })
}
