import { takeLatest } from 'redux-saga/effects'
import { call, select } from 'typed-redux-saga'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { worker } from 'app/services/state/worker'
import type { Watchers } from 'app/session/watchers'
import { runDeepLinkJob } from './deepLinkJobs'
import {
  DeeplinkNavigationSubject$,
  handleAsyncDeepLink,
  LinkSettledSubject$,
} from './deepLinkSubject'
import { signInAndReturn } from './navigationService'

/** Runs the job of a link, then publishes the route or action to follow. */
const handleAsyncDeepLinkWorker = worker(
  'handleAsyncDeepLink',
  function* ({ payload }: ReturnType<typeof handleAsyncDeepLink>) {
    const { route, dispatchAction, needsAuth, unauthenticatedAction } = payload

    try {
      if (needsAuth && !(yield* select(selectIsAuthorized))) {
        if (unauthenticatedAction) {
          DeeplinkNavigationSubject$.next({ dispatchAction: unauthenticatedAction })
          return
        }
        LinkSettledSubject$.next()
        yield* call(signInAndReturn)
        if (!(yield* select(selectIsAuthorized))) return
      }
      if (payload.action) yield* runDeepLinkJob(payload.action, payload.actionPayload as never)
      if (route || dispatchAction) DeeplinkNavigationSubject$.next({ route, dispatchAction })
    } finally {
      LinkSettledSubject$.next()
    }
  },
)

export const deepLinkJobWatchers: Watchers = [
  takeLatest(handleAsyncDeepLink, handleAsyncDeepLinkWorker),
]
