import { waitFor } from '@testing-library/dom'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import {
  getInquiryPricing,
  getInquiryPricingFailure,
  selectInquiry,
  updateNumOfGuests,
} from 'app/records/bookingInProgress/inquirySlice'
import { getInquiryKey } from 'app/records/bookingInProgress/messageForms'
import { selectBookingInformation } from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricing } from 'app/records/bookingInProgress/reviewPricingSlice'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import {
  getActiveBookingRequest,
  getActiveBookingSuccess,
} from 'app/records/bookings/bookingsSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { formOpened, formEdited, selectForm } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { postContextToState, userReducer } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import { setToday } from 'server/setToday'
import { createMessage } from '../../../server/seed/bookings'
import { postInquiry } from './inquiryWorkers'
import {
  selectConversation,
  selectDraft,
  selectHasPageFailed,
  selectPriorityThreadsForView,
  selectRegularThreadsForView,
  selectUndelivered,
  selectUnreadCount,
} from './messagesSelectors'
import {
  startAwaitingFiles,
  dropUndelivered,
  getMessage,
  getMessageSuccess,
  getMessageThreads,
  getUnreadCount,
  getUnreadCountSuccess,
  keepUndelivered,
  postMessage,
  postMessageRead,
  restoreDraft,
} from './messagesSlice'
import { inquiryMessageWatchers, messagesWatchers } from './messagesState'
import { messageTemplatesApi } from './templates/messageTemplatesApi'
import { restoreUnsentWorker } from './unsentWorkers'

setToday()

const server = forAllTests(startTestServer)

const received = (path: string) => server.control.received(path)

async function createStore(userId?: string) {
  const store = startTestStore([...inquiryMessageWatchers, ...messagesWatchers])
  if (userId) {
    store.dispatch(setSession(await server.signIn(userId)))
    store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  }
  return store
}

test('the inbox polls the rows it shows, appends pages, and skips a poll while a page loads', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  dispatch(getMessageThreads({ type: 'requested' }))
  dispatch(getMessageThreads({ type: 'not_requested' }))
  await waitFor(() => expect(getState().messages.isLoading).toBe(false))
  const rows = selectRegularThreadsForView(getState())
  expect(rows.map(({ bookingId }) => bookingId)).toEqual([
    'booking-1',
    'booking-3',
    'booking-10',
    'booking-11',
    'booking-5',
    'booking-4',
    'booking-52',
  ])
  expect(selectPriorityThreadsForView(getState())).toHaveLength(1)

  server.control.reset()
  dispatch(getMessageThreads({ type: 'not_requested', nextPage: true }))
  dispatch(getMessageThreads({ type: 'not_requested' }))
  await waitFor(() => expect(getState().messages.paginationLoading).toBe(false))
  expect(received('/v1/bundles').map(({ query }) => query)).toEqual([
    { q: ['not_requested'], limit: ['20'], offset: ['0'] },
  ])
  expect(selectRegularThreadsForView(getState())).toHaveLength(7)

  const odd = { details: { booking_id: 7, host: null }, dts_last_msg: 'soon', thread: null }
  server.control.rewrite('/v1/bundles', () => ({ bookings: [null, odd], total_count: null }))
  dispatch(getMessageThreads({ type: 'not_requested' }))
  await waitFor(() => expect(selectRegularThreadsForView(getState())).toHaveLength(1))
  expect(selectRegularThreadsForView(getState())[0]).toMatchObject({
    bookingId: '7',
    theirName: ' ',
  })
})

test('a poll of a long inbox refetches all rows only if more than the newest may have changed', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  const { bookings } = server.state
  const { guestId, listing } = bookings[0]
  const write = (created?: Date) => ({
    ...createMessage(listing.ownerId, guestId, 'Hello', created),
    is_read: true,
  })
  for (let day = 1; day <= 60; day++) {
    const messages = [write(new Date(2020, 0, day))]
    bookings.push({ ...bookings[0], id: `old-${day}`, messages })
  }
  const read = async (options = {}) => {
    server.control.reset()
    dispatch(getMessageThreads({ type: 'not_requested', ...options }))
    await waitFor(() => expect(getState().messages.isLoading).toBe(false))
    return received('/v1/bundles').map(({ query }) => Number(query.limit))
  }
  const rows = () => selectRegularThreadsForView(getState())
  dispatch(getMessageThreads({ type: 'requested' }))
  await read()
  await read({ nextPage: true })
  await read({ nextPage: true })
  const shown = rows()
  expect(shown).toHaveLength(67)

  expect(await read()).toEqual([20])
  expect(rows()).toBe(shown)

  const find = (id: string) => bookings.findIndex((booking) => booking.id === id)
  bookings[find('old-7')].messages.push(write())
  expect(await read()).toEqual([20])
  expect(rows().map(({ bookingId }) => bookingId)).toEqual([
    'old-7',
    ...shown.map(({ bookingId }) => bookingId).filter((id) => id !== 'old-7'),
  ])

  bookings.splice(find('old-8'), 1)
  // One more than is shown: a new conversation must not push the oldest one out.
  expect(await read()).toEqual([20, 68])
  expect(rows()).toHaveLength(66)
  expect(await read({ full: true })).toEqual([67])

  // A failed page is told until it has loaded: the polls don't bring it.
  const hasFailed = () => selectHasPageFailed(getState())
  for (let day = 61; day <= 90; day++) {
    bookings.push({ ...bookings[0], id: `old-${day}`, messages: [write(new Date(2019, 0, day))] })
  }
  await read({ full: true })
  server.control.failNext('/v1/bundles', 400)
  dispatch(getMessageThreads({ type: 'not_requested', nextPage: true }))
  await waitFor(() => expect(hasFailed()).toBe(true))
  await read()
  expect(hasFailed()).toBe(true)
  await read({ nextPage: true })
  expect(hasFailed()).toBe(false)
  expect(rows()).toHaveLength(96)
})

test('all requests are listed above the other conversations, however many there are', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  const { bookings } = server.state
  const rows = () => selectPriorityThreadsForView(getState())
  for (let count = 1; count <= 44; count++) {
    bookings.push({ ...bookings[0], id: `request-${count}`, state: 'REQUESTED', messages: [] })
  }
  server.control.reset()
  dispatch(getMessageThreads({ type: 'requested' }))
  await waitFor(() => expect(rows()).toHaveLength(45))
  // An invalid one isn't requested again and again.
  server.control.rewrite('/v1/bundles', (body) => {
    const page = body as { bookings: unknown[] }
    return { ...page, bookings: [null, ...page.bookings.slice(1)] }
  })
  dispatch(getMessageThreads({ type: 'requested', full: true }))
  await waitFor(() => expect(rows()).toHaveLength(44))
  expect(received('/v1/bundles').map(({ query }) => Number(query.limit))).toEqual([20, 46, 46])
})

test('without a signed-in user there are no messages and no requests', async () => {
  const { dispatch, getState } = await createStore()
  dispatch(getUnreadCountSuccess({ data: 3, message: '' }))
  dispatch(getMessageThreads({ type: 'requested' }))
  expect(getState().messages.message).toBe('Not logged in')
  dispatch(getUnreadCount())
  expect(selectUnreadCount(getState())).toBe(0)
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(server.control.requests).toEqual([])
})

test('messages in quick succession are all sent, and then shown', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  dispatch(recordOpened({ bookingId: 'booking-1' }))
  dispatch(
    getActiveBookingSuccess({
      bookingId: 'booking-1',
      data: { details: { booking_id: 'booking-1', host: { sso_id: 'host-1' } } },
      message: '',
    }),
  )
  const known = server.state.bookings[0].messages.length
  // Another booking is opened while they are being sent.
  for (const text of ['First', 'Second', 'Third']) {
    dispatch(postMessage({ bookingId: 'booking-1', text }))
    dispatch(getActiveBookingRequest({ bookingId: 'booking-2' }))
  }
  const shown = () => selectConversation(getState(), 'booking-1').thread.thread?.msgs
  await waitFor(() => expect(shown()).toHaveLength(known + 3))
  const texts = shown()
    ?.slice(known)
    .map(({ body }) => body)
  // The messages are sent in parallel, and any may arrive first.
  expect(texts?.sort()).toEqual(['First', 'Second', 'Third'])
})

test('a conversation and the unread count load even if each response is slower than the next poll', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  // The previous test may still be fetching the conversation that it has written to.
  const bookingId = 'booking-3'
  const requests = [
    [`/v1/bundles/bookings-inbox/${bookingId}`, () => dispatch(getMessage({ bookingId }))],
    ['/v1/messages/user/threads/count', () => dispatch(getUnreadCount())],
  ] as const
  const releases: (() => void)[] = []
  for (const [path, send] of requests) {
    releases.push(server.control.holdRequests(path))
    send()
    await waitFor(() => expect(received(path)).toHaveLength(1))
    server.control.holdRequests(path)
    send()
    await waitFor(() => expect(received(path)).toHaveLength(2))
  }
  for (const releaseResponses of releases) releaseResponses()
  await waitFor(() => expect(selectUnreadCount(getState())).toBe(1))
  await waitFor(() => expect(selectConversation(getState(), bookingId).thread.thread).toBeTruthy())
})

test('only messages to the user are marked read, and the count follows', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  dispatch(getUnreadCount())
  await waitFor(() => expect(selectUnreadCount(getState())).toBe(1))
  const {
    msg_id: messageId,
    from,
    to,
  } = server.state.bookings[0].messages.find((message) => !message.is_read)!
  dispatch(postMessageRead({ messageId, toSsoId: 'somebody', fromSsoId: from.sso_id }))
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(received('/v1/message/update')).toEqual([])
  dispatch(postMessageRead({ messageId, toSsoId: to.sso_id, fromSsoId: from.sso_id }))
  await waitFor(() => expect(selectUnreadCount(getState())).toBe(0))

  // A conversation that opens marks all its new messages as read.
  const { messages, guestId, listing } = server.state.bookings[0]
  for (const text of ['One', 'Two', 'Three']) {
    messages.push(createMessage(listing.ownerId, guestId, text))
  }
  const findNew = () => messages.filter(({ is_read, to }) => !is_read && to.sso_id === guestId)
  for (const { msg_id: messageId } of findNew()) {
    dispatch(postMessageRead({ messageId, toSsoId: guestId }))
  }
  await waitFor(() => expect(findNew()).toEqual([]))
})

test('an inquiry is priced and sent; a failed quote keeps the previous one', async () => {
  const { dispatch, getState } = await createStore('guest-2')
  const { listing } = server.state.bookings[0]
  const listingId = listing.id
  const isPricing = () => selectInquiry(getState(), listingId).isPricing
  const key = getInquiryKey(listingId)
  const form = () => selectForm(getState(), key)
  const write = (introMessage: string) => dispatch(formEdited({ key, values: { introMessage } }))
  const readQuote = () => selectBookingInformation(getState(), listingId)
  dispatch(recordOpened({ _id: listing.id }))
  const tiers = [
    { min: 1, max: 40, value: 0 },
    { min: 41, max: 80, value: 5 },
  ]
  const attendee_pricing = { obj_state: 'ACTIVATED', tiers }
  const { id: _id, ownerId } = listing
  dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id, ownerId, attendee_pricing }))
  dispatch(recordOpened({ listingId }))
  dispatch(formOpened({ key, visit: 'first' }))
  write('Hello there')
  const days = [
    { date: '2030-05-03', startTime: '8:00 PM', endTime: '1:00 AM' },
    { date: '2030-05-05', startTime: '9:00 AM', endTime: '11:30 AM' },
  ]
  dispatch(submitDateAndTimeForReviewSuccess({ listingId, days }))
  dispatch(updateNumOfGuests({ listingId, guests: 25 }))
  dispatch(getInquiryPricing({ listingId }))
  await waitFor(() => expect(isPricing()).toBe(false))
  const quote = readQuote()
  expect(quote.children).toHaveLength(1)
  server.control.failNext('/v1/contracts', 400)
  dispatch(getInquiryPricing({ listingId }))
  await waitFor(() => expect(isPricing()).toBe(false))
  expect(readQuote()).toBe(quote)

  server.control.reset()
  const releaseResponses = server.control.holdRequests('/v1/contracts')
  dispatch(getInquiryPricing({ listingId }))
  // The guest has gone back to the listing, which fetches the price of a booking.
  dispatch(getBookingPricing({ listingId } as never))
  expect(isPricing()).toBe(false)
  await waitFor(() => expect(received('/v1/contracts')).toHaveLength(1))
  releaseResponses()
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(readQuote()).toBe(quote)

  server.control.reset()
  dispatch(postInquiry({ listingId }))
  await waitFor(() => expect(form().save).toMatchObject({ visit: 'first', outcome: 'saved' }))
  expect(received('/v1/contracts/inquiry')).toHaveLength(1)
  expect(server.state.bookings.at(-1)).toMatchObject({
    guestId: 'guest-2',
    messages: [{ body: 'Hello there' }],
    // As searched for, not the maximum of its tier.
    attendees: 25,
    schedule: convertReviewDatesToSchedule(days).map(({ start, end }) => ({ start, end })),
    hours: 7.5,
  })

  const sent = server.state.bookings.length
  for (const [status, error] of [
    [400, 'Told to fail'],
    [500, 'Failed to send message'],
  ] as const) {
    server.control.failNext('/v1/contracts', status)
    write('Hello again')
    dispatch(postInquiry({ listingId }))
    await waitFor(() =>
      expect(form()).toMatchObject({
        save: { visit: 'first', outcome: 'failed', error },
        values: { introMessage: 'Hello again' },
      }),
    )
  }
  // The next one is stored, and only its response is lost.
  server.control.rewrite('/v1/contracts', () => {
    throw new Error('Lost')
  })
  dispatch(postInquiry({ listingId }))
  await waitFor(() => expect(form().save).toMatchObject({ visit: 'first', outcome: 'saved' }))
  expect(server.state.bookings).toHaveLength(sent + 1)
})

test('fetching the price of an inquiry cancels neither that of another listing nor the submission', async () => {
  const { dispatch, getState } = await createStore('guest-2')
  const ids = ['10062', '10063']
  const isPricing = (listingId: string) => selectInquiry(getState(), listingId).isPricing
  for (const listingId of ids) dispatch(recordOpened({ listingId }))
  for (const listingId of ids) dispatch(getInquiryPricing({ listingId }))
  await waitFor(() => expect(ids.map(isPricing)).toEqual([false, false]))

  const [listingId] = ids
  const sending = () => selectForm(getState(), getInquiryKey(listingId)).pendingSaves
  const releaseResponses = server.control.holdRequests('/v1/contracts/inquiry/guest')
  dispatch(postInquiry({ listingId }))
  // The guest has gone back to the step with the dates.
  dispatch(getInquiryPricing({ listingId }))
  dispatch(getInquiryPricingFailure({ listingId }))
  expect(sending()).toBe(1)
  releaseResponses()
  await waitFor(() => expect(sending()).toBe(0))
})

test('a template is created once, and deleted, even if a response was lost', async () => {
  const { dispatch } = await createStore('host-1')
  const { saveMessageTemplate, deleteMessageTemplate } = messageTemplatesApi.endpoints
  const own = () => server.state.messageTemplates.get('host-1') ?? []
  const previous = own().length
  const loseResponse = (path: string) => {
    let isLost = false
    server.control.rewrite(path, (body) => {
      if (isLost) return body
      isLost = true
      throw new Error('Lost')
    })
  }
  const key = 'messageTemplate//1' as const
  const texts = { key, name: 'Wi-Fi', content: 'The password is on the board.' }
  loseResponse('POST /v2/messaging/templates')
  await dispatch(saveMessageTemplate.initiate(texts)).unwrap()
  expect(own()).toHaveLength(previous + 1)

  server.control.failNext('POST /v2/messaging/templates')
  const unsaved = dispatch(saveMessageTemplate.initiate({ ...texts, content: 'Ask me.' }))
  await expect(unsaved.unwrap()).rejects.toMatchObject({ status: 500 })

  server.control.reset()
  loseResponse('DELETE /v2/messaging/templates')
  const { id } = own()[previous]
  const remove = () => dispatch(deleteMessageTemplate.initiate(id)).unwrap()
  await expect(remove()).rejects.toMatchObject({ status: 500 })
  await remove()
  expect(own()).toHaveLength(previous)
})

test('unsent messages are persisted for their user only', async () => {
  const channelId = 'channel-3'
  const message = {
    id: 'message-1',
    text: 'Are you there?',
    type: 'regular' as const,
    created_at: new Date().toISOString(),
    user: { id: 'guest-1' },
    attachments: [],
    status: 'sending' as const,
  }
  async function open(ssoId: string) {
    const user = userReducer(undefined, postContextToState({ credentials: { ssoId } }))
    const { dispatch, getState, run } = startTestStore(messagesWatchers, { user })
    await run(restoreUnsentWorker).toPromise()
    const undelivered = selectUndelivered(getState(), channelId)
    const readDraft = () => selectDraft(getState(), 'booking-4')
    return { dispatch, readDraft, unsent: [readDraft(), ...undelivered] }
  }
  async function write() {
    const { dispatch } = await open('guest-1')
    dispatch(restoreDraft({ bookingId: 'booking-4', text: 'Half a sen' }))
    dispatch(keepUndelivered({ channelId, message }))
  }
  await write()
  const { dispatch, unsent } = await open('guest-1')
  expect(unsent).toEqual(['Half a sen', { ...message, status: 'failed' }])
  dispatch(dropUndelivered({ channelId, ids: [message.id] }))
  expect((await open('guest-1')).unsent).toEqual(['Half a sen'])

  await write()
  expect((await open('host-1')).unsent).toEqual([''])
  const later = await open('guest-1')
  expect(later.unsent).toEqual([''])

  // The app is closed while the files of two messages are still uploading.
  for (const text of ['The plan', 'The van']) {
    later.dispatch(startAwaitingFiles({ bookingId: 'booking-4', text }))
  }
  expect((await open('guest-1')).unsent).toEqual(['The plan\nThe van'])

  // It is closed while a message without a live chat is being sent, which may arrive all the same.
  const load = (...texts: string[]) => {
    const msgs = texts.map((body) => ({ body }))
    const data = { thread: { msgs, total_msg_count: msgs.length } }
    return getMessageSuccess({ bookingId: 'booking-4', data, message: '' })
  }
  const sender = await open('guest-1')
  sender.dispatch(load('Yes'))
  sender.dispatch(postMessage({ bookingId: 'booking-4', text: 'Yes' }))
  sender.dispatch(restoreDraft({ bookingId: 'booking-4', text: 'And you?' }))
  const { dispatch: reload, readDraft } = await open('guest-1')
  reload(load('Yes'))
  expect(readDraft()).toBe('Yes\nAnd you?')
  reload(load('Yes', 'Yes'))
  expect(readDraft()).toBe('And you?')
})
