/*
 * Exercises the phone verification through the rendered navigator, against one test server that
 * the tests share. Each test signs a host in, renders the navigator with the watchers it needs,
 * and then checks the route, the fields or the requests that the server received. Failures and
 * late answers come from `failNext` and `holdRequests`, which have to be set before the step that
 * sends the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { profileWatchers, verificationWatchers } from 'app/screens/Account/accountState'
import { initializePhoneNumber } from 'app/screens/Auth/authStepperSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getProfileSuccess } from 'app/session/profilesSlice'
import { setShouldPhoneVerificationShow } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'

const server = forAllTests(startTestServer)

/**
 * Lists the verification requests in order. Preflight requests are left out because they would
 * inflate the counts. A request without a body asks for a code, and one with a body checks a code.
 */
const codes = () =>
  server.control
    .received('/v1/profiles/me/phone/verify')
    .filter(({ method }) => method !== 'OPTIONS')
    .map(({ body }) => body ?? 'asked for a code')

/**
 * The async `act` lets the updates that follow the change settle before the test goes on.
 */
const typeCode = (code: string) =>
  act(async () => void fireEvent.change(screen.getByTestId('codeTxt'), { target: { value: code } }))

test('a host without a phone number enters one, and sees the support screen after three wrong codes', async () => {
  await server.signIn('host-1')
  const store = await renderNavigator({
    user: 'host',
    watchers: [...profileWatchers, ...verificationWatchers],
  })
  act(() => void store.dispatch(setShouldPhoneVerificationShow(true)))

  const verify = await screen.findByText('Verify my number')
  const number = screen.getByTestId('phoneNumberTxt')
  // One is too short, and the other belongs to a satellite phone.
  for (const value of ['415555012', '+870773111632']) {
    fireEvent.change(number, { target: { value } })
    fireEvent.click(verify)
  }
  // The calling code is added in front of a typed number.
  fireEvent.change(number, {
    target: { value: '+612345678', selectionStart: 1, selectionEnd: 1 },
  })
  // The digits are regrouped with spaces, while the caret stays behind the plus instead of jumping
  // to the end.
  expect(number).toMatchObject({ value: '+61 2 3456 78', selectionStart: 1 })
  fireEvent.change(number, { target: { value: '+33 6 12 34 56 78' } })
  // The international form turns into the national one, with a leading 0 in place of +33.
  expect(number).toHaveProperty('value', '06 12 34 56 78')
  // Some people type the calling code that is shown beside the field, too.
  fireEvent.change(number, { target: { value: '33 6 12 34 56 78' } })
  fireEvent.click(verify)

  await screen.findByText(/we sent to 06 12 34 56 78 below/)
  // The button was pressed three times, but only the last number was acceptable, so exactly one
  // request for a code is expected.
  await waitFor(() => expect(codes()).toHaveLength(1))
  // '123', '99991' and '999' send nothing, and '9999' is sent as it is. From a pasted message only
  // the code is taken: 'Your code is 8888' sends 8888, and '8888 Code: 7777' sends 7777, the group
  // at the end.
  for (const code of ['123', '9999', '99991', '999', 'Your code is 8888', '8888 Code: 7777']) {
    await typeCode(code)
    // Waits for an error just where a code is sent. '99991' doesn't match, because no word
    // boundary precedes its last four digits.
    if (/\b\d{4}$/.test(code)) await screen.findByText(/Verification code invalid/)
  }
  await waitFor(() => expect(CurrentRoute()).toBe('ContactSupportScreen'))
  expect(codes()).toEqual([
    'asked for a code',
    ...['9999', '8888', '7777'].map((code) => ({ phone_verification_code: code })),
  ])
})

test('a saved phone number that the server rejects can be edited, and shows the error', async () => {
  await server.signIn('host-1')
  const store = await renderNavigator({ user: 'host', watchers: profileWatchers })
  const phone = { phoneNumber: '4155550123', callingCode: '1', countryCode: 'US' }
  const me = { SSOid: 'u1', is_host: true, phone: phone.phoneNumber, phone_country_code: '1' }
  await act(async () => {
    store.dispatch(getProfileSuccess({ data: { me }, message: '' }))
    store.dispatch(initializePhoneNumber({ ...phone, isValid: true }))
    Navigate('ConfirmPhoneScreen')
  })
  server.control.failNext('PUT /v1/profiles/me$', 400)
  fireEvent.click(await screen.findByText('Verify my number'))
  await screen.findByText(/^Something went wrong/)
  // The field still holds the rejected number, with 4155550123 formatted for the US.
  expect(screen.getByTestId('phoneNumberTxt')).toHaveProperty('value', '(415) 555-0123')
  server.control.reset()
  fireEvent.click(screen.getByText('Verify my number'))
  await waitFor(() => expect(CurrentRoute()).toBe('VerifyPhoneScreen'))
})

test('a new phone number that fails to save after the prompt was closed is kept for the next one', async () => {
  await server.signIn('host-1')
  const store = await renderNavigator({ user: 'host', watchers: profileWatchers })
  const phone = { phoneNumber: '4155550123', callingCode: '1', countryCode: 'US' }
  const me = { SSOid: 'u1', is_host: true, phone: phone.phoneNumber, phone_country_code: '1' }
  const ask = () =>
    act(async () => {
      store.dispatch(initializePhoneNumber({ ...phone, isValid: true }))
      Navigate('ConfirmPhoneScreen')
    })
  await act(async () => void store.dispatch(getProfileSuccess({ data: { me }, message: '' })))
  await ask()
  fireEvent.click(await screen.findByLabelText('Phone number'))
  const change = { target: { value: '+33 6 12 34 56 78' } }
  fireEvent.change(screen.getByTestId('phoneNumberTxt'), change)
  // The answer is held back and also set to fail, so that the failure arrives when the form is
  // already gone.
  const releaseResponses = server.control.holdRequests('PUT /v1/profiles/me$')
  server.control.failNext('PUT /v1/profiles/me$', 400)
  fireEvent.click(screen.getByText('Verify my number'))
  await act(async () => GoBack())
  await waitFor(() => expect(screen.queryByTestId('phoneNumberTxt')).toBeNull())
  releaseResponses()
  await screen.findAllByText(/Something went wrong/)
  await ask()
  // `ask` has dispatched the old US number again, yet the French one that could not be saved has
  // to win.
  expect(await screen.findByTestId('phoneNumberTxt')).toHaveProperty('value', '06 12 34 56 78')
  server.control.reset()
})

test('a late response does not navigate away from another screen', async () => {
  await server.signIn('host-1')
  await renderNavigator({ user: 'host', watchers: verificationWatchers })
  const releaseResponses = server.control.holdRequests('/v1/profiles/me/phone/verify')
  server.control.failNext('/v1/profiles/me/phone/verify', 400)
  // Counted before navigating, because opening the screen is what sends the request.
  const requestCount = codes().length + 1
  await act(async () => Navigate('VerifyPhoneScreen'))
  await waitFor(() => expect(codes()).toHaveLength(requestCount))
  await act(async () => Navigate('LanguageSelectScreen'))
  releaseResponses()
  await screen.findAllByText(/^Something went wrong/)
  // The error message is still shown, but the route has to stay where the user went in the
  // meantime.
  expect(CurrentRoute()).toBe('LanguageSelectScreen')
})
