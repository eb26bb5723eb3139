import { takeLatest } from 'redux-saga/effects'
import { call, select } from 'typed-redux-saga'
import { worker } from 'app/services/state/worker'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { handleAsyncDeepLink } from 'app/session/profilesSlice'
import type { Watchers } from 'app/session/watchers'
import { DeeplinkNavigationSubject$, type AsyncDeepLinkPayload } from './deepLinkSubject'
import { visitSignIn } from './navigationService'

type Run = (action: { payload: unknown }) => Generator

/** Does the work that a link waits for, then publishes where the link leads. */
const handleAsyncDeepLinkWorker = worker(
  'handleAsyncDeepLink',
  function* (action: ReturnType<typeof handleAsyncDeepLink>) {
    const { action: run, actionPayload, ...link } = action.payload as AsyncDeepLinkPayload
    const { route, dispatchAction, needsAuth, unauthenticatedAction } = link

    if (needsAuth && !(yield* select(selectIsAuthorized))) {
      if (unauthenticatedAction) {
        DeeplinkNavigationSubject$.next({ dispatchAction: unauthenticatedAction })
        return
      }
      yield* call(visitSignIn)
      if (!(yield* select(selectIsAuthorized))) return
    }
    yield* call(run as Run, { payload: actionPayload })
    if (route || dispatchAction) DeeplinkNavigationSubject$.next({ route, dispatchAction })
  },
)

export const deepLinkJobWatchers: Watchers = [
  takeLatest(handleAsyncDeepLink, handleAsyncDeepLinkWorker),
]
