/*
 * Checks which screens are open, and in what order, after presses, links, session changes and
 * Back. Each test mounts the app with renderNavigator, moves through it with openScreen, clicks or
 * the navigationService functions, and reads the outcome from the shared navigationRef or from the
 * DOM. The route table and the recorded reports live at module level, so the tests that replace
 * routes put them back, and those that count reports empty the lists first. Tests about sessions
 * store one before they end it, since the watchers react to that change.
 */
import { CommonActions } from '@react-navigation/native'
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { useEffect, useState } from 'react'
import { takeEvery } from 'redux-saga/effects'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { toast } from 'app/components/toasts/toast'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { reports } from 'app/platform/reports/reports'
import { DialogHost, showDialog } from 'app/platform/views/dialog'
import { authStepperReferralIdSelector, selectEndedSessions } from 'app/screens/Auth/authSelectors'
import { LoginSubject$ } from 'app/screens/Auth/LoginSubject'
import {
  getUnreadCount,
  getUnreadCountSuccess,
  messagesReducer,
} from 'app/screens/Messages/messagesSlice'
import { formEdited } from 'app/services/forms/formsSlice'
import { convertSession, EncryptedSession, endSession } from 'app/services/session/session'
import { sessionEnded } from 'app/session/sessionEnded'
import { getValidSurveysSuccess } from 'app/session/userSlice'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'
import { sessionWatchers } from 'app/store/sessionWorkers'
import { DeeplinkNavigationSubject$ } from './deepLinkSubject'
import {
  CurrentRoute,
  CurrentRouteKey,
  Dispatch,
  GoBack,
  Navigate,
  navigationRef,
  Replace,
} from './navigationService'
import { rootRoutes } from './rootRoutes'
import { RouteStack } from './RouteStack'

/**
 * The async act waits for the state updates and promises that the click sets off, so the next line
 * sees the settled screen.
 */
const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(id)))
/**
 * Screens below the top one can stay mounted with Close buttons of their own; this presses the
 * first in document order.
 */
const close = () => act(async () => void fireEvent.click(screen.getAllByLabelText('Close')[0]))
const root = () => navigationRef.getRootState()!
const rootNames = () => root().routes.map(({ name }) => name)
/**
 * Reads the innermost focused route, so for a screen inside a tab these are its own params and not
 * those of TabStack.
 */
const params = () => navigationRef.getCurrentRoute()?.params
/**
 * A screen above the tabs can hide the tab bar from the accessibility tree, and `hidden: true`
 * finds it even then. The text of a tab includes its unread badge, as in '5Inbox'.
 */
const tabs = () =>
  [...screen.getByRole('tablist', { hidden: true }).querySelectorAll('[role=tab]')].map(
    (tab) => tab.textContent,
  )

// One test switches to French, while others look up English labels such as 'Close', which would
// then be missing.
afterEach(() => saveAppLocale('en-US'))

test('nothing happens before the container is ready', async () => {
  Navigate('FilterScreen')
  Replace('FilterScreen')
  GoBack()
  Dispatch({ type: 'GO_BACK' })
  expect(CurrentRoute()).toBeNull()

  // The calls above are dropped and not queued: after mounting, the landing screen is open and not
  // FilterScreen.
  await renderNavigator()
  expect(CurrentRoute()).toBe('LandingScreen')
})

test('the root stack holds every route in its order', async () => {
  await renderNavigator()
  // The list is wrapped for reading, and the replace turns each run of whitespace into one space.
  // The order counts as well: adding, removing or moving a root route changes the joined string.
  expect(root().routeNames.join(' ')).toBe(
    `TabStack StreamMessagesStack AccountHelpScreen ReferralCompleteScreen FilterScreen
    KeywordSearchScreen DeepLinkBoardScreen DeepLinkBoardsScreen ViewCollaboratorsScreen
    ShareBoardScreen CreateBoardScreen EditBoardScreen AddActivityScreen AddActivityDateScreen
    AddDescriptionScreen AddLocationScreen AddCollaboratorsScreen SearchDateTimeScreen
    BlockTimeDateTimeScreen ImageToggle FirstLaunchScreen GuestListScreen AttendeeInviteScreen
    RulesScreen ManageBooking CancellationDetails WithdrawBooking WithdrawOffer BookingDetails
    DeclineRequestForm GuestCancelBooking HostCancelBooking CorvantiaCredit ManagePayments
    UpdatePayment SettlePayment CalendarUpdatedModal BookingCalendarScreen CheckoutScreen
    BookingDetailsScreen AddOnsScreen HostRulesScreen IdentityVerificationScreen
    SelectActivityScreen ReferralsScreen SelectBillingScreen PaymentMethodSelectionScreen
    AccountEditScreen SignUpScreen SignInScreen ConfirmEmail VerifyEmail ConfirmName ConfirmAvatar
    ConfirmPhone VerifyPhone ConfirmProfession AccountPaymentsCreditsScreen AddNewCreditCardScreen
    NotificationSettings BillingFormScreen CreateReviewScreen LanguageSelectScreen RNWebView
    GuestUpdateBooking CustomOfferStack SurveyBottomSheetScreen TypeFormModal TosScreen
    EditListingScreen AccountEditVerifyPhone AccountEditConfirmPhone ConfirmPhoneScreen
    VerifyPhoneScreen ContactSupportScreen EventFaqTooltip PriceModal EventFaqModal
    IdeasBookingSelectionScreen IdeasPhotoSelectionScreen IdeasPhotoSubmissionScreen
    ConfirmAvailabilityScreen MessageChatScreen ViewProfileDetailsScreen
    ListingScreenMessages ListingImageryScreen MessageHostEventFaqScreen MessageHostScreen
    MessageHostSubmissionScreen InquiryActivitySelector InquiryAttendeeSelector
    InquiryBookingCalendarScreen BoardScreen BoardsScreen`.replace(/\s+/g, ' '),
  )
})

test('a screen that is open already is returned to, with the new params', async () => {
  await renderNavigator()
  await openScreen('FilterScreen')
  // No params were passed, so this value is a default. The second opening replaces the params as a
  // whole: a merge would leave deeplinkID beside `from` and fail the check below.
  expect(params()).toEqual({ deeplinkID: null })
  await openScreen('KeywordSearchScreen')
  await openScreen('FilterScreen', { from: 'map' })
  // KeywordSearchScreen lay above FilterScreen and closed on the return to it, so three routes
  // became two.
  expect(rootNames()).toEqual(['TabStack', 'FilterScreen'])
  expect(params()).toEqual({ from: 'map' })

  // Replace swaps only the top route. FilterScreen is gone, which is why the following Back leads
  // straight to the tabs.
  await act(async () => Replace('KeywordSearchScreen'))
  expect(rootNames()).toEqual(['TabStack', 'KeywordSearchScreen'])
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('LandingScreen')
})

test.each([
  'FilterScreen',
  // With a layout of its own.
  'CheckoutScreen',
] as const)(
  '%s: a rendering error is reported, and the user can retry or go back',
  async (name) => {
    // React logs the errors that a boundary catches; the mock keeps these expected ones out of the
    // test output.
    const consoleError = jest.spyOn(console, 'error').mockImplementation()
    // The component reads this variable at each render, so changing it decides whether the next
    // render throws, with no new route definition needed.
    let isBroken = true
    const Broken = () => {
      if (isBroken) throw new Error('No filters')
      return 'All filters'
    }
    const route = rootRoutes[name]
    // Only the component is exchanged, and before the navigator mounts. The layout stays, so the
    // error is also caught in a route that brings its own.
    rootRoutes[name] = { layout: route.layout, getComponent: () => Broken }
    reports.errors.length = 0
    await renderNavigator()
    await openScreen(name)
    expect(screen.getByRole('heading', { name: 'Something went wrong' })).toBeTruthy()
    // The whole list is compared, so a second report of the same error would fail here.
    expect(reports.errors).toEqual([new Error('No filters')])

    isBroken = false
    await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Try again' })))
    expect(screen.getByText('All filters')).toBeTruthy()

    await act(async () => GoBack())
    // The screen was closed first, so the next opening renders it anew and fails again, this time
    // to try the other button.
    isBroken = true
    await openScreen(name)
    await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Go back' })))
    expect(CurrentRoute()).toBe('LandingScreen')

    // A preloaded screen fails long before it is opened.
    const preload = () => act(async () => Dispatch(CommonActions.preload(name)))
    // Preloading renders the screen without focusing it, so its error view exists before the
    // opening. An element inside an `inert` one can't be pressed, hence the check that the button
    // has no such ancestor once the screen is open.
    await preload()
    await openScreen(name)
    expect(screen.getByRole('button', { name: 'Go back' }).closest('[inert]')).toBeNull()
    await act(async () => GoBack())
    await preload()
    // The cause disappears between the failed preload and the opening, and the screen must then
    // show its content without a press on 'Try again'.
    isBroken = false
    await openScreen(name)
    expect(screen.getByText('All filters')).toBeTruthy()
    rootRoutes[name] = route
    consoleError.mockRestore()
  },
)

test('a survey closes only itself, however often its page navigates away', async () => {
  await renderNavigator()
  await openScreen('FilterScreen')
  await openScreen('TypeFormModal', { url: 'about:blank' })
  const page = document.querySelector('iframe')!
  await act(async () => {
    // Three root routes are open: TabStack, FilterScreen and the survey. If each of the four loads
    // went back one step, FilterScreen would close as well.
    for (let loads = 0; loads < 4; loads++) fireEvent.load(page)
  })
  expect(CurrentRoute()).toBe('FilterScreen')
})

test('the first screen of a stack is reported once, also when its code came after the focus', async () => {
  // The chat screen renders nothing, since only the report of its view matters here.
  const chat = { MessageChatStreamScreen: { getComponent: () => () => null } }
  // Renders no stack until a timer fires, so the inner navigator appears when the outer route
  // already has the focus. That is the case in which a report could get lost.
  function LateStack() {
    const [isFetched, setIsFetched] = useState(false)
    useEffect(() => void setTimeout(() => setIsFetched(true)), [])
    return isFetched && <RouteStack routes={chat} />
  }
  const route = rootRoutes.StreamMessagesStack
  const seen = () => reports.analytics.filter(({ name }) => name === 'Message Details Stream')
  // The second component has its stack at once. Both orders must give exactly one report.
  for (const Stack of [LateStack, () => <RouteStack routes={chat} />]) {
    rootRoutes.StreamMessagesStack = { getComponent: () => Stack }
    reports.analytics.length = 0
    await renderNavigator()
    await openScreen('StreamMessagesStack')
    await waitFor(() => expect(seen()).toHaveLength(1))
    // The next round mounts another navigator on the same navigationRef, so this one has to be
    // unmounted first.
    cleanup()
  }
  rootRoutes.StreamMessagesStack = route
})

test('screens inside a tab are found from anywhere', async () => {
  await renderNavigator({ user: 'guest' })
  await openScreen('Account')
  await openScreen('FilterScreen')
  await openScreen('ListingScreen', { _id: '55' })
  expect(CurrentRoute()).toBe('ListingScreen')
  // ListingScreen belongs to the Search tab, so opening it returns to the tabs and closes
  // FilterScreen above them.
  expect(rootNames()).toEqual(['TabStack'])

  // A route's key stays the same as long as the route does. Comparing it at the end shows that the
  // nested navigation reused the open TabStack and didn't add or rebuild one.
  const { routes } = root()
  await openScreen('TabStack', { screen: 'Search', params: { screen: 'LandingScreen' } })
  expect(CurrentRoute()).toBe('LandingScreen')
  await act(async () => GoBack())
  // If LandingScreen had been put above the listing, Back would now uncover that listing.
  expect(CurrentRoute()).not.toBe('ListingScreen')
  expect(root().routes[0].key).toBe(routes[0].key)
})

test('of several tabs with the same screen the focused one opens it', async () => {
  await renderNavigator({ user: 'guest' })
  for (const tab of ['Bookings', 'Inbox']) {
    await openScreen(tab)
    // The tab's stack mounts a moment later.
    await waitFor(() => expect(CurrentRoute()).not.toBe(tab))
    await openScreen('MessageChatScreen', { bookingId: '7' })
    await waitFor(() => expect(params()).toEqual({ bookingId: '7' }))
    // The root stack has a MessageChatScreen too. TabStack alone at the root proves that the chat
    // opened inside the tabs, and the index checked next tells in which one.
    expect(rootNames()).toEqual(['TabStack'])
    const tabs = root().routes[0].state!
    expect(tabs.routes[tabs.index!].name).toBe(tab)
    await openScreen('ViewProfileDetailsScreen', { profileId: '1' })
    await act(async () => GoBack())
    expect(CurrentRoute()).toBe('MessageChatScreen')
    await openScreen('ListingScreenMessages', { _id: '55' })
    await openScreen('MessageHostScreen')
    await act(async () => GoBack())
    expect(CurrentRoute()).toBe('ListingScreenMessages')
  }
  // The root stack also has this screen. From a screen above the tabs, it opens there.
  await openScreen('FilterScreen')
  await openScreen('CreateBoardScreen')
  expect(rootNames()).toEqual(['TabStack', 'FilterScreen', 'CreateBoardScreen'])
})

test('the screen of another record opens above that of the first', async () => {
  await renderNavigator({ user: 'guest' })
  // Pairs a screen with the param that identifies its record. RulesScreen is listed twice because
  // a different value of either param has to open a second screen.
  const routes: [string, string][] = [
    ['AttendeeInviteScreen', 'pid'],
    ['RulesScreen', 'pid'],
    ['RulesScreen', 'bookingId'],
    ['GuestListScreen', 'pid'],
    ['ViewProfileDetailsScreen', 'profileId'],
    ['EventFaqModal', 'listingId'],
    ['MessageChatScreen', 'bookingId'],
  ]
  for (const [name, param] of routes) {
    await openScreen(name, { [param]: `${name} 1` })
    await openScreen(name, { [param]: `${name} 2` })
    await act(async () => GoBack())
    // With one reused screen, the params would have been overwritten and Back would have left it.
    // Here 'RulesScreen 1' is still below 'RulesScreen 2'.
    expect(params()).toMatchObject({ [param]: `${name} 1` })
  }
})

/**
 * The two kinds of conversation carry the booking differently: directly in the params, or in the
 * params of the screen nested in the stack.
 */
const conversations: [string, object][] = [
  ['MessageChatScreen', { bookingId: '7' }],
  [
    'StreamMessagesStack',
    { screen: 'MessageChatStreamScreen', params: { bookingId: '7' }, channelId: 'c7' },
  ],
]
test.each(conversations)('Back leads from %s to the form below it', async (name, chat) => {
  await renderNavigator({ user: 'guest' })
  const booking = { bookingId: '7' }
  await openScreen(name, chat)
  await openScreen('ManageBooking', booking)
  await openScreen('GuestCancelBooking', booking)
  // The key stands for this very instance of the form. A form with the same name but another key
  // would be a new one, without the values typed so far.
  const form = CurrentRouteKey()
  await openScreen(name, chat)
  await openScreen('ViewProfileDetailsScreen', { profileId: 'theo' })
  await openScreen('ListingScreenMessages', { _id: '55' })
  await act(async () => GoBack())
  await act(async () => GoBack())
  // Its header opens the booking, which is also open below the form.
  await openScreen('ManageBooking', booking)
  await openScreen(name, chat)
  await act(async () => GoBack())
  // The booking was opened from the conversation and lies above the form. A return to the older
  // copy below the form would have closed the form, and the key check after the next Back would
  // fail.
  expect(CurrentRoute()).toBe('ManageBooking')
  await act(async () => GoBack())
  expect(CurrentRouteKey()).toBe(form)
  await openScreen('ManageBooking', booking)
  // Now the form is on top with the booking below it, so opening the booking goes back to it and
  // closes the form.
  expect(rootNames()).toEqual(['TabStack', 'ManageBooking'])
})

test('a message to another host begins and ends above the conversation that led to the listing', async () => {
  await renderNavigator({ user: 'guest' })
  const chat = { screen: 'MessageChatStreamScreen', params: { bookingId: '7' }, channelId: 'c' }
  await openScreen('StreamMessagesStack', chat)
  await openScreen('ListingScreenMessages', { _id: '55' })
  await openScreen('MessageHostScreen')
  // The call above passed no params, so `fromInbox` is filled in on the way. toMatchObject lets
  // other params through.
  expect(params()).toMatchObject({ fromInbox: true })
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('ListingScreenMessages')
})

test('the home screen lies below a listing also when the Search tab was never open', async () => {
  await renderNavigator({ user: 'guest' })
  // Describes the tabs with Inbox alone, so the Search tab has no stack state when the listing is
  // opened.
  const state = { routes: [{ name: 'Inbox' }] }
  await act(async () => Dispatch(CommonActions.reset({ routes: [{ name: 'TabStack', state }] })))
  expect(CurrentRoute()).toBe('MessageThreadsScreen')
  await openScreen('ListingScreen', { _id: '55' })
  expect(params()).toEqual({ _id: '55' })
  await act(async () => GoBack())
  // The Search stack was created by opening the listing, yet it has its first screen below.
  // Without that, Back would leave the tab.
  expect(CurrentRoute()).toBe('LandingScreen')
})

test('during start-up, the welcome of a new guest renders before the home screen', async () => {
  // With no start URL, the welcome comes first, and neither the home screen nor the tab bar may
  // render behind it.
  await renderNavigator({ gateway: { isStarting: true, rawUrl: null } })
  expect(CurrentRoute()).toBe('FirstLaunchScreen')
  expect(screen.queryByTestId('youActivityTxt')).toBeNull()
  expect(screen.queryByRole('tablist', { hidden: true })).toBeNull()
  cleanup()
  // Only rawUrl differs from the first mount: here the helper's own value applies, and the home
  // screen renders although the start-up is still going on. getByTestId throws when nothing
  // matches, so the call is itself the check.
  await renderNavigator({ gateway: { isStarting: true } })
  screen.getByTestId('youActivityTxt')
})

test('signed-out users are asked to sign up, and come back where they were', async () => {
  // Also during start-up, when the other tabs have no stacks yet.
  const store = await renderNavigator({ gateway: { isStarting: true } })
  expect(tabs()).toEqual(['Search', 'Inbox', 'Bookings', 'Boards', 'Account'])
  await press('bookingTab')
  expect(CurrentRoute()).toBe('SignUpScreen')
  // The press also stores what led to the sign-up, for the analytics.
  expect(store.getState().analytics).toEqual({ source: 'sign_up nav', action: 'sign_up' })
  await close()
  expect(CurrentRoute()).toBe('LandingScreen')
  // A long press counts, too.
  fireEvent.mouseDown(screen.getByTestId('bookingTab'), { buttons: 1 })
  // A long press is recognized only after a delay, so the sign-up isn't open right after
  // mouseDown.
  await waitFor(() => expect(CurrentRoute()).toBe('SignUpScreen'))
  await close()

  await openScreen('FilterScreen')
  // A plain Back would uncover FilterScreen. With resetOnBack, closing the sign-up leaves only the
  // tabs.
  await openScreen('SignUpScreen', { resetOnBack: true })
  await close()
  expect(rootNames()).toEqual(['TabStack'])
})

test('a host has a calendar in the place of the boards until signing out', async () => {
  const store = await renderNavigator({ user: 'host' })
  expect(tabs()).toEqual(['Search', 'Calendar', 'Inbox', 'Bookings', 'Account'])

  await press('accountTab')
  await openScreen('AdminDebugScreen')
  // Account is the focused tab, so a press returns its stack to the first screen. Below, the press
  // on Inbox comes from another tab and leaves MessageHostScreen open.
  await press('accountTab')
  expect(CurrentRoute()).toBe('AccountScreen')

  await press('inboxTab')
  await openScreen('MessageHostScreen')
  await openScreen('Search')
  await press('inboxTab')
  expect(CurrentRoute()).toBe('MessageHostScreen')

  await act(async () => {
    store.dispatch(sessionEnded())
    saveAppLocale('fr-FR')
  })
  await openScreen('LandingScreen')
  await waitFor(() => expect(tabs()).toHaveLength(5))
  // Index 3 was 'Bookings' in the host's list and is the boards in a guest's, so the French label
  // proves both changes: the other set of tabs and the new language.
  expect(tabs()[3]).toBe('Tableaux')
})

test('of two surveys for a screen the second waits until all are refetched', async () => {
  const store = await renderNavigator({ user: 'guest' })
  const texts = { title: '', description: '', typeform_id: '' }
  const survey = { ...texts, location: 'LandingScreen', on: true }
  const first = { ...survey, statsig_id: 's1', seen: false }
  const second = { ...survey, statsig_id: 's2', seen: false }
  // Dispatches a whole fetched list at once, as a refetch would.
  const loadSurveys = (...surveys: (typeof first)[]) =>
    act(async () => void store.dispatch(getValidSurveysSuccess(surveys)))
  await loadSurveys(first, second)
  expect(params()).toMatchObject({ surveyId: 's1' })
  await act(async () => GoBack())
  // The second survey is unseen too, yet closing the first doesn't bring it up. It opens after the
  // next list, in which s1 is marked as seen.
  expect(CurrentRoute()).toBe('LandingScreen')
  await loadSurveys({ ...first, seen: true }, second)
  expect(params()).toMatchObject({ surveyId: 's2' })
})

test('of the toasts of the previous user only an error stays', async () => {
  // The stored session must exist before the removal below, or there would be no change for the
  // watchers to react to.
  await EncryptedSession.set({ ...convertSession(null), ssoid: 'u1', accessToken: 'token' })
  await renderNavigator({ user: 'guest', watchers: sessionWatchers })
  await act(async () => {
    toast.show('Not saved', { type: 'danger' })
    toast.show('Saved', { type: 'success' })
  })
  await act(async () => EncryptedSession.remove())
  // Waiting for the success toast to go ensures that the clearing has happened before the error
  // toast is looked for; checked earlier, it would be there in either case.
  await waitFor(() => expect(screen.queryByText('Saved')).toBeNull())
  screen.getByText('Not saved')
})

test('a referral is kept when the session ends below its sign-up', async () => {
  await EncryptedSession.set({ ...convertSession(null), ssoid: 'u1', accessToken: 'token' })
  const store = await renderNavigator({ user: 'guest', watchers: sessionWatchers })
  await openScreen('SignUpScreen', { referralId: 'r1' })
  await act(async () => EncryptedSession.remove())
  // The checks that follow must run after the end of the session has been handled, else they could
  // pass on the state from before it.
  await waitFor(() => expect(selectEndedSessions(store.getState())).toBe(1))
  expect(rootNames()).toEqual(['TabStack', 'SignUpScreen'])
  await waitFor(() => expect(authStepperReferralIdSelector(store.getState())).toBe('r1'))
})

test('a tap on the browser’s Back counts even while a dialog closes', async () => {
  await renderNavigator()
  render(<DialogHost />)
  await openScreen('FilterScreen')
  await act(async () => void showDialog('Too short'))
  // History entries are numbered from 0: the landing screen, then FilterScreen as 1 and the dialog
  // as 2.
  await waitFor(() => expect(window.history.state).toEqual({ place: 2 }))
  // The browser merges the tap with the pending `history.go` that removes the dialog's entry.
  const steps = jest.spyOn(window.history, 'go').mockImplementationOnce((by = 0) => {
    // The mock is removed first so that the inner call reaches the real function. A step of -1
    // becomes -2, which passes both the dialog's entry and FilterScreen's and ends at the landing
    // screen.
    steps.mockRestore()
    window.history.go(by - 1)
  })
  fireEvent.click(screen.getByText('OK'))
  await waitFor(() => expect(CurrentRoute()).toBe('LandingScreen'))
})

test('a user whose session is revoked finds the open screens after signing in again, no other user does', async () => {
  const maya = { ...convertSession(null), tokenType: 'b', ssoid: 'u1', accessToken: 'token' }
  const store = await renderNavigator({ user: 'guest', watchers: sessionWatchers })
  render(<DialogHost />)
  // Brings the app to the same point each time: signed in, FilterScreen open, the session revoked,
  // the sign-in screen on top and its prompt dismissed.
  const revokeSession = async () => {
    await act(async () => EncryptedSession.set(maya))
    await openScreen('FilterScreen')
    await act(async () => endSession({ isRevoked: true }))
    expect(CurrentRoute()).toBe('SignInScreen')
    fireEvent.click(await screen.findByText('OK'))
  }
  const showToast = jest.spyOn(toast, 'show')
  await revokeSession()
  // The sign-in prompt replaces the error toasts of the requests that fail without a session.
  showErrorToast()
  expect(showToast).not.toHaveBeenCalled()
  // Storing a session is enough for error toasts to show again. The sign-in screen closes only
  // with LoginSubject$ below.
  await act(async () => EncryptedSession.set(maya))
  act(() => showErrorToast())
  expect(showToast).toHaveBeenCalledTimes(1)
  await act(async () => LoginSubject$.next())
  expect(CurrentRoute()).toBe('FilterScreen')

  await revokeSession()
  // The link arrives while the sign-in is open, so it has to wait. After the login it opens above
  // FilterScreen, which was kept.
  await act(async () => DeeplinkNavigationSubject$.next({ route: ['NotificationSettings'] }))
  expect(CurrentRoute()).toBe('SignInScreen')
  await act(async () => EncryptedSession.set(maya))
  await act(async () => LoginSubject$.next())
  expect(rootNames()).toEqual(['TabStack', 'FilterScreen', 'NotificationSettings'])
  // Signing in again as the same user resumes the revoked session, so it doesn't count as ended.
  expect(selectEndedSessions(store.getState())).toBe(0)

  // Each entry is a way to abandon the sign-in, with the root routes expected afterwards.
  // FilterScreen is in none of them: the kept screens are given up as soon as the same user
  // doesn't come back.
  const ways: [() => unknown, string[]][] = [
    [GoBack, ['TabStack']],
    [() => Replace('SignUpScreen'), ['TabStack', 'SignUpScreen']],
    [() => Navigate('NotificationSettings'), ['TabStack']],
    [() => EncryptedSession.set({ ...maya, ssoid: 'u2' }), ['TabStack']],
  ]
  for (const [index, [leave, open]] of ways.entries()) {
    await revokeSession()
    await act(async () => void leave())
    // The store lives through the whole loop, so the count grows by one each round, from 1 to 4.
    await waitFor(() => expect(selectEndedSessions(store.getState())).toBe(index + 1))
    expect(rootNames()).toEqual(open)
    // After the second way SignUpScreen is still open; this returns to the tabs so that each round
    // starts alike.
    await openScreen('TabStack')
  }
})

// Up to 99 the number itself is shown, and 0 shows nothing. From 100 on, the badge holds just a
// non-breaking space.
test.each([
  [0, 'Inbox'],
  [5, '5Inbox'],
  [99, '99Inbox'],
  [100, '\u00a0Inbox'],
])('%i unread messages label the inbox only', async (unreadCount, label) => {
  // Running the real reducer on the success action gives the state the shape it has after a fetch.
  const action = getUnreadCountSuccess({ data: unreadCount, message: '' })
  await renderNavigator({ state: { messages: messagesReducer(undefined, action) } })
  expect(tabs()).toEqual(['Search', label, 'Bookings', 'Boards', 'Account'])
  cleanup()
})

test('the unread count is refetched when the app returns to the foreground', async () => {
  const count = jest.fn()
  await renderNavigator({ watchers: [takeEvery(getUnreadCount, count)] })
  await openScreen('FilterScreen')
  // Mounting and opening a screen may already have asked for the count; only requests after this
  // point matter.
  count.mockClear()
  act(() => void fireEvent(document, new Event('visibilitychange')))
  expect(count).toHaveBeenCalledTimes(1)
})

test('the tab bar follows the screen; over the search results their sheet decides', async () => {
  const store = await renderNavigator()
  const isVisible = () => store.getState().tabBar.visible
  await openScreen('ListingScreen')
  expect(isVisible()).toBe(false)
  await openScreen('SearchScreen')
  // The sheet over the results sets the visibility once it is there, which can be later than the
  // opening of the screen.
  await waitFor(() => expect(isVisible()).toBe(true))
  await openScreen('LandingScreen')
  expect(isVisible()).toBe(true)
})

test('the browser asks before it discards unsaved values of a form', async () => {
  const { dispatch } = await renderNavigator()
  // dispatchEvent returns false when a listener called preventDefault, and that is how a page
  // makes the browser ask. The event has to be cancelable for this.
  const isAsked = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }))
  const key = 'nickname/1'
  const type = (name: string) =>
    act(
      async () =>
        void dispatch(formEdited({ key, values: { name }, initialValues: { name: 'Loft' } })),
    )
  expect(isAsked()).toBe(false)
  await type('Attic')
  expect(isAsked()).toBe(true)
  // 'Loft' is the initial value, so the form has nothing unsaved again: the values are compared,
  // and having typed at all doesn't count.
  await type('Loft')
  expect(isAsked()).toBe(false)
})
