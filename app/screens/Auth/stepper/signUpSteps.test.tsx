import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { CurrentRoute, Navigate } from 'app/navigation/navigationService'
import { profileWatchers, verificationWatchers } from 'app/screens/Account/accountState'
import { AuthProvider } from 'app/screens/Auth/authProvider'
import { referralsWatchers, termsWatchers } from 'app/screens/Auth/authState'
import { changeAvatar, changeReferralId } from 'app/screens/Auth/authStepperSlice'
import { signUpSuccess } from 'app/screens/Auth/signUpSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getUsersLocationSuccess } from 'app/session/userSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'

const server = forAllTests(startTestServer)
beforeAll(() => server.signIn('guest-1'))

type SignUpStep = 'VerifyEmail' | `Confirm${'Email' | 'Name' | 'Avatar' | 'Phone' | 'Profession'}`
type Options = Parameters<typeof signUpSuccess>[0] & { image?: { url: string } }

async function openStep(step: SignUpStep, { image, ...details }: Options) {
  const watchers = [
    ...profileWatchers,
    ...referralsWatchers,
    ...termsWatchers,
    ...verificationWatchers,
  ]
  const store = await renderNavigator({ user: 'guest', watchers })
  await act(async () => {
    store.dispatch(signUpSuccess(details))
    if (image) store.dispatch(changeAvatar(image))
    Navigate(step)
  })
  return store
}

const press = (element: HTMLElement) => act(async () => void fireEvent.click(element))
const last = (testID: string) => screen.getAllByTestId(testID).at(-1)!
const type = (testID: string, value: string) =>
  fireEvent.change(last(testID), { target: { value } })

const { Email, Google } = AuthProvider
test.each<[Options['provider'], { url: string } | undefined, SignUpStep[]]>([
  [
    Email,
    undefined,
    ['VerifyEmail', 'ConfirmName', 'ConfirmProfession', 'ConfirmPhone', 'ConfirmAvatar'],
  ],
  [Google, undefined, ['ConfirmName', 'ConfirmAvatar']],
  [Google, { url: 'photo.jpg' }, ['ConfirmName']],
])(
  'after a sign-up with %s and the photo %j, the user can skip %j',
  async (provider, image, steps) => {
    await openStep(steps[0], { provider, image })
    for (const step of steps) {
      expect(CurrentRoute()).toBe(step)
      await press(last('skipBtn'))
    }
    expect(CurrentRoute()).toBe('LandingScreen')
  },
)

test('a wrong e-mail code does not block the next step, a wrong phone code does', async () => {
  await openStep('VerifyEmail', { provider: Email })
  type('codeTxt', '9999')
  await press(last('continueBtn'))
  await waitFor(() => expect(CurrentRoute()).toBe('ConfirmName'))

  await act(async () => Navigate('VerifyPhone'))
  type('codeTxt', '9999')
  await press(last('continueBtn'))
  await screen.findByText(/Verification code invalid/)
  expect(last('codeTxt')).toHaveProperty('value', '')
  type('codeTxt', '1')
  expect(screen.queryByText(/Verification code invalid/)).toBeNull()
  type('codeTxt', '1234')
  await press(last('continueBtn'))
  await waitFor(() => expect(CurrentRoute()).toBe('ConfirmAvatar'))
})

test('a name that was entered and then skipped is not submitted by a later step', async () => {
  await openStep('ConfirmName', { provider: Email })
  const { first_name } = server.state.profiles.get('guest-1')!
  type('firstNameTxt', 'Otto')
  type('lastNameTxt', 'Klein')
  await press(last('skipBtn'))
  type('professionTxt', 'Baker')
  type('organizationTxt', 'Klein Bakery')
  await press(last('continueBtn'))
  await waitFor(() => expect(CurrentRoute()).toBe('ConfirmPhone'))
  expect(server.state.profiles.get('guest-1')).toMatchObject({ first_name, profession: 'Baker' })
})

test('a step that is skipped during its save does not block the next one', async () => {
  await openStep('ConfirmName', { provider: Email })
  const isBusy = () => last('continueBtn').getAttribute('aria-busy') === 'true'
  server.control.holdRequests('/v1/profiles/me')
  type('firstNameTxt', '  ')
  type('lastNameTxt', 'Berg')
  expect(last('continueBtn')).toHaveProperty('disabled', true)
  type('firstNameTxt', 'Nina')
  await press(last('continueBtn'))
  expect(isBusy()).toBe(true)
  await press(last('skipBtn'))
  expect(CurrentRoute()).toBe('ConfirmProfession')
  expect(isBusy()).toBe(false)
  server.control.reset()
})

test.each([
  ['the account, when the next steps are skipped', 'skipBtn'],
  ['the next step', 'continueBtn'],
])(
  'a name that fails to save after its step was skipped is submitted again by %s',
  async (_, button) => {
    const stored = () => server.state.profiles.get('guest-1')!
    // Skipped fields are not changed.
    const profession = button === 'skipBtn' ? stored().profession : 'Stylist'
    const toasts: unknown[] = []
    const stop = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
    await openStep('ConfirmName', { provider: Email })
    const releaseResponses = server.control.holdRequests('/v1/profiles/me$')
    server.control.failNext('PUT /v1/profiles/me$', 400)
    type('firstNameTxt', 'Nina')
    type('lastNameTxt', 'Berg')
    await press(last('continueBtn'))
    await press(last('skipBtn'))
    releaseResponses()
    await waitFor(() => expect(toasts).toEqual([expect.stringMatching(/^Account: Something went/)]))
    stop()
    server.control.reset()
    type('professionTxt', 'Stylist')
    type('organizationTxt', 'Berg Studio')
    await press(last(button))
    await waitFor(() => expect(CurrentRoute()).toBe('ConfirmPhone'))
    if (button === 'skipBtn') {
      await press(last('skipBtn'))
      await press(last('skipBtn'))
      await act(async () => Navigate('AccountEditScreen'))
      expect(last('firstNameTxt')).toHaveProperty('value', 'Nina')
      await press(last('saveBtn'))
    }
    await waitFor(() => expect(stored()).toMatchObject({ first_name: 'Nina', profession }))
  },
)

test('a step is skipped if its code cannot be sent, but stays if another one cannot', async () => {
  server.control.failNext('/v1/profiles/me/email/verify', 400)
  await openStep('VerifyEmail', { provider: Email })
  await waitFor(() => expect(CurrentRoute()).toBe('ConfirmName'))

  const path = '/v1/profiles/me/phone/verify'
  const requestCount = server.control.received(path).length
  await act(async () => Navigate('VerifyPhone'))
  await waitFor(() => expect(server.control.received(path).length).toBeGreaterThan(requestCount))
  const toasts: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  server.control.failNext(path, 400)
  await press(last('resendCodeBtn'))
  await waitFor(() => expect(toasts).toEqual([expect.stringMatching(/^Something went wrong/)]))
  stop()
  expect(CurrentRoute()).toBe('VerifyPhone')
})

test('wrong codes in the sign-up do not count in the account', async () => {
  await openStep('VerifyEmail', { provider: Email, username: 'nina@exmaple.com' })
  await screen.findByText('nina@exmaple.com')
  await act(async () => Navigate('VerifyPhone'))
  for (const code of ['9999', '8888', '7777']) {
    type('codeTxt', code)
    await press(last('continueBtn'))
    await screen.findByText(/Verification code invalid/)
  }
  await press(last('skipBtn'))
  await act(async () => Navigate('AccountEditVerifyPhone'))
  expect(CurrentRoute()).toBe('AccountEditVerifyPhone')
  type('codeTxt', 'Your code is 9999')
  await screen.findByText(/Verification code invalid/)
  expect(CurrentRoute()).toBe('AccountEditVerifyPhone')
})

test.each([
  ['US', 'ReferralCompleteScreen'],
  ['FR', 'LandingScreen'],
])('a sign-up with a referral in %s ends on %s', async (country, route) => {
  const store = await openStep('ConfirmAvatar', { provider: Email, username: 'a@example.com' })
  await act(async () => {
    store.dispatch(changeReferralId('r1'))
    const data = { country, latitude: null, longitude: null }
    store.dispatch(getUsersLocationSuccess({ data, message: '' }))
  })
  await press(last('skipBtn'))
  expect(CurrentRoute()).toBe(route)
  expect(store.getState().authStepper.email.value).toBe('')
  expect(store.getState().authStepper.provider).toBeUndefined()
  if (route === 'LandingScreen') return
  await press(screen.getByTestId('confirmBtn'))
  expect(CurrentRoute()).toBe('LandingScreen')
})
