/*
 * Runs actions through the real reducer and reads the result with the selectors, to check that the
 * signed-in user's profile, stored under "me", stays apart from the others.
 */
import type { Profile } from 'app/services/profile/profile'
import { profilesSsoIdSelector, selectPushPermissions, selectUserEmail } from './profileSelectors'
import {
  getProfileSuccess,
  profilesReducer,
  updateProfileSuccess,
  verifyProfileContact,
} from './profilesSlice'
import type { RootState } from './rootState'

type Actions = Parameters<typeof profilesReducer>[1][]
/**
 * Starting from undefined makes the reducer supply its own initial state; the actions then apply
 * in the order given.
 */
const after = (...actions: Actions) =>
  ({ profiles: actions.reduce(profilesReducer, undefined) }) as unknown as RootState

const message = ''
const host: Profile = { SSOid: 'h', is_host: true, email: 'h@corvantia.com' }
const loaded = (key: string, profile: Profile) =>
  getProfileSuccess({ data: { [key]: profile }, message })

test('push permissions come only from the own profile; missing ones are null', () => {
  const own = loaded('me', { ...host, push_permissions: { marketing_alerts: true } })
  // Arrives last and with the opposite value, so alerts would turn false if another user's profile
  // could change them.
  const other = loaded('g', { SSOid: 'g', push_permissions: { marketing_alerts: false } })
  const state = after(own, other)
  expect(selectPushPermissions(state)).toEqual({
    alerts: true,
    inspire: null,
    transactional: null,
  })
  expect(Object.keys(state.profiles.profiles)).toEqual(['me', 'g'])
})

test('saving the own profile keeps the other loaded profiles', () => {
  const open: Profile = { SSOid: 'g' }
  const saved = { ...host, first_name: 'Theo' }
  const save = updateProfileSuccess({ data: { me: saved }, message })
  const state = after(loaded('me', host), loaded('g', open), save)
  expect(state.profiles.profiles).toEqual({ me: saved, g: open })
})

test('without an own profile, its selectors return empty values', () => {
  // The profile is stored under its id "h" instead of "me", so the own profile is still missing
  // although the same user's record is loaded.
  const state = after(loaded('h', host), verifyProfileContact('phone'))
  expect(profilesSsoIdSelector(state)).toBeNull()
  expect(selectUserEmail(state)).toBe('')
})
