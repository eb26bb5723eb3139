/*
 * Runs plain sequences of actions through the combined reducers, with neither a store nor sagas,
 * and compares the resulting state. Two of the cases check that a single action moves more than
 * one slice, which is why the whole reducer map is combined here instead of a single slice. No
 * state is carried from one test to the next.
 */
import { combineReducers } from '@reduxjs/toolkit'
import { convertSession } from 'app/services/session/session'
import { reducers } from 'app/store/reducers'
import { changeEmail, changePassword, setSession, setTokenResolved } from './authSlice'
import { changeCode, changeEmail as changeStepEmail, changeFirstName } from './authStepperSlice'
import { signInSuccess } from './signInSlice'
import { signUpSuccess, signUpWithGoogleRequest } from './signUpSlice'

const reducer = combineReducers(reducers)
type Actions = Parameters<typeof reducer>[1][]
/**
 * Passing undefined first makes each slice return its initial state; the actions are then applied
 * from left to right.
 */
const after = (...actions: Actions) =>
  actions.reduce((state, action) => reducer(state, action), reducer(undefined, { type: '' }))

test.each([
  ['', false, 'Please enter your password.'],
  ['short1', false, 'Your password needs to be at least 8 characters long and include a number.'],
  [
    'without digits',
    false,
    'Your password needs to be at least 8 characters long and include a number.',
  ],
  ['long enough 1', true, ''],
])('the password "%s"', (value, isValid, errorMessage) => {
  expect(after(changePassword(value)).auth.password).toEqual({ value, isValid, errorMessage })
})

test('spaces around an e-mail address are removed', () => {
  const email = { value: 'ada@corvantia.com', isValid: true }
  const input = ' ada@corvantia.com '
  const state = after(changeEmail(input), changeStepEmail(input))
  expect([state.auth, state.authStepper]).toMatchObject([{ email }, { email }])
})

test('a session with an access token counts as signed in', () => {
  const session = { ...convertSession(null), accessToken: 'a' }
  // The order matters: a false that arrives after the session must not undo tokenResolved.
  const state = after(setSession(session), setTokenResolved(false))
  expect(state.auth).toMatchObject({ isAuthorized: true, tokenResolved: true })
  expect(after(setSession(session), setSession(convertSession(null))).auth.isAuthorized).toBe(false)
})

test('signing up with an existing account ends as a sign-in', () => {
  // signInSuccess arrives while the sign-up is under way, and has to release the sign-up slice
  // too.
  const { signIn, signUp } = after(signUpWithGoogleRequest(), signInSuccess())
  expect([signIn.status, signUp.status]).toEqual(['STATUS_SUCCESS', 'STATUS_IDLE'])
})

test('the steps after the sign-up start with the data from the provider', () => {
  const { authStepper, auth } = after(
    changeCode('123'),
    changeFirstName('A'),
    signUpSuccess({ username: 'ada@corvantia.com', provider: 'google', provider_id: '7' }),
  )
  // '123' is one character short of a code and 'A' one short of a name, so both stay invalid;
  // signUpSuccess touches neither.
  expect(authStepper).toMatchObject({
    email: { value: 'ada@corvantia.com', isValid: true },
    code: { isValid: false },
    firstName: { isValid: false },
    provider: 'google',
    providerId: '7',
  })
  expect(auth.continueWithGoogleOneTap.status).toBe('STATUS_SUCCESS')
})
