import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import {
  AccessibilityInfo,
  Alert,
  AppState,
  DeviceEventEmitter,
  Linking,
  NativeModules,
  Platform,
  Text,
} from 'react-native'
import type * as Sessions from 'app/services/session/session'
import mockShortLinks from '../headlessPhone/mockShortLinks'

const isIPhone = Platform.OS === 'ios'

type Callback = (...args: unknown[]) => void

/** Mocks of native modules whose packages have none. They are as strict as the real ones. */
const nativeModules = {
  RNAppleAuthModule: {
    isSupported: true,
    addListener() {},
    removeListeners() {},
    performRequest: async () => ({ user: '1', identityToken: 'apple' }),
    getCredentialStateForUser: async () => 1,
  },
  RNAppleAuthModuleAndroid: {
    Scope: {},
    ResponseType: {},
    configure() {},
    signIn: async () => ({ id_token: 'apple' }),
  },
  FBLoginManager: { logOut() {}, logInWithPermissions: async () => ({ isCancelled: false }) },
  FBAccessToken: {
    addListener() {},
    removeListeners() {},
    getCurrentAccessToken: (callback: Callback) => callback({ accessToken: 'facebook' }),
  },
  FBProfile: { getCurrentProfile: (callback: Callback) => callback({}) },
  FBGraphRequest: {
    start(
      [{ config }]: { config: { parameters: { fields: { string: string } } } }[],
      _timeout: number,
      callback: Callback,
    ) {
      const unknown = config.parameters.fields.string.replace(/\b(id|email|name)\b,?/g, '')
      const error = unknown && { message: `Tried accessing nonexisting field (${unknown})` }
      callback(null, {}, [[error || null, { id: '1' }]])
    },
  },
  RNGoogleSignin: { getConstants: () => ({}) },
  ImagePicker: {
    launchCamera({ mediaType }: { mediaType: string }, callback: Callback) {
      const films = mediaType === 'video' || (isIPhone && mediaType === 'mixed')
      callback({ assets: [{ type: films ? 'video/mp4' : 'image/jpeg' }] })
    },
    launchImageLibrary: jest.fn(),
  },
  AnalyticsReactNative: {
    addListener() {},
    removeListeners() {},
    getContextInfo: async () => ({}),
  },
  Sovran: { addListener() {}, removeListeners() {} },
  StripeSdk: {
    addListener() {},
    removeListeners() {},
    getConstants: () => ({ API_VERSIONS: {} }),
    initialise: async () => {},
    handleURLCallback: jest.fn(async () => true),
    presentPaymentSheet: async () => ({ paymentOption: { label: 'Klarna' }, didCancel: true }),
  },
}
Object.assign(NativeModules, nativeModules)

test('signing in with Apple or Facebook returns an account', async () => {
  const { signInWithApple } = await import('app/platform/accounts/appleSignIn')
  const { logInToFacebook } = await import('app/platform/accounts/facebook')
  const accounts = await Promise.allSettled([signInWithApple(), logInToFacebook()])
  expect(accounts).toMatchObject([
    { value: { idToken: 'apple' } },
    { value: { id: '1', accessToken: 'facebook' } },
  ])
})

test('Google is offered only with all that its package needs', async () => {
  const { settings } = await import('app/platform/settings/settings')
  const { hasGoogle } = await import('app/platform/accounts/googleSignIn')
  const clients = ['', '1-beta.apps.googleusercontent.com', '2-live.apps.googleusercontent.com']
  expect(clients.map(hasGoogle)).toEqual([false, !isIPhone, !isIPhone])
  // An iPhone also needs the URL scheme to which Google redirects. It belongs to one client id.
  jest.replaceProperty(settings, 'GOOGLE_IOS_URL_SCHEME', 'com.googleusercontent.apps.2-live')
  expect(clients.map(hasGoogle)).toEqual([false, !isIPhone, true])
})

test('the camera records a video for a message', async () => {
  jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons) =>
      buttons?.find(({ text }) => text === 'Record a video')?.onPress?.(),
    )
  const { captureMedia } = await import('app/platform/photos/photoLibrary')
  expect(await captureMedia()).toEqual([{ type: 'video/mp4' }])
})

test('the GPS position is stripped from a video, and its copies are deleted when they are not needed', async () => {
  // The types of the web build have no `File`.
  const { File, Paths } = jest.requireActual('expo-file-system')
  const put = (name: string, content = '') => {
    const file = new File(Paths.cache, name)
    file.create()
    file.write(content)
    return file
  }
  const [own, spare] = [put('own.mp4'), put('rn_image_picker_lib_temp_2.mp4')]
  const film = put(
    'rn_image_picker_lib_temp_1.mp4',
    '\0\0\0\x0cftypmp42\0\0\0\x14moov\0\0\0\x0clociHome',
  )
  const assets = [{ uri: film.uri }, { uri: `${film.uri}.gone` }]
  nativeModules.ImagePicker.launchImageLibrary.mockImplementation((_options, callback: Callback) =>
    callback({ assets }),
  )
  const { pickMedia } = await import('app/platform/photos/photoLibrary')
  const { deleteAllPickedFiles, deletePickedFile } = await import('app/platform/photos/pickedFiles')
  const [{ uri = '' }, lost] = await pickMedia(2)
  const copy = new File(uri)
  expect(copy.textSync()).toBe('\0\0\0\x0cftypmp42\0\0\0\x14moov\0\0\0\x0cfree\0\0\0\0')
  expect([lost.uri, copy.extension, film.exists, spare.exists]).toEqual([
    undefined,
    '.mp4',
    false,
    false,
  ])

  deletePickedFile(uri)
  deletePickedFile(own.uri)
  expect([copy.exists, own.exists]).toEqual([false, true])
  const later = put('rn_image_picker_lib_temp_3.mp4')
  deleteAllPickedFiles()
  expect([later.exists, own.exists]).toEqual([false, true])
})

test.each(['image/webp', 'image/heic'])(
  'a photo of the type %s can be chosen for the profile',
  async (type) => {
    const { File, Paths } = jest.requireActual('expo-file-system')
    const file = new File(Paths.cache, 'rn_image_picker_lib_temp_4.photo')
    file.create()
    const photo = { uri: file.uri, fileName: 'me', fileSize: 9, type }
    nativeModules.ImagePicker.launchImageLibrary.mockImplementation(
      (_options, callback: Callback) => callback({ assets: [photo] }),
    )
    const { selectImage } = await import('app/components/photos/selectImage')
    expect(await selectImage()).toMatchObject({ fileName: 'me' })
  },
)

test.each([
  ['16.4', true, 'form'],
  ['16.4', false, isIPhone ? 'settings' : 'form'],
  ['17.0', false, 'form'],
])(
  'with the version %s and the calendar permission %s, an event opens the %s',
  async (version, granted, opened) => {
    const openForm = jest.fn(async () => ({ action: 'saved' }))
    const ExpoCalendar = {
      requestCalendarPermissionsAsync: async () => ({ granted }),
      createEventInCalendarAsync: openForm,
    }
    Object.assign(globalThis.expo.modules, { ExpoCalendar })
    await jest.isolateModulesAsync(async () => {
      const phone = await import('react-native')
      jest.spyOn(phone.Platform, 'Version', 'get').mockReturnValue(version)
      const openSettings = jest.spyOn(phone.Linking, 'openSettings').mockResolvedValue()
      jest
        .spyOn(phone.Alert, 'alert')
        .mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.())
      const { openCalendarEvent } = await import('app/platform/calendar/openCalendarEvent')
      const times = [{ start: new Date(), end: new Date() }]
      await openCalendarEvent({ title: 'Dinner', address: '', times })
      expect([openForm.mock.calls.length, openSettings.mock.calls.length]).toEqual(
        opened === 'form' ? [1, 0] : [0, 1],
      )
    })
  },
)

test("Android saves a menu to the phone's downloads, and then offers to share it", async () => {
  if (isIPhone) return
  let states = [2, 2, 8]
  const [share, stop] = [jest.fn(), jest.fn()]
  const look = () => ({ state: states.shift(), received: 5, total: 10 })
  Object.assign(globalThis.expo.modules, { Downloads: { start: () => 7, look, share, stop } })
  const { downloadAndShareFile } = await import('app/platform/links/shareFile')
  const onProgress = jest.fn()
  const menu = { url: 'menu.pdf', name: 'menu.pdf', mimeType: 'pdf', onProgress }
  await downloadAndShareFile(menu)
  expect([onProgress.mock.lastCall, share.mock.calls]).toEqual([[50], [[7, 'pdf']]])

  // Without a network the download would stay queued, so it is stopped.
  states = [1, 4, 8]
  await expect(downloadAndShareFile(menu)).rejects.toThrow()
  expect([share.mock.calls.length, stop.mock.calls]).toEqual([1, [[7]]])
})

const today = Date.now()
const yesterday = today - 24 * 3600 * 1000
test.each([
  ['stays signed in after an update from a version that set no mark', yesterday, today, {}, true],
  [
    'is signed out on an iPhone if the app was installed after the sign-in',
    today,
    yesterday,
    {},
    !isIPhone,
  ],
  [
    'is signed out on an iPhone if only the keychain has the mark',
    yesterday,
    today,
    { corvantiaInstallation: 'true' },
    !isIPhone,
  ],
])('a user %s', async (_what, installed, signedIn, kept, isSignedIn) => {
  const ExpoApplication = { getInstallationTimeAsync: async () => installed }
  Object.assign(globalThis.expo.modules, { ExpoApplication })
  await jest.isolateModulesAsync(async () => {
    const { secureStore } = await import('app/platform/storage/secureStore')
    const session = { accessToken: 'a', tokenType: 'b', ssoid: 'guest-1', expiresIn: 3600 }
    const expiry = new Date(signedIn + 3600 * 1000)
    await secureStore.setItem('corvantiaSession', JSON.stringify(session))
    await secureStore.setItem('corvantiaAccessTokenExpiration', JSON.stringify(expiry))
    for (const [key, value] of Object.entries(kept)) await secureStore.setItem(key, value)
    const { EncryptedSession } = await import('app/services/session/session')
    expect(Boolean((await EncryptedSession.get()).ssoid)).toBe(isSignedIn)
    expect(Boolean(await secureStore.getItem('corvantiaSession'))).toBe(isSignedIn)
  })
})

test.each([
  // What the keychain refuses, and who is signed in after the next start.
  ['nothing', '', 'next'],
  ['to store', 'setItemAsync', null],
  ['to read', 'getItemAsync', 'next'],
  ['to remove', 'deleteItemAsync', 'next'],
])(
  'a session lasts until the app is closed if the keychain refuses %s',
  async (_, refused, last) => {
    const values = new Map<string, string>()
    /** Starts the app with this keychain. */
    const start = (refusal: string, use: (session: typeof Sessions) => Promise<void>) =>
      jest.isolateModulesAsync(async () => {
        const refuse = () => Promise.reject(new Error('refused'))
        Object.assign(jest.requireMock('expo-secure-store'), {
          getItemAsync: async (key: string) => values.get(key) ?? null,
          setItemAsync: async (key: string, value: string) => void values.set(key, value),
          deleteItemAsync: async (key: string) => void values.delete(key),
          ...(refusal && { [refusal]: refuse }),
        })
        const { plainStore } = await import('app/platform/storage/plainStore')
        await plainStore.setItem('corvantiaInstallation', 'true')
        await use(await import('app/services/session/session'))
      })
    // Longer than a single value of the keychain may be.
    const sessionOf = (ssoid: string, accessToken = 'a'.repeat(3000)) => ({
      ...{ ssoid, accessToken, tokenType: 'bearer', expiresIn: 60 * 24 * 3600, refreshToken: 'r' },
    })

    await start('', ({ saveSession }) => saveSession(sessionOf('previous')))
    await start(
      refused,
      async ({ saveSession, endSession, storedSession, isAccessTokenExpired }) => {
        await saveSession(sessionOf('guest'))
        expect(await storedSession()).toEqual(sessionOf('guest'))
        await saveSession(sessionOf('guest', 'renewed'), true)
        expect(await storedSession()).toEqual(sessionOf('guest', 'renewed'))
        expect(await isAccessTokenExpired()).toBe(false)
        await endSession()
        expect([(await storedSession()).ssoid, await isAccessTokenExpired()]).toEqual([null, true])
        await saveSession(sessionOf('next'))
        expect(await storedSession()).toEqual(sessionOf('next'))
      },
    )
    await start('', async ({ storedSession }) => expect((await storedSession()).ssoid).toBe(last))
  },
)

/** Runs a test with the native modules of the short link service. */
const withShortLinks = (
  test: (phone: {
    /** The user opens the app, by a link or by its icon. */
    open: () => void
    /** The app has started. */
    listen: () => void
    close: () => void
    /** The service resolves the link that opened the app, if there was one. */
    resolve: (url?: string, error?: string) => void
    /** Returns the URLs and errors that the app has received since the last call. */
    takeUrls: () => Promise<unknown[]>
  }) => Promise<void>,
) =>
  jest.isolateModulesAsync(async () => {
    const { AppState, NativeModules: isolated } = await import('react-native')
    const service = mockShortLinks({
      isAndroid: !isIPhone,
      emit: (name: string, event: object) => DeviceEventEmitter.emit(name, event),
      defer: (send: () => void) => setTimeout(send, 20),
    })
    Object.assign(isolated, service.modules)
    const { onShortLink } = await import('app/platform/links/shortLinks')
    const urls: unknown[] = []
    let clicks = 0
    let stop = () => {}
    function setState(currentState: 'active' | 'background') {
      Object.assign(AppState, { currentState })
      for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
        listener(currentState)
      }
    }
    await test({
      open: () => setState('active'),
      listen() {
        stop = onShortLink(({ error, params }) => void urls.push(error ?? params?.$canonical_url))
      },
      close() {
        setState('background')
        stop()
      },
      resolve: (url, error) =>
        service.resolve(url ? { $canonical_url: url, '+click_timestamp': ++clicks } : {}, error),
      async takeUrls() {
        await new Promise((resolve) => setTimeout(resolve, 40))
        return urls.splice(0).filter(Boolean)
      },
    })
  })

test.each([
  ['has arrived before the app listens', 'early'],
  ['arrives while the app starts', 'meanwhile'],
  ['arrives late, over a slow network', 'late'],
])('the short link of this start is followed once if it %s', (_when, time) =>
  withShortLinks(async ({ open, listen, resolve, takeUrls }) => {
    open()
    if (time === 'early') resolve('space')
    listen()
    if (time === 'late') expect(await takeUrls()).toEqual([])
    if (time !== 'early') resolve('space')
    expect(await takeUrls()).toEqual(['space'])

    // The user opens the same link again while the app runs.
    resolve('space')
    expect(await takeUrls()).toEqual(['space'])
  }),
)

test('a short link that fails is reported, also if the app was opened without one', () =>
  withShortLinks(async ({ open, listen, resolve, takeUrls }) => {
    open()
    resolve()
    await takeUrls()
    listen()
    expect(await takeUrls()).toEqual([])
    resolve(undefined, 'no connection')
    expect(await takeUrls()).toEqual(['no connection'])
  }))

test('only the short link of this start is followed after Android has kept the process', () =>
  withShortLinks(async ({ open, listen, close, resolve, takeUrls }) => {
    open()
    resolve('space')
    listen()
    expect(await takeUrls()).toEqual(['space'])
    close()

    // By the icon. The service answers late.
    open()
    listen()
    expect(await takeUrls()).toEqual([])
    resolve()
    expect(await takeUrls()).toEqual([])
    close()

    // By a second short link. The service answers before the app listens.
    open()
    resolve('board')
    expect(await takeUrls()).toEqual([])
    listen()
    expect(await takeUrls()).toEqual(['board'])
    close()

    // By the icon, after a short link that was resolved only when the user had closed the app.
    resolve('invitation')
    expect(await takeUrls()).toEqual([])
    open()
    listen()
    expect(await takeUrls()).toEqual([])
    close()

    // By the icon, after a short link that the user opened during maintenance, when the app doesn't listen.
    open()
    resolve('space')
    expect(await takeUrls()).toEqual([])
    close()
    open()
    listen()
    expect(await takeUrls()).toEqual([])
  }))

async function startStripe(publishableKey?: string) {
  const { startStripe: start } = await import('app/platform/payments/stripePayments')
  await start({ publishableKey, merchantIdentifier: '', urlScheme: '' })
}

test('an open form for a card gets the card field once the key has arrived', async () => {
  const { CardField } = await import('app/platform/payments/CardField')
  const placeholders = { number: 'Card number', expiration: '', cvc: '', postalCode: '' }
  await render(<CardField onChange={() => {}} placeholders={placeholders} />)
  const isMocked = () => screen.queryByPlaceholderText('Card number') !== null
  await act(() => startStripe())
  expect(isMocked()).toBe(true)
  await act(() => startStripe('key'))
  expect(isMocked()).toBe(false)
  // A country without a key of its own must not remove the field and what is typed in it.
  await act(() => startStripe())
  expect(isMocked()).toBe(false)
})

test("a bank's page leads back to the payment", async () => {
  await startStripe('key')
  const url = 'corvantia://stripe-redirect'
  for (const [, follow] of jest.mocked(Linking.addEventListener).mock.calls) follow({ url })
  // On Android the package handles the link itself.
  expect(nativeModules.StripeSdk.handleURLCallback.mock.calls).toEqual(isIPhone ? [[url]] : [])
})

test('a closed payment sheet chooses nothing, though it may name the last choice', async () => {
  await startStripe('key')
  const { stripePayments } = await import('app/platform/payments/stripePayments')
  const { error, option } = await stripePayments.presentPaymentSheet()
  expect([Boolean(error), option]).toEqual([true, undefined])
})

test('dialogs that open while the user is in another app wait, and are shown one after the other', async () => {
  const { ignoreOpenDialogs, showDialog } = await import('app/platform/views/dialog')
  const alert = jest.spyOn(Alert, 'alert').mockReset()
  const titles = () => alert.mock.calls.map(([title]) => title)
  const press = () => alert.mock.lastCall?.[2]?.[0].onPress?.()
  async function moveTo(currentState: 'active' | 'background') {
    Object.assign(AppState, { currentState })
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      listener(currentState)
    }
    await new Promise(setImmediate)
  }

  await moveTo('background')
  const answers = [showDialog('Declined'), showDialog('Not saved')]
  await moveTo('background')
  expect(titles()).toEqual([])
  await moveTo('active')
  expect(titles()).toEqual(['Declined'])
  press()
  await expect(answers[0]).resolves.toBe('OK')
  await waitFor(() => expect(titles()).toEqual(['Declined', 'Not saved']))
  press()
  await expect(answers[1]).resolves.toBe('OK')

  // The next user must not see it.
  await moveTo('background')
  const answer = showDialog('Refused')
  ignoreOpenDialogs()
  await moveTo('active')
  await expect(answer).resolves.toBeUndefined()
  expect(titles()).toHaveLength(2)

  // If Android has lost one, the next doesn't wait for its answer.
  for (const title of ['Lost', 'Later']) {
    await moveTo('background')
    void showDialog(title)
    await moveTo('active')
  }
  expect(titles().at(-1)).toBe('Later')
})

test.each([
  ['in the same network', 'http://192.168.1.20:8081/index.bundle?dev=true', '192.168.1.20'],
  ['in a network with long addresses', 'http://[fe80::1]:8081/index.bundle', '[fe80::1]'],
  ['on a cable', 'http://localhost:8081/index.bundle', 'localhost'],
  ['in an emulator', 'http://10.0.2.2:8081/index.bundle', '10.0.2.2'],
  ['with a bundle of its own', 'file:///main.jsbundle', isIPhone ? 'localhost' : '10.0.2.2'],
])('a development build %s finds the local server', async (_where, scriptURL, host) => {
  jest.replaceProperty(NativeModules, 'SourceCode', { getConstants: () => ({ scriptURL }) })
  await jest.isolateModulesAsync(async () => {
    const { settings } = await import('app/platform/settings/settings')
    expect(settings.BETA_URL).toBe(`http://${host}:4010/`)
  })
})

test('services without a key get no requests', async () => {
  const fetchSpy = jest.spyOn(globalThis, 'fetch')
  const { createAnalyticsClient } = await import('app/platform/reports/analyticsService')
  const { startExperiments } = await import('app/platform/experiments/experimentsService')
  createAnalyticsClient('').track('start')
  await startExperiments('', { userID: '', customIDs: {} }, 'staging')
  await new Promise((resolve) => setTimeout(resolve, 500))
  expect(fetchSpy.mock.calls).toEqual([])
})

test("countries are named in the app's language, which phones can't do", async () => {
  const { setSavedLocale } = await import('app/i18n/localized')
  const { listPhoneCountries } = await import('app/components/phone/countries')
  setSavedLocale('de-DE')
  const names = listPhoneCountries().map(({ name }) => name)
  expect(names).toEqual(expect.arrayContaining(['Österreich', 'Ascension', 'Kosovo']))
})

test('a swipe that begins on a list of check boxes moves the page', async () => {
  const { CheckboxList } = await import('app/components/selection/CheckboxList')
  await render(<CheckboxList items={[]} values={[]} onToggle={() => {}} />)
  // On an iPhone the innermost list that can scroll or bounce gets the swipe.
  expect(screen.getByTestId(/checkboxListCnt/)).toHaveProp('alwaysBounceVertical', false)
})

test('errors are announced to screen readers', async () => {
  const { ErrorMessage } = await import('app/components/fields/ErrorMessage')
  await render(
    <ErrorMessage>
      Not the code. <Text>Ask us</Text>
    </ErrorMessage>,
  )
  const announced = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls
  await waitFor(() => expect(announced.map(([text]) => text)).toEqual(['Not the code. Ask us']))
})

test('a total is announced when it changes, not when the screen has loaded it', async () => {
  const { useChangeAnnouncement } = await import('app/platform/views/announcement')
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  jest.useFakeTimers()
  const { rerender } = await renderHook(useChangeAnnouncement, { initialProps: undefined })
  for (const total of ['$5', undefined, '$5', '$6']) {
    await rerender(total)
    jest.advanceTimersByTime(1000)
  }
  jest.useRealTimers()
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['$6'])
})

test('of a conversation only the messages that arrive are announced', async () => {
  const { useArrivalAnnouncement } = await import('app/platform/views/announcement')
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  const toMessages = (ids: string) => [...ids].map((id) => ({ id, text: id }))
  const { rerender } = await renderHook(useArrivalAnnouncement, { initialProps: [] })
  // The history loads, a message arrives, older ones load, the latest is deleted, and another arrives.
  for (const ids of ['cd', 'cde', 'abcde', 'abcd', 'abcdf']) await rerender(toMessages(ids))
  await waitFor(() => expect(announce.mock.calls.map(([text]) => text)).toEqual(['e', 'f']))
})
