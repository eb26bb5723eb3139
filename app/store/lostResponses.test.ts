import type { Action } from '@reduxjs/toolkit'
import { waitFor } from '@testing-library/dom'
import { addDays } from 'date-fns'
import type { ActionPattern } from 'redux-saga/effects'
import { race, take } from 'typed-redux-saga'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { settings } from 'app/platform/settings/settings'
import { submitListingInBoardsFailure, undoChanges } from 'app/records/boards/allBoardsSlice'
import { submitCreateBoardRequest } from 'app/records/boards/boardFormActions'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import {
  changeProjectInviteId,
  submitJoinBoardFailure,
  submitJoinBoardRequest,
  submitJoinBoardSuccess,
} from 'app/records/boards/joinBoardSlice'
import { submitCommentListingRequest } from 'app/records/boards/listingCommentsSlice'
import {
  submitLikeListingFailure,
  submitLikeListingRequest,
  submitLikeListingSuccess,
} from 'app/records/boards/reactionsSlice'
import { submitListingInBoardsSuccess } from 'app/records/boards/savedListingChange'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { updateNumOfGuests } from 'app/records/bookingInProgress/inquirySlice'
import { getActiveBookingSuccess } from 'app/records/bookings/bookingsSlice'
import {
  addNewCreditCardFailure,
  addNewCreditCardRequest,
  addNewCreditCardSuccess,
} from 'app/records/cards/cardsSlice'
import { cardsWatchers } from 'app/records/cards/cardsState'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { profileWatchers, verificationWatchers } from 'app/screens/Account/accountState'
import {
  snoozeProfileReview,
  snoozeProfileReviewRequestFailure,
  snoozeProfileReviewRequestSuccess,
  submitProfileReview,
} from 'app/screens/Account/reviewsSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { boardsWatchers } from 'app/screens/Boards/boardsState'
import { submitInviteRequest } from 'app/screens/Boards/submitInviteRequest'
import { initialAddon, createAddonRequest } from 'app/screens/CustomOffer/addonForm'
import { buildCreateAddonPayload } from 'app/screens/CustomOffer/createAddonPayload'
import { customOfferWatchers } from 'app/screens/CustomOffer/customOfferState'
import { editListingSubmit } from 'app/screens/EditListing/editListingActions'
import { editListingSagas } from 'app/screens/EditListing/editListingState'
import { getRateForm } from 'app/screens/EditListing/pricing/calendarRateForm'
import {
  getSpacesRequest,
  postCalendarEventRequest,
} from 'app/screens/HostCalendar/hostCalendarSlice'
import { hostCalendarSagas } from 'app/screens/HostCalendar/hostCalendarState'
import {
  getUgcEligibleBookings,
  setAndValidatePhotosToUpload,
  setSelectedBookingId,
  uploadFinished,
  uploadPhotos,
  uploadPhotosError,
} from 'app/screens/IdeasPages/ideasSlice'
import { ideasUploadWatchers, ideasWatchers } from 'app/screens/IdeasPages/ideasState'
import { findInquiry, postInquiry } from 'app/screens/Messages/inquiryWorkers'
import {
  getMessage,
  postMessage,
  postMessageFailure,
  postMessageSuccess,
} from 'app/screens/Messages/messagesSlice'
import { inquiryMessageWatchers, messagesWatchers } from 'app/screens/Messages/messagesState'
import { saveTemplate } from 'app/screens/Messages/templates/saveTemplateWorker'
import { formSaveFailed, formSaved, formEdited } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import {
  postContextToState,
  verifyProfileCode,
  verifyProfileCodeFailure,
  verifyProfileCodeSuccess,
} from 'app/session/userSlice'
import { startTestStore } from './startTestStore'

let server: Awaited<ReturnType<typeof startTestServer>>
const addresses = { ...settings }
beforeEach(async () => {
  Object.assign(settings, addresses)
  server = await startTestServer()
})
afterEach(() => server.close())

type Write = {
  user: string
  path: string
  /** What the app reads first, and how it shows that it has. */
  before?: Action[]
  isReady?: (state: RootState) => unknown
  /** What is typed before each, where the form doesn't hand it over. */
  typed?: (attempt: number) => Action
  /** The attempts of something that can be added again and again are numbered. */
  write: Action | ((attempt: number) => Action)
  /** With what the app tells that it is stored, and that it is not. A form says so by itself. */
  done?: ActionPattern
  failed?: ActionPattern
  /** Whether another one like it can be added. Nothing where it sets something, such as a vote. */
  next?: 'allowed' | 'refused'
  /** The app goes on to something else, whatever comes of it. */
  isLeft?: boolean
  /** What the server holds of it. */
  read: () => number | undefined
  /** An attempt in other words, and which of them the server has at last. */
  corrected?: Partial<Pick<Write, 'typed' | 'write'>> & { stored: () => unknown; wanted: unknown }
}

/** The toasts. */
const told: unknown[] = []

const externalId = 'board-1-shared'
const attached = (ns: string) => server.state.attachments.filter((one) => one.ns === ns).length
const board = {
  user: 'guest-1',
  before: [recordOpened({ externalId }), getBoardRequest({ externalId })],
  isReady: (state: RootState) => state.boards.board[externalId]?.state.attachedListings.length,
}
const listing = () => ({
  externalId,
  attachmentId: server.state.attachments.find(({ ns }) => ns === 'FAV_BOARD')!._id,
  listingId: '',
  ssoId: 'guest-1',
})
const pixel = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'
const [start, end] = [9, 11].map((hour) => +new Date(2040, 2, 15, hour))
const review = {
  user: 'guest-3',
  path: 'PUT /v1/reviews/review-booking-8-GUEST',
  before: [getProfileRequest({ ssoId: 'guest-3' })],
  isReady: profilesMeSelector,
}
const owed = () => server.state.bookings.find(({ id }) => id === 'booking-8')?.owedReviews?.GUEST

const typeRate = (attempt: number, hourlyRate: string) =>
  formEdited({
    key: `editor/10000/pricing.calendar_pricing/${attempt}`,
    values: {
      value: {
        ...getRateForm({ prices: [], pricesByGroup: [] }),
        title: 'Weekends',
        hourlyRate,
        days: [7, 6],
      },
    },
  })
const typeTemplate = (attempt: number, content: string) =>
  formEdited({ key: `messageTemplate//${attempt}`, values: { name: 'Arrival', content } })
const addOn = (attempt: number, quantity: number) =>
  createAddonRequest({
    key: `addOn/space-20013/${attempt}`,
    item: buildCreateAddonPayload({
      ...initialAddon,
      itemName: 'Grand piano',
      price: 80,
      maxQuantity: quantity,
      category: { id: 'other' },
      currencySymbol: '$',
      spaceId: 'space-20013',
      taxes: [{ name: 'GST', percent: '10' }],
    }),
  })
const submitReview = (review_text: string) =>
  submitProfileReview({
    review_id: 'review-booking-8-GUEST',
    review_text,
    stars: 5,
    would_you_book_again: true,
    askedBy: 'review',
  })

const writes: Record<string, Write> = {
  'a board': {
    user: 'guest-1',
    path: 'POST /v1/projects/attachments',
    write: (attempt) =>
      submitCreateBoardRequest({
        key: `newBoard//${attempt}`,
        listingId: '10062',
        values: { name: 'Sunday lunch' },
      }),
    next: 'refused',
    read: () => server.state.boards.length,
    corrected: {
      write: submitCreateBoardRequest({
        key: 'newBoard//1',
        listingId: '10062',
        values: { name: 'Sunday lunch', activityDate: { year: 2040, month: 5, day: 6 } },
      }),
      stored: () => server.state.boards[0].schedule?.[0].start.date,
      wanted: { y: 2040, m: 5, d: 6 },
    },
  },
  'a listing on a board': {
    user: 'guest-1',
    path: 'POST /v1/projects/attachments/batch',
    write: undoChanges({
      listingId: '10030',
      changes: [{ id: '', boardId: 'board-1', listingId: '10030', removed: true }],
    }),
    done: submitListingInBoardsSuccess,
    failed: submitListingInBoardsFailure,
    read: () => attached('FAV_BOARD'),
  },
  'a vote': {
    ...board,
    path: 'POST /v1/projects/attachments',
    write: () => submitLikeListingRequest(listing()),
    done: submitLikeListingSuccess,
    failed: submitLikeListingFailure,
    read: () => attached('UPVOTE'),
  },
  'a comment': {
    ...board,
    path: 'POST /v1/projects/attachments',
    write: () => submitCommentListingRequest({ ...listing(), text: 'Lovely' }),
    next: 'allowed',
    read: () => attached('COMMENT'),
  },
  'an invitation to a board': {
    ...board,
    path: 'POST /v1/projects/board-1/invite',
    write: submitInviteRequest({
      boardId: 'board-1',
      externalId,
      emails: ['ann@example.com'],
      message: 'Come and look at these',
    }),
    read: () => server.state.boardInvites.size,
    corrected: {
      write: submitInviteRequest({
        boardId: 'board-1',
        externalId,
        emails: ['ann@example.com', 'bob@example.com'],
        message: 'Come and look at these',
      }),
      stored: () => [...server.state.boardInvites.values()].slice(-2).map(({ email }) => email),
      wanted: ['ann@example.com', 'bob@example.com'],
    },
  },
  'a place on a board': {
    ...board,
    user: 'host-1',
    path: 'POST /v1/projects/attachments',
    before: [...board.before, changeProjectInviteId('invite-theo')],
    write: submitJoinBoardRequest(externalId),
    done: submitJoinBoardSuccess,
    failed: submitJoinBoardFailure,
    read: () => attached('COLLABORATOR'),
  },
  'a blocked time': {
    user: 'host-1',
    path: 'POST /v1/calendar/events',
    before: [getSpacesRequest()],
    isReady: (state) => state.hostCalendar.spaces.length,
    write: (attempt) =>
      postCalendarEventRequest({
        form: `calendarBlock/space-10000/${attempt}`,
        spaceId: 'space-10000',
        title: 'Painting',
        start,
        end,
      }),
    next: 'allowed',
    read: () => server.state.calendarBlocks.length,
    corrected: {
      write: postCalendarEventRequest({
        form: 'calendarBlock/space-10000/1',
        spaceId: 'space-10000',
        title: 'Painting',
        // It is found in the month in which it was meant to begin.
        start: +addDays(start, 20),
        end: +addDays(end, 24),
      }),
      stored: () =>
        server.state.calendarBlocks.slice(2).map(({ start, end }) => [start.date.d, end.date.d]),
      wanted: [[4, 8]],
    },
  },
  'a rate': {
    user: 'host-1',
    path: 'POST /v2/spaces-v2/listings/10000/calendar-pricing',
    typed: (attempt) => typeRate(attempt, '150'),
    write: (attempt) =>
      editListingSubmit({
        listingId: '10000',
        spaceId: 'space-10000',
        field: 'calendar_pricing',
        form: `editor/10000/pricing.calendar_pricing/${attempt}`,
      }),
    next: 'refused',
    read: () => server.state.calendarRates.length,
    corrected: {
      typed: (attempt) => typeRate(attempt, '200'),
      stored: () => server.state.calendarRates.map((rate) => rate.hourly_rate),
      wanted: [200],
    },
  },
  'a template': {
    user: 'host-1',
    path: 'POST /v2/messaging/templates',
    typed: (attempt) => typeTemplate(attempt, 'The key is under the mat.'),
    write: (attempt) => saveTemplate({ key: `messageTemplate//${attempt}`, templateId: '' }),
    next: 'allowed',
    read: () => server.state.messageTemplates.get('host-1')?.length,
    corrected: {
      typed: (attempt) => typeTemplate(attempt, 'The code is 7788.'),
      stored: () => server.state.messageTemplates.get('host-1')?.at(-1)?.content,
      wanted: 'The code is 7788.',
    },
  },
  'a message': {
    user: 'guest-1',
    path: 'POST /v1/message/send',
    before: [
      recordOpened({ bookingId: 'booking-1' }),
      getActiveBookingSuccess({
        bookingId: 'booking-1',
        data: { details: { booking_id: 'booking-1' } },
        message: '',
      }),
      getMessage({ bookingId: 'booking-1' }),
    ],
    isReady: (state) => state.messages.conversations['booking-1']?.thread.thread,
    write: () => postMessage({ bookingId: 'booking-1', text: 'We are here' }),
    done: postMessageSuccess,
    failed: postMessageFailure,
    next: 'allowed',
    read: () => server.state.bookings[0].messages.length,
  },
  'a review that is put off': {
    ...review,
    write: snoozeProfileReview({
      reviewId: 'review-booking-8-GUEST',
      timesSkipped: 0,
      askedBy: 'review',
    }),
    done: snoozeProfileReviewRequestSuccess,
    failed: snoozeProfileReviewRequestFailure,
    isLeft: true,
    read: () => owed()?.timesSkipped,
  },
  'a review': {
    ...review,
    write: submitReview('Light all day'),
    read: () => server.state.reviews.length,
    corrected: {
      write: submitReview('Light all day, and quiet'),
      stored: () => [server.state.reviews[0].text, told],
      wanted: ['Light all day', [expect.stringMatching(/as you first wrote it/)]],
    },
  },
  'photos of a booking': {
    user: 'guest-1',
    path: 'POST /v1/reviews/structured$',
    before: [
      getUgcEligibleBookings(),
      setSelectedBookingId('booking-4'),
      setAndValidatePhotosToUpload([{ uri: pixel, fileName: 'loft.jpg', fileSize: 9 }]),
    ],
    isReady: (state) => state.ideas.eligibleUgcBookings.length,
    write: uploadPhotos(),
    done: uploadFinished,
    failed: uploadPhotosError,
    read: () => server.state.photoSubmissions.length,
  },
  'an add-on': {
    user: 'host-2',
    path: 'POST /v1/inventory/item',
    write: (attempt) => addOn(attempt, 1),
    next: 'allowed',
    read: () => server.state.inventories.get('20013')?.length,
    corrected: {
      write: addOn(1, 25),
      stored: () => server.state.inventories.get('20013')?.at(-1)?.count,
      wanted: 25,
    },
  },
  'a card': {
    user: 'guest-1',
    path: 'POST /v2/payments/users/me/cards',
    write: () => addNewCreditCardRequest({ cardToken: 'token-4242', last4: '4242' }),
    done: addNewCreditCardSuccess,
    failed: addNewCreditCardFailure,
    next: 'allowed',
    read: () => server.state.cards.get('guest-1')?.length,
  },
  'an inquiry': {
    user: 'guest-2',
    path: 'POST /v1/contracts/inquiry/guest',
    before: [
      recordOpened({ _id: '10062', listingId: '10062' }),
      getListingSuccess({ ...DEFAULT_LISTING, _id: '10062', ownerId: 'host-1' }),
      submitDateAndTimeForReviewSuccess({
        listingId: '10062',
        days: [{ date: '2040-05-03', startTime: '8:00 PM', endTime: '11:00 PM' }],
      }),
    ],
    typed: () => formEdited({ key: 'inquiry/10062', values: { introMessage: 'Hello there' } }),
    write: () => postInquiry({ listingId: '10062' }),
    next: 'allowed',
    read: () => server.state.bookings.length,
    corrected: {
      typed: () => updateNumOfGuests({ listingId: '10062', guests: 41 }),
      stored: () => server.state.bookings.filter(({ attendees }) => attendees === 41).length,
      wanted: 1,
    },
  },
  'a code': {
    user: 'guest-2',
    path: 'PUT /v1/profiles/me/phone/verify',
    write: verifyProfileCode({
      method: 'phone',
      code: '1234',
      askedBy: 'phone',
      showErrorMessage: true,
    }),
    done: verifyProfileCodeSuccess,
    failed: verifyProfileCodeFailure,
    read: () => Number(server.state.profiles.get('guest-2')?.phone_verified),
  },
}

async function open({ user, path, before = [], isReady = () => true, ...row }: Write) {
  const { dispatch, getState, run, stop } = startTestStore([
    ...boardsWatchers,
    ...customOfferWatchers,
    ...editListingSagas,
    ...hostCalendarSagas,
    ...ideasUploadWatchers,
    ...ideasWatchers,
    ...inquiryMessageWatchers,
    ...messagesWatchers,
    ...profileWatchers,
    ...cardsWatchers,
    ...verificationWatchers,
  ])
  dispatch(setSession(await server.signIn(user)))
  dispatch(postContextToState({ credentials: { ssoId: user } }))
  before.forEach(dispatch)
  await waitFor(() => expect(isReady(getState())).toBeTruthy())
  const held = row.read() ?? 0
  /** Sends it, and tells whether the app says that it is stored, and how many more the server has by then. */
  async function write(attempt: number, words: Partial<Pick<Write, 'typed' | 'write'>> = {}) {
    const { done = formSaved, failed = formSaveFailed, typed, write } = { ...row, ...words }
    if (typed) dispatch(typed(attempt))
    const told = run(function* () {
      const { isSaved } = yield* race({ isSaved: take(done), isFailed: take(failed) })
      return Boolean(isSaved)
    })
    dispatch(typeof write === 'function' ? write(attempt) : write)
    const isSaved: boolean = await told.toPromise()
    return [isSaved, (row.read() ?? 0) - held]
  }
  return { write, stop, dispatch }
}

const rows = Object.entries(writes)

/** Nobody waits here for the pauses between two tries. */
function hurry() {
  const { setTimeout } = globalThis
  const isPause = (ms?: number) => ms === 1000 || ms === 3000
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((run, ms) => setTimeout(run, isPause(ms) ? 10 : ms))
}
afterEach(() => jest.restoreAllMocks())

test.each(rows)(
  '%s: stored once if the server finishes after a gateway timeout',
  async (_name, row) => {
    const { write, stop } = await open(row)
    hurry()
    server.control.dropResponses(row.path, 1, 25)
    expect(await write(1)).toEqual([true, 1])
    stop()
  },
)

/** Carries out the next request, loses its answer, and is away from then on. */
const goAwayAfter = (path: string) =>
  server.control.rewrite(path, () => {
    server.control.failNext('/', 503, Infinity)
    throw new Error('Lost')
  })

test.each(rows.filter(([, { isLeft }]) => !isLeft))(
  '%s: sent again after an outage, in which it could not be looked up, is stored once',
  async (_name, row) => {
    const { write, stop } = await open(row)
    hurry()
    goAwayAfter(row.path)
    expect(await write(1)).toEqual([false, 1])
    server.control.reset()
    expect(await write(1)).toEqual([true, 1])
    stop()
  },
)

test('an inquiry that was stored before an outage counts as sent once it is looked up', async () => {
  const { write, stop } = await open(writes['an inquiry'])
  hurry()
  goAwayAfter(writes['an inquiry'].path)
  expect(await write(1)).toEqual([false, 1])
  server.control.reset()
  expect(await write(1, { write: findInquiry({ listingId: '10062' }) })).toEqual([true, 1])
  stop()
})

test('an inquiry that the guest edits during the lookup is not sent half-written', async () => {
  const { write, stop, dispatch } = await open(writes['an inquiry'])
  hurry()
  goAwayAfter(writes['an inquiry'].path)
  expect(await write(1)).toEqual([false, 1])
  jest.restoreAllMocks()
  server.control.reset()
  const answer = server.control.holdResponses('/')
  dispatch(findInquiry({ listingId: '10062' }))
  await waitFor(() => expect(server.control.requests).toHaveLength(1))
  dispatch(formEdited({ key: 'inquiry/10062', values: { introMessage: 'Hello there, we' } }))
  answer()
  await new Promise((resolve) => setTimeout(resolve, 300))
  expect(server.control.requests.map(({ method }) => method)).toEqual(['GET'])
  stop()
})

test.each(rows.filter(([, { corrected }]) => corrected))(
  '%s: edited after an outage, in which the first values were stored, ends up with the last ones',
  async (_name, row) => {
    const { write, stop } = await open(row)
    const stopTelling = ToastSubject$.subscribe((toast) => void told.push(toast?.content))
    hurry()
    goAwayAfter(row.path)
    expect(await write(1)).toEqual([false, 1])
    server.control.reset()
    told.length = 0
    const { stored, wanted, ...words } = row.corrected!
    expect((await write(1, words))[0]).toBe(true)
    expect(stored()).toEqual(wanted)
    stopTelling()
    stop()
  },
)

test.each(rows.filter(([, { next }]) => next))(
  '%s: after a 500, an equal record is not taken for it, and another one can be added',
  async (_name, row) => {
    const { write, stop } = await open(row)
    expect(await write(1)).toEqual([true, 1])
    hurry()
    server.control.failNext(row.path, 500, Infinity)
    expect(await write(2)).toEqual([false, 1])
    server.control.reset()
    if (row.next === 'allowed') expect(await write(3)).toEqual([true, 2])
    stop()
  },
)
