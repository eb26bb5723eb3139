/*
 * Drives the sign-in, sign-up and referral sagas through a real store against a test server. A
 * test dispatches the actions that a screen would send, answers the dialogs by pressing their
 * buttons, and then checks the status in the state, the requests that the server received, the
 * stored session and the events that the subjects emitted. The server, the secure storage and the
 * event list outlive a single test, so the hooks have to reset what a test leaves behind.
 */
import type { Action } from '@reduxjs/toolkit'
import { act, render, screen, waitFor } from '@testing-library/react'
import { addDays } from 'date-fns'
import { actionTypes, changeSource, originTypes, resetSource } from 'app/analytics/analyticsSlice'
import * as mockAccounts from 'app/platform/accounts/mockAccounts'
import { startExperiments } from 'app/platform/experiments/experimentsService'
import { localValues } from 'app/platform/experiments/localValues'
import { reports } from 'app/platform/reports/reports'
import { secureStore } from 'app/platform/storage/secureStore'
import { DialogHost } from 'app/platform/views/dialog'
import { EncryptedSession } from 'app/services/session/session'
// Preloaded: loading it during a test would delay what the test waits for.
import 'app/components/phone/phoneNumbers'
import { startTestServer } from 'app/services/startTestServer'
import { sessionEnded } from 'app/session/sessionEnded'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import {
  changeEmail,
  changePassword,
  continueWithEmailRequest,
  continueWithGoogleOneTapRequest,
} from './authSlice'
import {
  continueWithEmailWatcher,
  referralsWatchers,
  signInWatchers,
  signUpWatchers,
} from './authState'
import { changeReferralId } from './authStepperSlice'
import { ConfirmEmailSubject$ } from './ConfirmEmailSubject'
import { readFollowedReferral } from './followedReferral'
import { LoginSubject$ } from './LoginSubject'
import { getReferralDetailRequest } from './referralsSlice'
import { getLastAuthorizationMethods } from './signIn/authorizationMethods'
import { leaveSignIn, signInWithAppleRequest, signInWithCorvantiaRequest } from './signInSlice'
import {
  leaveSignUp,
  signUpWithCorvantiaRequest,
  signUpWithFacebookRequest,
  signUpWithGoogleRequest,
} from './signUpSlice'
import { SignUpSubject$ } from './SignUpSubject'

const server = forAllTests(startTestServer)
/**
 * Gathers the events of all three subjects in the order of their arrival. Which subject sent an
 * event isn't recorded, so the tests compare the whole list.
 */
const events: unknown[] = []
beforeAll(async () => {
  await startExperiments('', { userID: '' }, 'staging')
  for (const subject of [LoginSubject$, SignUpSubject$, ConfirmEmailSubject$]) {
    subject.subscribe((event: unknown) => events.push(event))
  }
})
// The list is emptied in place because the subscriptions, made once, keep pushing to this same
// array. The session and the remembered sign-in methods survive a new store, and One Tap depends
// on those methods, so they have to go too.
beforeEach(async () => {
  events.length = 0
  await EncryptedSession.remove()
  await secureStore.removeItem('authorizationMethods')
})
afterEach(() => {
  const { profiles, logins } = server.state
  for (const id of profiles.keys()) {
    if (!id.startsWith('user-')) continue
    profiles.delete(id)
    logins.delete(id)
  }
})

/**
 * Calling this a second time within a test acts as a restart of the app: the Redux state is new,
 * but the storage keeps its contents.
 */
function createStore() {
  const store = startTestStore([
    ...signInWatchers,
    ...signUpWatchers,
    ...continueWithEmailWatcher,
    ...referralsWatchers,
  ])
  render(<DialogHost />)
  return store
}
type Store = ReturnType<typeof createStore>

/**
 * findByText waits for the button and fails if it doesn't appear, so a press also proves that the
 * dialog was shown.
 */
const press = async (text: string) => {
  const button = await screen.findByText(text)
  act(() => button.click())
}
/** A provider's dialog may open at once. */
const start = (store: Store, action: Action) => act(() => void store.dispatch(action))
/**
 * Preflight requests are left out, as they would upset the exact counts.
 */
const sent = (path: string) =>
  server.control.received(path).filter(({ method }) => method !== 'OPTIONS')
const signUps = () => sent('/v1/profiles').map(({ body }) => body)

/** Waits until the sign-in or sign-up has ended, and returns its status. */
async function outcome(store: Store, slice: 'signIn' | 'signUp') {
  const status = () => store.getState()[slice].status
  // Any status but loading counts as the end, even idle, so the request has to be dispatched
  // before this is called.
  await waitFor(() => expect(status()).not.toBe('STATUS_LOADING'))
  return status()
}

/**
 * The request actions for an e-mail sign-in and sign-up carry no payload; the workers find the
 * address and the password in the state.
 */
function type(store: Store, email: string, password: string) {
  store.dispatch(changeEmail(email))
  store.dispatch(changePassword(password))
}

async function logIn(email: string, password: string) {
  const store = createStore()
  type(store, email, password)
  store.dispatch(signInWithCorvantiaRequest())
  return outcome(store, 'signIn')
}

test('an e-mail address in upper or lower case and its password sign in', async () => {
  expect(await logIn('Maya@example.com', 'password1')).toBe('STATUS_SUCCESS')
  expect((await EncryptedSession.get()).ssoid).toBe('guest-1')
  expect(await getLastAuthorizationMethods()).toEqual(['email'])
  expect(events).toEqual([undefined])
})

// The last column counts the requests to the server. An invalid address is refused before any is
// sent, an unknown one ends after the first, and a wrong password comes to light with the second.
test.each([
  ['maya@example', 'password1', 'Enter a valid email address.', 0],
  ['nobody@example.com', 'password1', "You don't have an account with us, please sign up.", 1],
  ['maya@example.com', 'wrong', 'Email and password combination is incorrect.', 2],
])('%s with "%s" sees: %s', async (email, password, message, requests) => {
  expect(await logIn(email, password)).toBe('STATUS_FAILURE')
  // textContent joins the title, the message and the button without spaces.
  expect((await screen.findByRole('alertdialog')).textContent).toBe(`Authentication${message}OK`)
  await press('OK')
  expect(sent('/v1/sso')).toHaveLength(requests)
  expect(events).toEqual([])
})

// The last column names the request that is held back. The rows cover responses that would
// otherwise sign the user in, show an error, point to another method or create an account.
test.each([
  ['signIn', 'maya@example.com', 'password1', 'authorize'],
  ['signIn', 'maya@example.com', 'wrong', 'authorize'],
  ['signUp', 'maya@example.com', 'password1', 'authorize'],
  ['signUp', 'priya@example.com', 'password1', 'grants'],
  ['signUp', 'new@example.com', 'long enough 1', 'grants'],
] as const)(
  'leaving the %s of %s while "%s" is pending ignores its response',
  async (slice, email, password, endpoint) => {
    const path = `/v1/sso/${endpoint}`
    // The hold must be in place before the request is dispatched, or the response could arrive
    // before the user leaves.
    const releaseResponses = server.control.holdRequests(path)
    const store = createStore()
    type(store, email, password)
    const [request, leave] = {
      signIn: [signInWithCorvantiaRequest, leaveSignIn],
      signUp: [signUpWithCorvantiaRequest, leaveSignUp],
    }[slice]
    store.dispatch(request())
    // Makes sure that the request is already on its way, so that leaving really happens in the
    // middle of it.
    await waitFor(() => expect(sent(path)).toHaveLength(1))
    store.dispatch(leave())
    releaseResponses()
    // An ignored response gives no signal to wait for, so late effects get 300 ms to show up
    // before the test checks that there are none.
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
    expect(store.getState()[slice].status).toBe('STATUS_IDLE')
    expect((await EncryptedSession.get()).ssoid).toBeNull()
    expect(signUps()).toEqual([])
    expect(screen.queryByRole('alertdialog')).toBeNull()
    expect(events).toEqual([])
  },
)

test('the screen, not a dialog, shows that an e-mail address has another sign-in method', async () => {
  expect(await logIn('priya@example.com', 'password1')).toBe('STATUS_FAILURE')
  // The screen gets the name of the other method through the event.
  expect(events).toEqual([{ error: 'Google' }])
  expect(screen.queryByRole('alertdialog')).toBeNull()
})

test('signing in with the wrong provider shows the method to use; cancelling shows nothing', async () => {
  const store = createStore()
  start(store, signInWithAppleRequest())
  await press('priya@example.com')
  await screen.findByText(/login using your Google account/)
  await press('OK')

  // Cancelling still ends as a failure in the state; only the dialog is left out.
  start(store, signInWithAppleRequest())
  await press('Cancel')
  expect(await outcome(store, 'signIn')).toBe('STATUS_FAILURE')
  expect(screen.queryByRole('alertdialog')).toBeNull()
})

test('signing up by e-mail creates the account', async () => {
  const store = createStore()
  type(store, 'new@example.com', 'long enough 1')
  store.dispatch(signUpWithCorvantiaRequest())
  expect(await outcome(store, 'signUp')).toBe('STATUS_SUCCESS')
  expect(events).toEqual(['VerifyEmail'])
  expect(signUps()).toEqual([
    expect.objectContaining({
      grant_type: 'signup',
      username: 'new@example.com',
      password: 'long enough 1',
      unsubscribe: false,
    }),
  ])
  // A new account is signed in right away, without a separate sign-in.
  expect((await EncryptedSession.get()).accessToken).toBeTruthy()
})

const follow = (store: Store) => {
  store.dispatch(changeReferralId('friend-1'))
  store.dispatch(getReferralDetailRequest({ referralId: 'friend-1' }))
}
const [discard, endSession] = [changeReferralId(undefined), sessionEnded()]
// The columns are what happens after the referral was followed, whether the app restarts before
// the sign-up, and the referral that the sign-up should send.
test.each<[string, Action | undefined, boolean, string | undefined]>([
  ['at once', undefined, false, 'friend-1'],
  ['after a restart', undefined, true, 'friend-1'],
  ['after discarding it and a restart', discard, true, undefined],
  ['after a sign-out and a restart', endSession, true, undefined],
])(
  'a referral that is followed, and a sign-up %s',
  async (_when, action, isRestarted, referral) => {
    const first = createStore()
    follow(first)
    // The action below must come after the details have loaded, or their response could still be
    // under way when the referral is discarded.
    await waitFor(() => expect(first.getState().referrals.referralDetail).toBeTruthy())
    if (action) first.dispatch(action)
    // A second store starts without a referral in its state, so 'friend-1' can then come only from
    // what was stored.
    const store = isRestarted ? createStore() : first
    type(store, 'new@example.com', 'long enough 1')
    store.dispatch(signUpWithCorvantiaRequest())
    expect(await outcome(store, 'signUp')).toBe('STATUS_SUCCESS')
    const { entitlement_id, source } = signUps().at(-1) as Record<string, string>
    // Without a referral both values are expected to be undefined, since `referral && …` passes
    // the undefined on.
    expect([entitlement_id, source]).toEqual([referral, referral && 'guest referral'])
    // The end of the sign-up shows the reward. The next sign-up has none.
    expect(store.getState().authStepper.referralId).toBe(referral)
    expect(await readFollowedReferral()).toBeUndefined()
  },
)

test('a referral that the server does not know promises nothing, one that it could not load stays', async () => {
  const store = createStore()
  // A 400 says nothing about whether the referral exists, so it is kept; the 404 further down
  // means that it doesn't, and removes it.
  server.control.failNext('/v1/entitlements', 400)
  follow(store)
  await waitFor(() => expect(sent('/v1/entitlements')).toHaveLength(1))
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  expect(store.getState().authStepper.referralId).toBe('friend-1')
  // Moves the clock 29 days ahead to show that a stored referral is still returned then. The real
  // clock has to be back before the second half.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(+addDays(new Date(), 29))
  expect(await readFollowedReferral()).toBe('friend-1')
  clock.mockRestore()

  server.control.failNext('/v1/entitlements', 404)
  follow(store)
  await waitFor(() => expect(store.getState().authStepper.referralId).toBeUndefined())
  expect(await readFollowedReferral()).toBeUndefined()
})

test('a sign-up is tracked with the source that led to it, even if the source has changed meanwhile', async () => {
  const store = createStore()
  type(store, 'new@example.com', 'long enough 1')
  const { StartBooking: origin } = originTypes
  const { StartBooking: action } = actionTypes
  store.dispatch(changeSource({ origin, action }))
  // Holds only the request that creates the account, so the source can be reset after the sign-up
  // has been sent but before it succeeds.
  const releaseResponses = server.control.holdRequests('POST /v1/profiles$')
  store.dispatch(signUpWithCorvantiaRequest())
  await waitFor(() => expect(signUps()).toHaveLength(1))
  store.dispatch(resetSource())
  releaseResponses()
  expect(await outcome(store, 'signUp')).toBe('STATUS_SUCCESS')
  // Earlier sign-ups may have left reports of the same name, so the newest one is taken.
  const created = reports.analytics.findLast(({ name }) => name === 'account created')
  expect(created?.properties).toMatchObject({ source: origin, action })
})

test('a sign-up that fails because of a weak password says so', async () => {
  const store = createStore()
  type(store, 'new@example.com', 'short1')
  store.dispatch(signUpWithCorvantiaRequest())
  await screen.findByText(/^Your password needs to be at least 8 characters/)
  expect(events).toEqual([])
  await press('OK')
})

// The right password of an existing account simply signs in: the event is null and the session
// belongs to guest-1. The other two rows store no session, lead to the sign-in screen and name the
// method to use.
test.each([
  ['maya@example.com', 'password1', null, 'guest-1', ''],
  ['maya@example.com', 'a new one 1', 'SignInScreen', null, 'email and password'],
  ['priya@example.com', 'password1', 'SignInScreen', null, 'Google account'],
])('signing up as %s with "%s" creates no account', async (email, password, route, ssoid, way) => {
  const store = createStore()
  type(store, email, password)
  store.dispatch(signUpWithCorvantiaRequest())
  await outcome(store, 'signUp')
  expect(events).toEqual([route])
  expect(signUps()).toEqual([])
  expect((await EncryptedSession.get()).ssoid).toBe(ssoid)
  if (!ssoid) {
    await screen.findByText(
      `Looks like you already have an account with us. Please log in using your ${way}.`,
    )
    await press('OK')
  }
})

test('a sign-up with Google takes over the names and the phone number', async () => {
  const store = createStore()
  start(store, signUpWithGoogleRequest())
  await press('sam@example.com')
  expect(await outcome(store, 'signUp')).toBe('STATUS_SUCCESS')
  expect(events).toEqual(['ConfirmProfession'])
  expect(signUps()).toEqual([
    expect.objectContaining({
      first_name: 'Sam',
      last_name: 'Rivers',
      phone: '+14155550172',
      phone_country: 'us',
      phone_country_code: '1',
    }),
  ])
  // The server gets the full number and a lower-case country, while the state keeps the parts
  // separate: '+14155550172' becomes calling code '1' and value '4155550172', with country 'US'.
  // The number counts as verified without a code.
  expect(store.getState().authStepper.phoneNumber).toEqual({
    value: '4155550172',
    callingCode: '1',
    country: 'US',
    isValid: true,
    isVerified: true,
  })
})

test('a sign-up with half a name sends none, and asks for both', async () => {
  // The real function is taken before the spy replaces it, so that the replacement can call it and
  // blank only the last name.
  const { chooseAccount } = mockAccounts
  jest.spyOn(mockAccounts, 'chooseAccount').mockImplementationOnce(async (service) => {
    const account = await chooseAccount(service)
    return account && { ...account, lastName: '' }
  })
  const store = createStore()
  start(store, signUpWithGoogleRequest())
  await press('sam@example.com')
  await outcome(store, 'signUp')
  expect(events).toEqual(['ConfirmName'])
  // The first name is known here, but is held back because the last name is missing.
  expect(signUps()).toEqual([expect.not.objectContaining({ first_name: 'Sam' })])
})

test('a sign-up with Facebook creates the account once the e-mail address is confirmed', async () => {
  const store = createStore()
  start(store, signUpWithFacebookRequest())
  await press('sam@example.com')
  // This sign-up pauses at the confirmation, before any account is requested.
  await waitFor(() => expect(events).toEqual(['ConfirmEmail']))
  expect(signUps()).toEqual([])

  // Plays the part of the confirmation screen, which hands the provider's data back along with the
  // chosen address.
  const { provider, providerId, token } = store.getState().authStepper
  const account = { provider, providerId, token }
  // This address already has an account, so the first attempt ends in a dialog and leads to the
  // sign-in screen. The second one, with another address, creates the only account.
  store.dispatch(continueWithEmailRequest({ email: 'maya@example.com', ...account }))
  await press('OK')
  store.dispatch(continueWithEmailRequest({ email: 'sam@example.com', ...account }))
  await waitFor(() => expect(events).toEqual(['ConfirmEmail', 'SignInScreen', 'VerifyEmail']))
  expect(signUps()).toEqual([
    expect.objectContaining({ grant_type: 'social_signup', provider_id: 'facebook-sam' }),
  ])
})

test('One Tap is not shown during its cool-down, or if only other sign-in methods were used before', async () => {
  localValues.flags.googleOneTapCoolDown = 60_000
  const store = createStore()
  const ask = () => start(store, continueWithGoogleOneTapRequest())
  const hasFailed = () =>
    waitFor(() =>
      expect(store.getState().auth.continueWithGoogleOneTap.status).toBe('STATUS_FAILURE'),
    )
  // Cancelling the first prompt starts the cool-down, so the second request fails without a prompt
  // to press.
  ask()
  await press('Cancel')
  await hasFailed()
  ask()
  await hasFailed()
  // With the cool-down out of the way, the remembered methods are the only reason left for the
  // next failure.
  localValues.flags.googleOneTapCoolDown = 0
  await secureStore.setItem('authorizationMethods', '["email"]')
  ask()
  await hasFailed()
  expect(screen.queryByRole('alertdialog')).toBeNull()

  // One earlier use of Google is enough for the prompt to appear, even next to other methods.
  await secureStore.setItem('authorizationMethods', '["email","google"]')
  ask()
  await press('priya@example.com')
  await waitFor(() => expect(events).toEqual([true]))
})
