import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { getNuxStatus, getNuxStatusSuccess, nuxReducer } from 'app/screens/Account/nuxSlice'
import { mutateActiveThreads } from './conversationSections'
import { bundleToMessage, getBookingInformation } from './inboxThread'
import { combinePostMessageData } from './messagePayloads'
import {
  changeDraft,
  getMessageFailure,
  getMessageIdle,
  getMessageSuccess,
  getMessageThreads,
  getMessageThreadsFailure,
  getMessageThreadsSuccess,
  messagesReducer,
  postMessage,
  postMessageFailure,
} from './messagesSlice'

const reduce = (...actions: Parameters<typeof messagesReducer>[1][]) =>
  actions.reduce(messagesReducer, messagesReducer(undefined, { type: '' }))

const row = (booking_id: string, dts_last_msg?: string) =>
  bundleToMessage({ details: { booking_id }, dts_last_msg })

test('the inbox appends pages, replaces lists and stays loading until both have loaded', () => {
  const response = (rows: ReturnType<typeof row>[], reset: boolean, isPriority = false) => {
    const threads = Object.fromEntries(rows.map((thread) => [thread.bookingId, thread]))
    const data = { threads, totalCount: 9, isPriority, reset }
    return getMessageThreadsSuccess({ data, message: 'Threads fetched.' })
  }
  const request = getMessageThreads({ type: 'not_requested' })
  const first = [request, response([row('old'), row('a', '2024-01-01')], true)]
  expect(reduce(...first).isLoading).toBe(true)
  const failure = getMessageThreadsFailure({ isPriority: true, message: '' })
  expect(reduce(...first, failure).isLoading).toBe(false)

  const next = reduce(...first, response([row('a', '2024-01-03'), row('b', '2024-01-02')], false))
  expect(next.isLoading).toBe(false)
  expect(next.regularThreadsForView.map(({ bookingId }) => bookingId)).toEqual(['a', 'b', 'old'])
  expect(next.priorityThreadsForView).toEqual([])
  expect(messagesReducer(next, response([], true)).regularThreadsForView).toEqual([])
})

test('a thread stays the same object on a poll without new messages, and when another one loads', () => {
  const response = (thread_id: string, total_msg_count: number, subject = '') =>
    getMessageSuccess({
      bookingId: thread_id,
      data: { thread: { thread_id, total_msg_count, msgs: [{ subject }] } },
      message: '',
    })
  const loaded = reduce(response('t1', 2))
  const after = (action: Parameters<typeof messagesReducer>[1]) =>
    messagesReducer(loaded, action).conversations.t1?.thread
  const { thread } = loaded.conversations.t1!
  expect(after(response('t1', 2, 'x'))).toBe(thread)
  expect(after(response('t1', 3))?.thread?.total_msg_count).toBe(3)
  // A stale response: requested before the last message was sent.
  expect(after(response('t1', 1))).toBe(thread)
  expect(after(response('t2', 2))).toBe(thread)
  expect(after(getMessageFailure({ bookingId: 't1', message: 'No' }))).toBe(thread)
  expect(after(getMessageIdle({ bookingId: 't1' }))).toEqual({})
})

test('a message that could not be sent goes back into its field, before what was written since', () => {
  const write = (text: string) => changeDraft({ bookingId: 'b1', text })
  const sent = { bookingId: 'b1', text: 'First' }
  const load = (...msgs: { body: string }[]) => {
    const data = { thread: { msgs, total_msg_count: msgs.length } }
    return getMessageSuccess({ bookingId: 'b1', data, message: '' })
  }
  const sending = reduce(load(), write('First'), postMessage(sent))
  expect(sending.drafts.b1).toBe('')
  const later = messagesReducer(sending, write('Second'))
  const failed = messagesReducer(later, postMessageFailure({ ...sent, message: 'No' }))
  expect(failed.drafts.b1).toBe('First\nSecond')
  // Only its response was lost.
  expect(messagesReducer(failed, load({ body: 'First' })).drafts.b1).toBe('Second')
})

const booking: BookingBundle = {
  dts_start: '2024-03-05T02:00:00Z',
  details: {
    booking_id: 'b1',
    view_as: 'HOST',
    obj_state: 'HOST_UPDATE_SUBMITTED',
    attendees: 1,
    guest: { sso_id: 'guest', name: { first: 'Ada', last: 'Lee' } },
    host: { sso_id: 'host', name: { first: 'Ben' } },
  },
}

test('a booking becomes a row of the inbox and the line above its conversation', () => {
  expect(bundleToMessage(booking)).toMatchObject({
    theirName: 'Ada Lee',
    bookingDatesStr: expect.stringMatching(/^Mon, (Mar 4|4 Mar), 2024$/),
    bookingType: 'Host_update_submitted',
  })
  expect(bundleToMessage({})).toMatchObject({
    bookingId: '',
    theirName: ' ',
    timestamp: new Date(2014, 3, 1).getTime() / 1000,
    isRead: true,
    bookingDatesStr: expect.stringMatching(/^Sun, (Dec 31|31 Dec), 2000$/),
    bookingEnumType: 'REQUESTED',
    bookingType: 'New Request',
  })
  const inThread = { details: { stream_channel_id: '' }, thread: { stream_channel_id: 'c1' } }
  expect(bundleToMessage(inThread).channelId).toBe('c1')
  const shown = (locale?: string) => getBookingInformation(booking, locale)
  expect(shown('en-US')).toMatchObject({ eventDate: 'Mar 4', numOfAttendance: '1  person' })
  expect([shown('en-GB'), shown()]).toMatchObject([{ eventDate: '4 Mar' }, { eventDate: '4 Mar' }])
  expect(getBookingInformation({})).toMatchObject({ eventDate: '', numOfAttendance: '0  people' })
  expect(getBookingInformation(null)).toBeUndefined()
})

test.each([
  [{ value: 2, display_string: '2 days' }, ' - 2 days'],
  [{ value: 2 }, ' - '],
  [{ value: 0, display_string: 'Now' }, ''],
  [undefined, ''],
])('a request that expires in %p says “%s”', (expires_in, text) => {
  expect(bundleToMessage({ details: { expires_in } }).expiryTimeString).toBe(text)
})

test('a conversation is grouped by its full dates, newest first', () => {
  const message = (msg_id: string, created: string, sso_id = 'guest') => ({
    msg_id,
    created,
    from: { sso_id },
  })
  const msgs = [
    message('1', '2023-03-04T12:00:00'),
    message('2', '2024-01-30T12:00:00', 'sys'),
    message('3', '2024-03-04T12:00:00', 'host'),
    message('4', '2024-03-04T13:00:00'),
  ]
  const sections = (activeThread?: object, activeBooking: BookingBundle | null = booking) =>
    mutateActiveThreads({ activeThread, activeBooking, myFirstName: 'Me', ssoId: 'host' })
  const shown = sections({ thread: { msgs } }).map(({ title, data }) => [
    title,
    ...data.map(({ messageId, senderName }) => messageId + senderName),
  ])
  expect(shown).toEqual([
    ['4 Mar', '4Ada', '3Me'],
    ['30 Jan', '2Corvantia'],
    ['4 Mar', '1Ada'],
  ])
  expect([sections(), sections({ thread: { msgs } }, null)]).toEqual([[], []])
})

test('a message goes to the other party', () => {
  const thread = { thread_id: 't', msgs: [{ subject: 'Loft' }] }
  expect(
    combinePostMessageData({ activeBooking: booking, activeThread: thread, ssoId: 'host' }),
  ).toMatchObject({
    thread_id: 't',
    subject: 'Loft',
    body: '',
    to: { ssoid: 'guest' },
    bkg: { id: 'b1', guest: 'guest', host: 'host' },
  })
  expect(combinePostMessageData({ ssoId: 'me', body: 'Hi' })).toMatchObject({
    metro: '',
    subject: '',
    body: 'Hi',
    to: { ssoid: '' },
    bkg: { id: '', state: '', guest: 'me', host: '' },
  })
})

test('a notice is due only if the server returns its id', () => {
  const type = 'inboxAttachments' as const
  const due = nuxReducer(undefined, getNuxStatusSuccess({ id: 'n1', type }))
  expect(due[type]).toEqual({ id: 'n1', status: true })
  expect(nuxReducer(due, getNuxStatusSuccess({ type }))).toEqual(due)
  expect(nuxReducer(due, getNuxStatus({ name: 'new-inbox', type }))[type].status).toBe(false)
})
