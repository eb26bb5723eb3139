import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { put, takeEvery, takeLatest } from 'redux-saga/effects'
import { MSG_TYPE_PRIORITY } from 'app/basics/constants'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { selectInquiry } from 'app/records/bookingInProgress/inquirySlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { postFiltersRequest } from 'app/records/search/searchSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { getProfileFailure } from 'app/session/profilesSlice'
import { postContextToState } from 'app/session/userSlice'
import { renderNavigator, openScreen } from 'app/store/renderNavigator'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { useContactDetailsCheck } from './chat/useContactDetailsCheck'
import {
  getMessageThreads,
  getMessageThreadsFailure,
  getMessageThreadsSuccess,
  getUnreadCount,
  getUnreadCountFailure,
  postMessageRead,
} from './messagesSlice'
import { inquiryMessageWatchers, messagesWatchers } from './messagesState'
import { pollInboxWorker, startInboxPolling } from './pollingWorkers'
import { useMessageTemplates } from './templates/useMessageTemplates'

/**
 * The parameters of an open chat, for tests that need some conversation beneath the screen they
 * are about.
 */
const conversation = {
  screen: 'MessageChatStreamScreen',
  params: { bookingId: '7' },
  channelId: 'c7',
}

/**
 * Tests use it from two sides: `state` holds the records, to be changed or compared directly, and
 * `control` lists the received requests and steers the responses.
 */
const server = forAllTests(startTestServer)

/**
 * Navigating inside an awaited `act` lets React apply the resulting updates before the next line
 * looks at the screen.
 */
const go = (...route: Parameters<typeof Navigate>) => act(async () => Navigate(...route))

test('an empty inbox says so once both lists have loaded, and during a refetch', async () => {
  const { dispatch } = await renderNavigator({ user: 'guest' })
  await go('MessageThreadsScreen')
  // Plays the server's part for one of the two lists, with an empty page. The flag decides which
  // list has loaded.
  const respond = (isPriority: boolean) => {
    const data = { threads: {}, totalCount: 0, isPriority, reset: true }
    return act(async () => void dispatch(getMessageThreadsSuccess({ data, message: '' })))
  }
  // Looks the notice up with a query that gives null when nothing matches, so the same helper
  // serves for presence and absence.
  const findNotice = () => screen.queryByTestId('noContentLbl')
  await respond(true)
  expect(findNotice()).toBeNull()
  await respond(false)
  expect(findNotice()).toBeTruthy()
  // Both lists are known to be empty by now, so asking again must not take the notice away while
  // the answer is pending.
  await act(async () => void dispatch(getMessageThreads({ type: 'requested' })))
  expect(findNotice()).toBeTruthy()

  // A list that has failed to load may have rows, even if the other one is empty.
  const failure = getMessageThreadsFailure({ isPriority: true, message: '' })
  // The priority list fails and the other one then loads empty. That order leaves one list
  // unknown, so a retry is offered instead of the notice.
  await act(async () => void dispatch(failure))
  await respond(false)
  expect(findNotice()).toBeNull()
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy()
})

describe('with fake timers', () => {
  // Only in a block of its own does this run before the screens unmount. Otherwise a later test fails.
  afterEach(() => jest.useRealTimers())

  test('the inbox is polled only while it is seen, and at once when it is seen again', async () => {
    const poll = jest.fn()
    // Answers every request for a list with a failure, so the test also shows that polling carries
    // on after errors. Only requests for the priority list are counted, which keeps requests for
    // the other list out of the numbers.
    function* fail({ payload: { type } }: ReturnType<typeof getMessageThreads>) {
      const isPriority = type === MSG_TYPE_PRIORITY
      if (isPriority) poll()
      yield put(getMessageThreadsFailure({ isPriority, message: '' }))
    }
    const { dispatch } = await renderNavigator({
      user: 'guest',
      watchers: [
        takeLatest(startInboxPolling, pollInboxWorker),
        takeEvery(getUnreadCount, function* () {
          yield put(getUnreadCountFailure({ message: '' }))
        }),
        takeEvery(getMessageThreads, fail),
      ],
    })
    await act(async () => void dispatch(postContextToState({ credentials: { ssoId: 'u1' } })))
    await go('MessageThreadsScreen')
    // The clock is replaced only after the screen has opened, so that opening it still runs in
    // real time.
    jest.useFakeTimers()
    const change = () => act(async () => void fireEvent(document, new Event('visibilitychange')))
    const expectPolls = async (times: number) => {
      // The async variant lets promises settle between timers, which sagas need to get from one
      // poll to the next. Clearing the mock afterwards makes each call count its own 20 seconds
      // only.
      await act(async () => jest.advanceTimersByTimeAsync(20_000))
      expect(poll).toHaveBeenCalledTimes(times)
      poll.mockClear()
    }
    // Drops the polls that opening the screen has caused.
    poll.mockClear()
    // Such an event without a change doesn't start a second poll beside the first.
    await change()
    // Four polls in 20 seconds are one per 5 seconds. A second loop at the same pace would bring
    // the count to eight.
    await expectPolls(4)
    const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
    await change()
    await expectPolls(0)
    // No time is advanced between the page's return and the check, so the one poll comes from the
    // event itself and not from a timer that has run out.
    visibility.mockRestore()
    await change()
    expect(poll).toHaveBeenCalledTimes(1)
  })
})

test('a message goes to the booking of its conversation, even if another one was opened above', async () => {
  const session = await server.signIn('guest-1')
  const watchers = [...bookingsWatchers, ...inquiryMessageWatchers]
  const { dispatch } = await renderNavigator({ watchers })
  await act(async () => void dispatch(setSession(session)))

  // The field is looked up once, before the other booking opens, and used again after going back.
  // This works because the chat stays mounted underneath.
  await go('MessageChatScreen', { bookingId: 'booking-4' })
  const field = await screen.findByPlaceholderText('Write a message...')
  await go('ManageBooking', { bookingId: 'booking-1' })
  await screen.findByText('Your booking is confirmed')
  await act(async () => GoBack())
  fireEvent.change(field, { target: { value: 'Hello' } })
  fireEvent.click(screen.getByLabelText('Send'))
  const sent = () => server.control.received('/v1/message/send').map(({ body }) => body)
  // Matching against an array also compares its length, so a second message, to either booking,
  // would fail here.
  await waitFor(() => expect(sent()).toMatchObject([{ body: 'Hello', bkg: { id: 'booking-4' } }]))
})

test('a conversation that opens before the own profile has loaded shows no error', async () => {
  const session = await server.signIn('guest-1')
  const { dispatch } = await renderNavigator({
    watchers: [...bookingsWatchers, ...inquiryMessageWatchers],
  })
  await act(async () => void dispatch(setSession(session)))
  const ssoId = 'guest-1'
  await act(async () => void dispatch(postContextToState({ credentials: { ssoId } })))
  await openScreen('StreamMessagesStack', {
    screen: 'MessageChatStreamScreen',
    params: { bookingId: 'booking-3' },
    channelId: 'channel-3',
  })
  // The booking's date shows that the conversation has rendered. Without this wait, the missing
  // error would prove nothing.
  await screen.findByTestId('bookingDate')
  const findError = () => screen.queryByRole('button', { name: 'Try again' })
  expect(findError()).toBeNull()
  // The profile counts as pending until this failure arrives, and only then may the screen offer a
  // retry.
  await act(async () => void dispatch(getProfileFailure({ ssoId, message: '' })))
  expect(findError()).toBeTruthy()
})

const tiers = [
  { min: 1, max: 25, value: 0 },
  { min: 26, max: 115, value: 20 },
]

// Columns: name, capacity, price tiers, text in the field, number stored. The search's upper end,
// 50, is used if it fits: a capacity of 50 takes it, and one of 30 leaves the field unset, with 0
// stored. With tiers, 50 falls into 26-115, so the field shows that range while the stored number
// remains 50, not 115.
test.each([
  ['50 people', 50, [], '50', 50],
  ['30 people', 30, [], 'Add attendees', 0],
  ['115 people, with price tiers', 115, tiers, '26-115 people', 50],
])(
  'after a search for 26 to 50 people, a message to a space for %s',
  async (_name, number_guests, prices, shown, sent) => {
    const { dispatch, getState } = await renderNavigator({ user: 'guest' })
    const attendee_pricing = { obj_state: 'ACTIVATED', tiers: prices }
    const listing = { ...DEFAULT_LISTING, _id: 'loft', number_guests, attendee_pricing }
    await act(async () => {
      dispatch(postFiltersRequest({ attendeesLow: 26, attendeesHigh: 50 }))
      dispatch(recordOpened({ _id: 'loft' }))
      dispatch(getListingSuccess(listing))
    })
    await go('MessageHostScreen', { listingId: 'loft' })
    fireEvent.click(screen.getByRole('button', { name: `Attendees*: ${shown}` }))
    const save = await screen.findByRole('button', { name: 'Save' })
    // A look at the other tier, and back.
    for (const { min, max } of prices) {
      // The tiers are clicked in ascending order, so the last click returns to 26-115. Without
      // tiers the loop does nothing.
      fireEvent.click(screen.getByRole('radio', { name: `${min}-${max} people` }))
    }
    await act(async () => void fireEvent.click(save))
    // Reads the store, because with tiers the field shows a range and not the exact number.
    expect(selectInquiry(getState(), 'loft').numOfGuests).toBe(sent)
  },
)

test('a message that arrives on a hidden page stays unread until the page is visible', async () => {
  // The page is hidden before anything renders, so the chat never sees a visible page until the
  // spy is restored.
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  const { messages } = server.state.bookings.find(({ id }) => id === 'booking-4')!
  const note = messages.find(({ body }) => body.startsWith('Thank you'))!
  // Changes the server's own record, which the last step of the test reads again to see that the
  // update has been carried out.
  note.is_read = false
  const session = await server.signIn('guest-1')
  const { dispatch } = await renderNavigator({
    watchers: [...bookingsWatchers, ...inquiryMessageWatchers],
  })
  await act(async () => void dispatch(setSession(session)))
  await go('MessageChatScreen', { bookingId: 'booking-4' })
  await screen.findByText(note.body)
  // A request for this message would arrive before one that is sent later.
  await act(async () => void dispatch(postMessageRead({ messageId: 'later' })))
  const updates = () => server.control.received('/v1/message/update').map(({ query }) => query.id)
  // Each entry is the list of `id` values in one request's query. A single entry, "later", means
  // that no request was made for the note.
  await waitFor(() => expect(updates()).toEqual([['later']]))

  visibility.mockRestore()
  act(() => void fireEvent(document, new Event('visibilitychange')))
  await waitFor(() => expect(note.is_read).toBe(true))
})

test('a report that fails shows an error, and its text stays', async () => {
  await renderNavigator({ user: 'guest' })
  await openScreen('StreamMessagesStack', conversation)
  await screen.findByTestId('headerUserFullNameLbl')
  await openScreen('WhyReportingMessageScreen', { messageId: '1', category: 'Offensive' })
  const submit = await screen.findByText('Submit')
  fireEvent.change(screen.getByPlaceholderText(/^Provide details/), { target: { value: 'Rude' } })
  const onToast = jest.fn()
  // Subscribes before the click, so that the toast can't pass unheard. The returned function ends
  // the subscription.
  const stopListening = ToastSubject$.subscribe(onToast)
  await act(async () => void fireEvent.click(submit))
  expect(onToast).toHaveBeenCalledWith(
    expect.objectContaining({ content: expect.stringMatching(/report could not be sent/) }),
  )
  expect(CurrentRoute()).toBe('WhyReportingMessageScreen')
  expect(screen.getByDisplayValue('Rude')).toBeTruthy()
  stopListening()
})

test('each new template starts empty, also while the previous one is still being saved', async () => {
  const store = startTestStore(messagesWatchers)
  store.dispatch(setSession(await server.signIn('host-1')))
  // Both hooks get the same store, as two visits to the form in one session would. A store for
  // each would hide text left over from the first visit.
  const open = () =>
    renderHook(() => useMessageTemplates(''), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
  const previous = open()
  act(() => previous.result.current.change({ name: 'Keys', content: 'They are in the box.' }))
  // Keeps the save unanswered while the first form unmounts and the second one opens.
  const releaseResponses = server.control.holdRequests('/v2/messaging/templates')
  act(() => previous.result.current.save())
  previous.unmount()
  // Once the request has arrived, the save is certainly under way when the next template opens.
  await waitFor(() => expect(server.control.received('/v2/messaging/templates')).toHaveLength(1))
  expect(open().result.current).toMatchObject({ name: '', content: '' })

  releaseResponses()
  // One form is left after the response: the new one is still mounted, and the saved one has been
  // removed.
  await waitFor(() => expect(Object.keys(store.getState().forms)).toHaveLength(1))
})

test('a template that another device has deleted is saved as a new one, once', async () => {
  const store = startTestStore(messagesWatchers)
  store.dispatch(setSession(await server.signIn('host-1')))
  const templates = () => server.state.messageTemplates.get('host-1')!
  const [{ id, content }, ...others] = templates()
  const { result } = renderHook(() => useMessageTemplates(id), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  // The stored text has to be loaded before the edit. The edit changes the name alone, and the
  // final check expects the old content beside it.
  await waitFor(() => expect(result.current.content).toBe(content))
  act(() => result.current.change({ name: 'By car' }))
  // Removes the template on the server behind the form's back, so the save finds nothing to
  // update.
  server.state.messageTemplates.set('host-1', others)
  // The server stores the new template, but its reply gets lost. Sending it again blindly would
  // leave two copies, which the comparison of the whole list below would reveal.
  server.control.dropResponses('POST /v2/messaging/templates')
  act(() => result.current.save())
  await waitFor(() => expect(result.current.isSaved).toBe(true))
  expect(templates()).toEqual([...others, { id: expect.anything(), name: 'By car', content }])
})

/**
 * Opens the form and fills in both fields, but leaves saving to the caller, who may want to
 * prepare the server first.
 */
async function writeTemplate() {
  await openScreen('CreateMessageTemplateScreen')
  const fields = { templateTitleTxt: 'Wi-Fi', templateDescriptionTxt: 'It is on the board.' }
  for (const [id, value] of Object.entries(fields)) {
    fireEvent.change(await screen.findByTestId(id), { target: { value } })
  }
}

test('templates that fail to refetch after a save show an error, and the new one after a retry', async () => {
  const session = await server.signIn('host-1')
  const { dispatch } = await renderNavigator({ watchers: messagesWatchers })
  await act(async () => void dispatch(setSession(session)))
  await openScreen('StreamMessagesStack', conversation)
  await openScreen('MessageTemplatesScreen')
  await screen.findByText('Parking')
  await writeTemplate()
  // Set only after "Parking" has appeared: the first load is over by then, so the failure hits the
  // refetch that follows the save.
  server.control.failNext('GET /v2/messaging/templates', 400)
  await act(async () => void fireEvent.click(screen.getByTestId('saveTemplateBtn')))
  const retry = { name: 'Try again' }
  // Finding the button is itself the check for the error. The click then fetches the list again,
  // this time with success.
  await act(async () => void fireEvent.click(await screen.findByRole('button', retry)))
  await screen.findByText('Wi-Fi')
  expect(screen.queryByRole('button', retry)).toBeNull()
})

test('a template that is saved while another screen is open above closes its own form', async () => {
  const session = await server.signIn('host-1')
  const { dispatch, getState } = await renderNavigator({ watchers: messagesWatchers })
  await act(async () => void dispatch(setSession(session)))
  await openScreen('StreamMessagesStack', conversation)
  await screen.findByTestId('headerUserFullNameLbl')
  await writeTemplate()
  // The response is held until the listing is on top, so the save completes while its form is
  // covered.
  const releaseResponses = server.control.holdRequests('/v2/messaging/templates')
  await act(async () => void fireEvent.click(screen.getByTestId('saveTemplateBtn')))
  await openScreen('ListingScreenMessages', { _id: '10062' })
  releaseResponses()
  const isSaved = () =>
    Object.values(getState().forms).some((form) => form?.save.outcome === 'saved')
  // The route is compared only after the save has succeeded. Checked earlier, it would be
  // unchanged in any case.
  await waitFor(() => expect(isSaved()).toBe(true))
  expect(CurrentRoute()).toBe('ListingScreenMessages')
  await act(async () => GoBack())
  // Going back from the listing leads to the conversation and not to the template form, which
  // shows that the form was closed beneath the listing.
  await waitFor(() => expect(CurrentRoute()).toBe('MessageChatStreamScreen'))
})

test('a blocked e-mail address can be sent unchanged once the booking is settled', () => {
  setLocalValues({ gates: { disintermediation_gate: true } })
  const store = startTestStore([])
  const { result, rerender } = renderHook(({ state }) => useContactDetailsCheck('7', state), {
    initialProps: { state: 'REQUESTED' },
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const text = 'Write to me@example.com'
  // Asking whether the text may be sent is what sets the block, hence the `act` around a call
  // whose result is ignored.
  act(() => void result.current.mayBeSent(text))
  expect(result.current.isBlocked).toBe(true)
  rerender({ state: 'ACTIVE' })
  // The same hook instance gets the new state, so the earlier block has to lift without a new
  // attempt. Only then is the unchanged text tried again.
  expect([result.current.isBlocked, result.current.mayBeSent(text)]).toEqual([false, true])
  // The gates are set outside the store, so they are put back by hand.
  setLocalValues({ gates: {} })
})
