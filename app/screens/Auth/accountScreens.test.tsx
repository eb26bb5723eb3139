/*
 * Runs the sign-in and sign-up screens in the real navigator and store. Outcomes are emitted
 * straight into the subjects, or dispatched as actions, in place of a server's answer. The checks
 * then compare the route stack, the visible text and the store's state.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { navigationRef } from 'app/navigation/navigationService'
import { changeListing } from 'app/records/boards/allBoardsSlice'
import { convertSession } from 'app/services/session/session'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'
import { setSession } from './authSlice'
import { LoginSubject$ } from './LoginSubject'
import { signInFailure, signInWithCorvantiaRequest } from './signInSlice'
import { SignUpSubject$ } from './SignUpSubject'

/**
 * Names the open routes from bottom to top. The root state exists once the navigator has rendered,
 * so call this after `renderNavigator`.
 */
const routes = () => navigationRef.getRootState()!.routes.map(({ name }) => name)

test('a sign-in closes its own screen, even if another one has opened above it', async () => {
  await renderNavigator()
  await openScreen('SignInScreen')
  await openScreen('CreateBoardScreen')
  // No value counts as success, just like `true` below. The sign-in route is in the middle of the
  // stack here, so a plain "go back" would close CreateBoardScreen instead.
  await act(async () => LoginSubject$.next())
  expect(routes()).toEqual(['TabStack', 'CreateBoardScreen'])

  await openScreen('SignInScreen', { nextScreen: 'FilterScreen', customTitle: 'Log in to go on' })
  screen.getByText('Log in to go on')
  await act(async () => LoginSubject$.next(true))
  // The sign-in is gone, and `nextScreen` has opened above what lay below it.
  expect(routes()).toEqual(['TabStack', 'CreateBoardScreen', 'FilterScreen'])
})

test('the sign-in method of an e-mail address is shown until the next attempt', async () => {
  const store = await renderNavigator()
  await openScreen('SignInScreen')
  const line = () => screen.queryByText(/using your Google account/)
  await act(async () => void store.dispatch(signInWithCorvantiaRequest()))
  // The order matters: the error arrives while the status is still LOADING, and the failure then
  // ends the attempt. The line must survive that change.
  await act(async () => {
    LoginSubject$.next({ error: 'Google' })
    store.dispatch(signInFailure(''))
  })
  expect(line()).toBeTruthy()
  const password = screen.getByTestId('logInPasswordTxt')
  // Editing the password is not a new attempt, so the line stays; the request below clears it.
  await act(async () => void fireEvent.change(password, { target: { value: 'short' } }))
  expect(line()).toBeTruthy()
  await act(async () => void store.dispatch(signInWithCorvantiaRequest()))
  expect(line()).toBeNull()
})

test('after a revoked session, the title does not mention a space that was saved before', async () => {
  const store = await renderNavigator()
  const listing = { id: '10062', imageId: null, name: 'Loft' }
  await act(async () => void store.dispatch(changeListing({ listing, origin: null })))
  await openScreen('SignInScreen')
  const title = () => screen.queryByText('Log in to save this space')
  expect(title()).toBeTruthy()
  // A user id without an access token is what `selectIsSessionRevoked` looks for: `isAuthorized`
  // is still false, and `ssoId` is now set.
  await act(async () => void store.dispatch(postContextToState({ credentials: { ssoId: 'u1' } })))
  expect(title()).toBeNull()
})

test('the sign-up form is reset when another screen replaces it', async () => {
  const store = await renderNavigator()
  await openScreen('SignUpScreen', { referralId: 'friend-1' })
  expect(store.getState().authStepper.referralId).toBe('friend-1')
  expect(store.getState().analytics).toEqual({ source: 'guest referral', action: 'guest' })
  const email = screen.getByTestId('signUpEmailAddressTxt')
  await act(async () => void fireEvent.change(email, { target: { value: 'maya@example.com' } }))
  await act(async () => void fireEvent.click(screen.getByTestId('marketingEmailChk')))
  // Proves that the form was filled in, since the reset checked below would otherwise pass on
  // untouched fields.
  expect(store.getState().auth).toMatchObject({ email: { isValid: true }, unsubscribeEmail: true })

  await act(async () => SignUpSubject$.next('SignInScreen'))
  expect(routes()).toEqual(['TabStack', 'SignInScreen'])
  expect(store.getState().auth).toMatchObject({ email: { value: '' }, unsubscribeEmail: false })
  // The source was 'guest referral' until the replacement; losing focus has reset it.
  expect(store.getState().analytics.source).toBe('')
})

test('the welcome screen closes below a sign-up that a link has opened, and the sign-up goes on', async () => {
  const store = await renderNavigator()
  await openScreen('FirstLaunchScreen')
  await openScreen('SignUpScreen', { referralId: 'friend-1' })
  // The access token is what makes `setSession` turn `isAuthorized` on. The converted null session
  // fills in the remaining fields.
  const session = { ...convertSession(null), ssoid: 'u1', accessToken: 'token' }
  await act(async () => void store.dispatch(setSession(session)))
  expect(routes()).toEqual(['TabStack', 'SignUpScreen'])
  // The sign-up must still be listening after the route below it has gone, and must replace its
  // own route.
  await act(async () => SignUpSubject$.next('VerifyEmail'))
  expect(routes()).toEqual(['TabStack', 'VerifyEmail'])
})
