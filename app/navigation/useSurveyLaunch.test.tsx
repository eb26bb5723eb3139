/*
 * Drives `useSurveyLaunch` with fake timers and a gateway that supplies `rawUrl`. Each case gives
 * that URL, the number of signals and the number of loads expected.
 */
import { renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { SurveySubject$ } from 'app/analytics/SurveySubject'
import { AppGatewayContext, idleGateway } from 'app/session/appGateway'
import { useSurveyLaunch } from './useSurveyLaunch'

test.each([
  ['loads the surveys once after a burst of signals', null, 3, 1],
  ['loads them at the start, without a signal', null, 0, 1],
  ['loads none if it was opened by a link', 'cleared', 3, 0],
])('the app %s', (_case, rawUrl, signals, times) => {
  jest.useFakeTimers()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppGatewayContext value={{ ...idleGateway, rawUrl }}>{children}</AppGatewayContext>
  )
  const surveys = {
    surveyDetails: ['s1'],
    dispatchGetSurveys: jest.fn(),
    navigateToSurvey: jest.fn(),
  }
  const { rerender } = renderHook(useSurveyLaunch<string>, { wrapper, initialProps: surveys })
  for (let signal = 0; signal < signals; signal++) {
    SurveySubject$.next('')
    // Less than the debounce of 500 ms, so each signal restarts the timer: after three of them 600
    // ms have passed without a load, and the last timer is due at 900 ms.
    jest.advanceTimersByTime(200)
  }
  expect(surveys.dispatchGetSurveys).not.toHaveBeenCalled()
  jest.advanceTimersByTime(500)
  expect(surveys.dispatchGetSurveys).toHaveBeenCalledTimes(times)

  // A due survey opens in the link case too, since the URL only holds back the loading.
  rerender({ ...surveys, activeSurvey: 's1' } as typeof surveys)
  expect(surveys.navigateToSurvey).toHaveBeenCalledWith('s1')
  jest.useRealTimers()
})
