/*
 * Runs the e-mail sign-in against a test server, with the app's reducers and watchers, and checks
 * the status, the answers of LoginSubject$ and the dialog. Each logIn call creates a new store,
 * but the server, the answers and the saved session are shared by the tests and reset before each
 * one.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen, waitFor } from '@testing-library/react'
import createSagaMiddleware from 'redux-saga'
import { all } from 'redux-saga/effects'
import { startExperiments } from 'app/platform/experimentsService'
import { DialogHost } from 'app/platform/dialog'
import { EncryptedSession } from 'app/services/session'
import { startTestServer } from 'app/services/startTestServer'
import { reducers } from 'app/store/reducers'
import { getLastAuthorizationMethods } from './authorizationMethods'
import { changeEmail, changePassword } from './authSlice'
import { signInWatchers } from './authState'
import { LoginSubject$ } from './LoginSubject'
import { signInWithCorvantiaRequest } from './signInSlice'

let server: Awaited<ReturnType<typeof startTestServer>>
const answers: unknown[] = []

beforeAll(async () => {
  server = await startTestServer()
  await startExperiments('', { userID: '' }, 'staging')
  LoginSubject$.subscribe((answer) => answers.push(answer))
})
beforeEach(async () => {
  // Emptied in place, because the subscription made once in beforeAll keeps pushing to this same
  // array.
  answers.length = 0
  server.control.reset()
  await EncryptedSession.remove()
})
afterAll(() => server.close())

function createStore() {
  const sagas = createSagaMiddleware()
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) => standard().concat(sagas),
  })
  // The saga middleware can only run a saga once configureStore has attached it to the store.
  sagas.run(function* () {
    yield all(signInWatchers)
  })
  // The dialogs need a mounted host, or the queries on the screen would find nothing.
  render(<DialogHost />)
  return store
}

async function logIn(email: string, password: string) {
  const store = createStore()
  store.dispatch(changeEmail(email))
  store.dispatch(changePassword(password))
  store.dispatch(signInWithCorvantiaRequest())
  // A function, so that each retry of waitFor reads the current state and not the first one.
  const status = () => store.getState().signIn.status
  await waitFor(() => expect(status()).not.toBe('STATUS_LOADING'))
  return status()
}

test('an e-mail address and its password sign in, whatever capitals they are typed in', async () => {
  expect(await logIn('Maya@example.com', 'password')).toBe('STATUS_SUCCESS')
  expect((await EncryptedSession.get()).ssoid).toBe('guest-1')
  expect(await getLastAuthorizationMethods()).toEqual(['email'])
  // Calling next() without an argument pushes undefined, so this expects exactly one answer,
  // without an error.
  expect(answers).toEqual([undefined])
})

// The last column tells how far each attempt gets: a malformed address sends nothing, an unknown
// one stops after the first request, and a wrong password takes a second request to be rejected.
test.each([
  ['maya@example', 'password', 'Enter a valid email address.', 0],
  ['nobody@example.com', 'password', "You don't have an account with us, please sign up.", 1],
  ['maya@example.com', 'wrong', 'Email and password combination is incorrect.', 2],
])('%s with "%s" is told: %s', async (email, password, message, requests) => {
  expect(await logIn(email, password)).toBe('STATUS_FAILURE')
  // The text of title, message and button runs together without spaces, as in "AuthenticationEnter
  // a valid email address.OK".
  expect(await screen.findByRole('alertdialog')).toHaveProperty(
    'textContent',
    `Authentication${message}OK`,
  )
  act(() => screen.getByText('OK').click())
  // Preflight requests are left out, since they would add to the count.
  const sent = server.control.received('/v1/sso').filter(({ method }) => method !== 'OPTIONS')
  expect(sent).toHaveLength(requests)
  expect(answers).toEqual([])
})

// The method's name arrives through LoginSubject$, and SOCIAL_EXCEPTION keeps a dialog from
// repeating it. queryByRole is used because it returns null where findByRole would fail.
test('an address that signs in elsewhere is left to the screen', async () => {
  expect(await logIn('priya@example.com', 'password')).toBe('STATUS_FAILURE')
  expect(answers).toEqual([{ error: 'Google' }])
  expect(screen.queryByRole('alertdialog')).toBeNull()
})
