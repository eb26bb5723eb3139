import { combineReducers } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'
import { sessionEnded } from 'app/session/sessionEnded'
import { reducers } from './reducers'

const combined = combineReducers(reducers)
const initial = combined(undefined, { type: 'session/none' })

/**
 * Resets the state when a session ends. It keeps only what belongs to the device, to the server as a whole or to the
 * app's start. Everything else is the previous user's, including slices that are added later.
 */
const withoutUser = ({
  auth,
  boards,
  env,
  landing,
  language,
  search,
  user,
  ...state
}: RootState) => ({
  ...initial,
  env,
  // A guest who was invited by a link may sign up next.
  boards: { ...initial.boards, joinBoard: boards.joinBoard },
  auth: {
    ...initial.auth,
    authReady: auth.authReady,
    isSagaReady: auth.isSagaReady,
    tokenResolved: auth.tokenResolved,
    endedSessions: auth.endedSessions + 1,
  },
  user: {
    ...initial.user,
    location: user.location,
    getLocation: user.getLocation,
    surveys: user.surveys,
  },
  language: { ...initial.language, preferredLang: language.preferredLang },
  search: {
    ...initial.search,
    allFilters: search.allFilters,
    place: search.place,
    isPlaceGuessed: search.isPlaceGuessed,
    filter: {
      ...initial.search.filter,
      location: search.filter.location,
      home: search.filter.home,
    },
  },
  landing: {
    ...initial.landing,
    holdLoaderForInitialListings: landing.holdLoaderForInitialListings,
  },
  // RTK Query's cache has its own reset action, which its middleware has to see.
  corvantiaApi: state.corvantiaApi,
})

export const rootReducer: typeof combined = (state, action) =>
  combined(state && sessionEnded.match(action) ? withoutUser(state as RootState) : state, action)
