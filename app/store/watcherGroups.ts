import { cardsWatchers } from 'app/records/cards/cardsState'
import { spacesWatchers } from 'app/records/spaces/spacesState'
import { localeAfterLogOutWatcher, profileWatchers } from 'app/screens/Account/accountState'
import {
  continueWithEmailWatcher,
  referralsWatchers,
  signInWatchers,
  signUpWatchers,
  termsWatchers,
} from 'app/screens/Auth/authState'
import { homeWatchers } from 'app/screens/Landing/landingState'
import { savedPlaceWatcher } from 'app/screens/Search/searchState'
import { envWatchers } from 'app/session/envWorkers'
import type { Watchers } from 'app/session/watchers'
import { logoutWatchers } from './logoutWorkers'
import { refreshUserWatcher, sessionWatchers } from './sessionWorkers'

export type WatcherGroups = Record<string, Watchers>

/** Watchers that don't depend on the user. They run from the app's first moment on, across sessions. */
export const appWatchers: WatcherGroups = {
  envWatchers,
  sessionWatchers,
  logoutWatchers,
  refreshUserWatcher,
  localeAfterLogOutWatcher,
  homeWatchers,
  savedPlaceWatcher,
}

/** Watchers that the start-up needs: it already requests the profile. They start again after each session. */
export const startUpWatchers: WatcherGroups = {
  profileWatchers,
  cardsWatchers,
  spacesWatchers,
  referralsWatchers,
  termsWatchers,
}

/** Watchers that change who is signed in, so the end of a session must not stop them. */
export const authWatchers: WatcherGroups = {
  signInWatchers,
  continueWithEmailWatcher,
  signUpWatchers,
}
