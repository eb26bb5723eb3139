/*
 * Checks which action sequences make the Calendar tab show, or leave it pending. Each case folds
 * plain actions through the root reducer and hands the resulting state to one selector. No saga
 * runs here, so "loading" means only that no success or failure action has come yet.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import type { Profile } from 'app/services/profile/profile'
import { getProfileFailure, getProfileSuccess } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { rootReducer } from 'app/store/rootReducer'
import {
  getProfileSpacesFailure,
  getProfileSpacesSuccess,
  recognizeHost,
  selectIsCalendarTabPending,
  selectMySpaces,
  selectShowCalendarTab,
} from './spacesSlice'

/**
 * The inner call with undefined state yields the initial state, so every case starts afresh and
 * order matters: a failure placed after spaces('h') clears those spaces.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce(rootReducer, rootReducer(undefined, { type: '' }))

const host: Profile = { SSOid: 'h', is_host: true }
const loaded = (key: string, profile: Profile) =>
  getProfileSuccess({ data: { [key]: profile }, message: '' })
const spaces = (ssoId: string) =>
  getProfileSpacesSuccess({ ssoId, data: { spaces: [{ _id: 'space' }] } })
const signedIn = postContextToState({ credentials: { ssoId: 'h' } })
/**
 * The host is known by id here, but no profile is in the store. The spaces under 'h' are then
 * found through the signed-in id.
 */
const recognized = [signedIn, recognizeHost(true)]

test.each([
  ['a host with a space', [loaded('me', host), spaces('h')], true],
  ['a host without spaces', [loaded('me', host)], false],
  [
    'a host whose spaces failed to load',
    [loaded('me', host), spaces('h'), getProfileSpacesFailure()],
    false,
  ],
  ['a host whose profile comes after the spaces', [...recognized, spaces('h')], true],
  ['a guest with a space', [loaded('me', { SSOid: 'g' }), spaces('g')], false],
])('the calendar tab for %s', (_name, actions, isShown) => {
  expect(selectShowCalendarTab(after(...actions))).toBe(isShown)
})

const known = [...recognized, loaded('me', host)]
test.each([
  ['somebody who is signed out', [], false],
  ['a user whose profile is loading', [signedIn], true],
  ['a user whose spaces come first', [signedIn, spaces('h')], true],
  [
    'a user whose profile failed to load',
    [signedIn, getProfileFailure({ ssoId: 'h', message: '' })],
    false,
  ],
  ['a guest', [signedIn, recognizeHost(false)], false],
  ['a host, while the spaces load', known, true],
  ['a host whose profile comes after the spaces', [...recognized, spaces('h')], false],
  ['a host with spaces', [...known, spaces('h')], false],
  ['a host whose spaces failed to load', [...known, getProfileSpacesFailure()], false],
])('whether the calendar tab may still appear for %s', (_name, actions, isPending) => {
  expect(selectIsCalendarTabPending(after(...actions))).toBe(isPending)
})

// The profile is stored under 'h' rather than 'me', so the lookup has no own id and falls back to
// the empty list, although spaces for 'h' exist.
test('selects no spaces while the user’s own profile is unknown', () => {
  expect(selectMySpaces(after(loaded('h', host), spaces('h')))).toEqual([])
})
