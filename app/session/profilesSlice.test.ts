import type { Profile } from 'app/services/profile/profile'
import {
  profilesSsoIdSelector,
  selectIsReviewLoading,
  selectMySpaces,
  selectProfileReviews,
  selectPushPermissions,
  selectShowCalendarTab,
  selectUserEmail,
} from './profileSelectors'
import {
  getProfileRequest,
  getProfileSpacesFailure,
  getProfileSpacesSuccess,
  getProfileSuccess,
  profilesReducer,
  snoozeProfileReview,
  updateProfileSuccess,
  verifyProfileContact,
} from './profilesSlice'
import type { RootState } from './rootState'

type Actions = Parameters<typeof profilesReducer>[1][]
const after = (...actions: Actions) =>
  ({ profiles: actions.reduce(profilesReducer, undefined) }) as unknown as RootState

const message = ''
const host: Profile = { SSOid: 'h', is_host: true, email: 'h@corvantia.com' }
const loaded = (key: string, profile: Profile) =>
  getProfileSuccess({ data: { [key]: profile }, message })
const spaces = (ssoId: string) =>
  getProfileSpacesSuccess({ ssoId, data: { spaces: [{ _id: 'space' }] } })

test('only the own profile brings push choices; missing ones read as null', () => {
  const own = loaded('me', { ...host, push_permissions: { marketing_alerts: true } })
  const other = loaded('g', { SSOid: 'g', push_permissions: { marketing_alerts: false } })
  const state = after(own, other)
  expect(selectPushPermissions(state)).toEqual({
    alerts: true,
    inspire: null,
    transactional: null,
  })
  expect(Object.keys(state.profiles.profiles)).toEqual(['me', 'g'])
})

test('a profile that is open stays when the own one is saved', () => {
  const open: Profile = { SSOid: 'g' }
  const saved = { ...host, first_name: 'Theo' }
  const save = updateProfileSuccess({ data: { me: saved }, message })
  const state = after(loaded('me', host), loaded('g', open), save)
  expect(state.profiles.profiles).toEqual({ me: saved, g: open })
})

test.each([
  ['a host with a space', [loaded('me', host), spaces('h')], true],
  ['a host without spaces', [loaded('me', host)], false],
  [
    'a host whose spaces failed to load',
    [loaded('me', host), spaces('h'), getProfileSpacesFailure()],
    false,
  ],
  ['a guest with a space', [loaded('me', { SSOid: 'g' }), spaces('g')], false],
])('the calendar tab for %s', (_name, actions, isShown) => {
  expect(selectShowCalendarTab(after(...actions))).toBe(isShown)
})

test('without an own profile nothing of it can be read', () => {
  const state = after(loaded('h', host), verifyProfileContact('phone'))
  expect(profilesSsoIdSelector(state)).toBeNull()
  expect(selectUserEmail(state)).toBe('')
  expect(selectMySpaces(state)).toEqual([])
  expect(selectProfileReviews(state, 'h', 3)).toEqual({ reviews: [], activeReview: null })
})

test('a review is on its way until its own answer, whatever else loads', () => {
  const snooze = snoozeProfileReview({ reviewId: 'r', timesSkipped: 0, askedBy: 'screen' })
  const load = getProfileRequest({ ssoId: 'h' })
  expect(selectIsReviewLoading(after(load))).toBe(false)
  expect(selectIsReviewLoading(after(snooze, load, loaded('h', host)))).toBe(true)
})
