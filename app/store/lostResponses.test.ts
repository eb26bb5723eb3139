/*
 * Checks that a write is stored once, and reported truthfully, when its response is lost or the
 * server fails. A table describes the writes; `open` starts a store for one row and returns a
 * `write` function that sends an attempt and tells whether the app reported success and how far
 * the server's number has risen. The tests combine these with faults set on `server.control`: a
 * dropped response, an outage right after the write was stored, and repeated 500 errors. A fault
 * is set after `open`, so that loading is not affected, and `reset` ends it before the user's next
 * attempt. The attempt number matters, as forms for new records have it in their key.
 */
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

/**
 * Replaced before each test. The closures in the table read this variable when they are called, so
 * they see the server of the current test although the table is built once.
 */
let server: Awaited<ReturnType<typeof startTestServer>>
/**
 * A shallow copy from load time. Copying it back before each test undoes changes to the top-level
 * settings, and doing so before the server starts keeps whatever the start itself writes there.
 */
const addresses = { ...settings }
beforeEach(async () => {
  Object.assign(settings, addresses)
  server = await startTestServer()
})
afterEach(() => server.close())

type Write = {
  user: string
  path: string
  /** What the app loads first, and whether it has loaded. */
  before?: Action[]
  /**
   * A falsy result, such as a length of 0, keeps `open` waiting. Without it there is nothing to
   * wait for.
   */
  isReady?: (state: RootState) => unknown
  /** Fills in the form before each attempt, unless `write` contains the values. */
  edit?: (attempt: number) => Action
  /** Sends it. A form for a new record has a key per attempt, so it takes the number of the attempt. */
  write: Action | ((attempt: number) => Action)
  /** The actions that report success and failure. By default, those of a form. */
  done?: ActionPattern
  /**
   * Needed along with `done` when a write does not report through a form. An attempt ends on
   * whichever of the two comes first, and if neither comes it never ends.
   */
  failed?: ActionPattern
  /** Whether an equal record can be added. Undefined for updates, such as a vote. */
  next?: 'allowed' | 'refused'
  /** The app continues whatever the outcome, so the user can't retry it. */
  hasNoRetry?: boolean
  /** A number on the server that increases when it is stored. */
  read: () => number | undefined
  /** An attempt with edited values, and the values that the server should have stored after it. */
  corrected?: Partial<Pick<Write, 'edit' | 'write'>> & { stored: () => unknown; expected: unknown }
}

/**
 * Shared with the row for a review, whose `stored` returns this very array. It therefore has to be
 * emptied in place and never replaced.
 */
const toasts: unknown[] = []

const externalId = 'board-1-shared'
const attached = (ns: string) => server.state.attachments.filter((one) => one.ns === ns).length
const board = {
  user: 'guest-1',
  before: [recordOpened({ externalId }), getBoardRequest({ externalId })],
  isReady: (state: RootState) => state.boards.board[externalId]?.state.attachedListings.length,
}
/**
 * A function, because there is no server yet while the table is built. It also picks up the
 * attachment's id from the server of the current test.
 */
const listing = () => ({
  externalId,
  attachmentId: server.state.attachments.find(({ ns }) => ns === 'FAV_BOARD')!._id,
  listingId: '',
  ssoId: 'guest-1',
})
const pixel = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'
/**
 * 9:00 and 11:00 on 15 March 2040 in local time, as months count from 0. The corrected block below
 * is worked out from these two.
 */
const [start, end] = [9, 11].map((hour) => +new Date(2040, 2, 15, hour))
const review = {
  user: 'guest-3',
  path: 'PUT /v1/reviews/review-booking-8-GUEST',
  before: [getProfileRequest({ ssoId: 'guest-3' })],
  isReady: profilesMeSelector,
}
const owed = () => server.state.bookings.find(({ id }) => id === 'booking-8')?.owedReviews?.GUEST

/**
 * Starts from the default rate form and overrides three fields. The key has to equal the `form`
 * that the row submits for the same attempt, because the submit action carries no values itself.
 */
const editRate = (attempt: number, hourlyRate: string) =>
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
const editTemplate = (attempt: number, content: string) =>
  formEdited({ key: `messageTemplate//${attempt}`, values: { name: 'Arrival', content } })
/**
 * The quantity goes in as `maxQuantity` and is read back from the server as `count`. The key holds
 * the attempt, so calling this with 1 again but another quantity edits the same form.
 */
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
/**
 * Has no attempt in it: the review's id is fixed, so a second call with other words is about the
 * same review.
 */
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
    // Attempt 2 sends the same values under the key `newBoard//2`. To the app that is another new
    // board, not a retry of `newBoard//1`.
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
      // The corrected form adds a date, and 6 May 2040 comes back as `{ y: 2040, m: 5, d: 6 }`. It
      // is read by position, so the new board has to be the first in the list.
      stored: () => server.state.boards[0].schedule?.[0].start.date,
      expected: { y: 2040, m: 5, d: 6 },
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
    // Undoing a removal adds the listing again, hence a number that rises.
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
      // A `Map` keeps the order in which keys were added, so the last two entries are the newest.
      // Ann was invited by the first attempt, and the corrected one adds Bob after her.
      stored: () => [...server.state.boardInvites.values()].slice(-2).map(({ email }) => email),
      expected: ['ann@example.com', 'bob@example.com'],
    },
  },
  'a board membership': {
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
    // The form key carries the attempt while the times stay the same, so attempts 1 and 3 are two
    // equal blocks that may both exist.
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
        // In another month. The block of the first attempt is found in its own month.
        start: +addDays(start, 20),
        end: +addDays(end, 24),
      }),
      // Skips the two blocks that precede the new one. From 15 March, 20 days lead to 4 April and
      // 24 days to 8 April, hence `[4, 8]`. A single pair is expected, so the first attempt's
      // block must have been moved and not joined by a second.
      stored: () =>
        server.state.calendarBlocks.slice(2).map(({ start, end }) => [start.date.d, end.date.d]),
      expected: [[4, 8]],
    },
  },
  'a rate': {
    user: 'host-1',
    path: 'POST /v2/spaces-v2/listings/10000/calendar-pricing',
    // Runs right before `write` with the same attempt number, so the form is filled in by the time
    // it is submitted.
    edit: (attempt) => editRate(attempt, '150'),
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
      edit: (attempt) => editRate(attempt, '200'),
      // Compares the whole list, so a leftover rate of 150 beside the one of 200 would fail.
      stored: () => server.state.calendarRates.map((rate) => rate.hourly_rate),
      expected: [200],
    },
  },
  'a template': {
    user: 'host-1',
    path: 'POST /v2/messaging/templates',
    edit: (attempt) => editTemplate(attempt, 'The key is under the mat.'),
    write: (attempt) => saveTemplate({ key: `messageTemplate//${attempt}`, templateId: '' }),
    next: 'allowed',
    read: () => server.state.messageTemplates.get('host-1')?.length,
    corrected: {
      // Replaces just the edit. The row's own `write` then saves the same key,
      // `messageTemplate//1`, with the new words.
      edit: (attempt) => editTemplate(attempt, 'The code is 7788.'),
      stored: () => server.state.messageTemplates.get('host-1')?.at(-1)?.content,
      expected: 'The code is 7788.',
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
    // Makes a new action for each attempt, where a constant would dispatch the same object again.
    write: () => postMessage({ bookingId: 'booking-1', text: 'We are here' }),
    done: postMessageSuccess,
    failed: postMessageFailure,
    next: 'allowed',
    // Goes by position, so `booking-1` has to be the first booking on the server.
    read: () => server.state.bookings[0].messages.length,
  },
  'a postponed review': {
    ...review,
    write: snoozeProfileReview({
      reviewId: 'review-booking-8-GUEST',
      timesSkipped: 0,
      askedBy: 'review',
    }),
    done: snoozeProfileReviewRequestSuccess,
    failed: snoozeProfileReviewRequestFailure,
    hasNoRetry: true,
    // The number of times the review was put off, so one that is stored twice would show as 2 and
    // not as 1.
    read: () => owed()?.timesSkipped,
  },
  'a review': {
    ...review,
    write: submitReview('Light all day'),
    read: () => server.state.reviews.length,
    corrected: {
      write: submitReview('Light all day, and quiet'),
      // The one row where the correction is not stored. The server keeps the first text, and the
      // user has to be told so in exactly one toast. Since `toasts` is returned as it is, it must
      // hold nothing from before the corrected attempt.
      stored: () => [server.state.reviews[0].text, toasts],
      expected: ['Light all day', [expect.stringMatching(/as you first wrote it/)]],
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
      // The first attempt stores a count of 1 under the same form key, so 25 in the last item
      // shows that the correction arrived.
      stored: () => server.state.inventories.get('20013')?.at(-1)?.count,
      expected: 25,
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
        days: [
          { date: '2040-05-03', startTime: '8:00 PM', endTime: '11:00 PM' },
          { date: '2040-05-02', startTime: '8:00 PM', endTime: '11:00 PM' },
        ],
      }),
    ],
    // Takes no attempt number: there is one inquiry form per listing, and a later attempt fills in
    // the same one.
    edit: () => formEdited({ key: 'inquiry/10062', values: { introMessage: 'Hello there' } }),
    write: () => postInquiry({ listingId: '10062' }),
    next: 'allowed',
    // An inquiry is stored as a booking, so bookings are counted.
    read: () => server.state.bookings.length,
    corrected: {
      // Stands in for the row's own edit, so the message is not typed again and must still be in
      // the form from the first attempt.
      edit: () => updateNumOfGuests({ listingId: '10062', guests: 41 }),
      // Looks for the corrected number of guests and not for a position in the list. Exactly one
      // booking may have 41.
      stored: () => server.state.bookings.filter(({ attendees }) => attendees === 41).length,
      expected: 1,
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
    // 0 before and 1 after. The profile has to exist with its flag, since `NaN` would pass through
    // `?? 0` unchanged.
    read: () => Number(server.state.profiles.get('guest-2')?.phone_verified),
  },
}

/**
 * Brings a store to the point where the row can be sent. What stays in `row` after the
 * destructuring is what an attempt needs: the edit, the write, its reporting actions and `read`.
 */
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
  // Dispatched in order without waiting in between. The single wait below covers all that they
  // load.
  before.forEach(dispatch)
  await waitFor(() => expect(isReady(getState())).toBeTruthy())
  // Taken once and not per attempt, so the increases add up: after two stored records an attempt
  // reports 2, and one that fails after a stored record still reports 1.
  const countBefore = row.read() ?? 0
  /** Sends it. Returns whether the app reports success, and by how much the number on the server has increased. */
  async function write(attempt: number, overrides: Partial<Pick<Write, 'edit' | 'write'>> = {}) {
    // The overrides come last and win over the row, while fields they leave out keep the row's
    // value. The form actions fill in for a missing `done` or `failed`.
    const { done = formSaved, failed = formSaveFailed, edit, write } = { ...row, ...overrides }
    if (edit) dispatch(edit(attempt))
    // Has to run before the write is dispatched, as `take` misses earlier actions. The result of a
    // race has a value just for the winner, so `isSaved` is undefined after a failure and becomes
    // false.
    const outcome = run(function* () {
      const { isSaved } = yield* race({ isSaved: take(done), isFailed: take(failed) })
      return Boolean(isSaved)
    })
    dispatch(typeof write === 'function' ? write(attempt) : write)
    const isSaved: boolean = await outcome.toPromise()
    return [isSaved, (row.read() ?? 0) - countBefore]
  }
  return { write, stop, dispatch }
}

const rows = Object.entries(writes)

/** Shortens the delays between retries to 10 ms. */
function shortenRetryDelays() {
  // Keeps the real function before the spy takes its place. Calling the global one from inside the
  // mock would call the mock again without end.
  const { setTimeout } = globalThis
  // Any other delay passes unchanged, so a pause of 300 ms stays 300 ms while 1000 and 3000 become
  // 10.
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
    shortenRetryDelays()
    server.control.dropResponses(row.path, 1, 25)
    // The user sees success although the first response was lost, and the server holds one record
    // and not two.
    expect(await write(1)).toEqual([true, 1])
    stop()
  },
)

/** The server handles the next request, loses its response, and is down from then on. */
const startOutageAfter = (path: string) =>
  server.control.rewrite(path, () => {
    // Has to come before the throw, which ends the handler. The failures have no limit, so they
    // last until a test calls `reset`.
    server.control.failNext('/', 503, Infinity)
    throw new Error('Lost')
  })

// Leaves out the postponed review, where the app goes on after a failure and the user has no way
// to send it again.
test.each(rows.filter(([, { hasNoRetry }]) => !hasNoRetry))(
  '%s: sent again after an outage, in which it could not be looked up, is stored once',
  async (_name, row) => {
    const { write, stop } = await open(row)
    shortenRetryDelays()
    startOutageAfter(row.path)
    // The record is on the server, yet the app has to report failure, because it can't find out
    // during the outage.
    expect(await write(1)).toEqual([false, 1])
    server.control.reset()
    // The same attempt number means the same form key, which makes this a retry. The number stays
    // at 1 because the record from before the outage counts as this one.
    expect(await write(1)).toEqual([true, 1])
    stop()
  },
)

test('refused photos do not count as sent if the booking has earlier ones', async () => {
  // Added before `open` counts, so it is part of the starting number and the results below are
  // about the new photos alone.
  server.state.photoSubmissions.push({
    bookingId: 'booking-4',
    role: 'guest',
    containsChildren: false,
    parentalConsentGiven: null,
    socialAccounts: {},
    description: '',
    images: [{ url: pixel, externalId: 'earlier' }],
  })
  const { write, stop } = await open(writes['photos of a booking'])
  shortenRetryDelays()
  server.control.failNext('POST /v1/reviews/structured$', 500, Infinity)
  // The earlier submission is for the same booking. Taking it for the refused one would give true
  // here, with nothing new stored.
  expect(await write(1)).toEqual([false, 0])
  server.control.reset()
  expect(await write(1)).toEqual([true, 1])
  stop()
})

test('an inquiry that was stored before an outage counts as sent once it is looked up', async () => {
  const { write, stop } = await open(writes['an inquiry'])
  shortenRetryDelays()
  startOutageAfter(writes['an inquiry'].path)
  expect(await write(1)).toEqual([false, 1])
  server.control.reset()
  // Sends a lookup in place of the inquiry. The row's edit still runs first and enters the same
  // message, so the form matches what was stored. The lookup alone has to end in success without
  // adding a booking.
  expect(await write(1, { write: findInquiry({ listingId: '10062' }) })).toEqual([true, 1])
  stop()
})

test('an inquiry that the guest edits during the lookup is not sent half-written', async () => {
  const { write, stop, dispatch } = await open(writes['an inquiry'])
  shortenRetryDelays()
  startOutageAfter(writes['an inquiry'].path)
  expect(await write(1)).toEqual([false, 1])
  // Brings back the full delays of 1000 and 3000 ms, so no retry after such a delay falls within
  // the 300 ms wait below.
  jest.restoreAllMocks()
  server.control.reset()
  // Holds the lookup open, which leaves time to edit the form while it is under way. It has to be
  // set before the lookup is dispatched.
  const release = server.control.holdRequests('/')
  dispatch(findInquiry({ listingId: '10062' }))
  // Makes sure that the lookup has reached the server before the edit. The count of one relies on
  // the requests from before `reset` being gone from the list.
  await waitFor(() => expect(server.control.requests).toHaveLength(1))
  dispatch(formEdited({ key: 'inquiry/10062', values: { introMessage: 'Hello there, we' } }))
  release()
  // A request that should not come gives nothing to wait for, so the test allows a fixed time for
  // it to show up.
  await new Promise((resolve) => setTimeout(resolve, 300))
  // Just the lookup. A `POST` after it would mean that the unfinished message, "Hello there, we",
  // had been sent.
  expect(server.control.requests.map(({ method }) => method)).toEqual(['GET'])
  stop()
})

test.each(rows.filter(([, { corrected }]) => corrected))(
  '%s: edited after an outage, in which the first values were stored, ends up with the last ones',
  async (_name, row) => {
    const { write, stop } = await open(row)
    // Collects what the user is told, for the row that checks it. `void` drops the new length that
    // `push` returns.
    const unsubscribe = ToastSubject$.subscribe((toast) => void toasts.push(toast?.content))
    shortenRetryDelays()
    startOutageAfter(row.path)
    expect(await write(1)).toEqual([false, 1])
    server.control.reset()
    // Drops the toasts of the failed attempt and of earlier rows, so that what follows is due to
    // the corrected attempt.
    toasts.length = 0
    // What is left after taking out the two checks is an edit, a write or both. The rate overrides
    // its edit alone, and the board its write alone.
    const { stored, expected, ...overrides } = row.corrected!
    // Ignores the increase, which differs between rows: inviting a second address adds an entry,
    // while correcting a rate leaves one. The row's `stored` decides instead.
    expect((await write(1, overrides))[0]).toBe(true)
    expect(stored()).toEqual(expected)
    unsubscribe()
    stop()
  },
)

// Takes the rows with either value of `next`. Updates such as a vote have none, since no second
// record comes from them.
test.each(rows.filter(([, { next }]) => next))(
  '%s: after a 500, an equal record is not taken for it, and another one can be added',
  async (_name, row) => {
    const { write, stop } = await open(row)
    expect(await write(1)).toEqual([true, 1])
    shortenRetryDelays()
    server.control.failNext(row.path, 500, Infinity)
    // An equal record from attempt 1 is on the server, but attempt 2 was refused. Taking the first
    // for the second would report success, so false is expected, with the number still at 1.
    expect(await write(2)).toEqual([false, 1])
    server.control.reset()
    // The number runs from the start of the test, so 2 stands for attempts 1 and 3. Rows marked
    // `refused` end with the failure above.
    if (row.next === 'allowed') expect(await write(3)).toEqual([true, 2])
    stop()
  },
)
