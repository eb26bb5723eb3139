/*
 * Sends a table of writes from the app's store to a test server that keeps the write but loses its
 * answer, and checks that the app still reports it as stored. A row of the table names the user,
 * the request whose answer gets lost, the action that sends it and a number read from the server.
 * The one test at the end signs in, dispatches what the row needs first, notes the number, and
 * then dispatches the write. It passes when the reporting action has arrived and the number has
 * gone up by exactly one, so neither a lost write nor a doubled one gets through.
 */
import type { Action } from '@reduxjs/toolkit'
import { waitFor } from '@testing-library/dom'
import type { ActionPattern } from 'redux-saga/effects'
import { take } from 'typed-redux-saga'
import { getActiveBookingSuccess } from 'app/records/bookings/bookingsSlice'
import { undoChanges } from 'app/records/boards/allBoardsSlice'
import { submitCreateBoardRequest } from 'app/records/boards/boardFormActions'
import { getBoardRequest } from 'app/records/boards/boardSlice'
import {
  changeProjectInviteId,
  submitJoinBoardRequest,
  submitJoinBoardSuccess,
} from 'app/records/boards/joinBoardSlice'
import { submitCommentListingRequest } from 'app/records/boards/listingCommentsSlice'
import { submitListingInBoardsSuccess } from 'app/records/boards/savedListingChange'
import {
  submitLikeListingRequest,
  submitLikeListingSuccess,
} from 'app/records/boards/reactionsSlice'
import { profileWatchers, verificationWatchers } from 'app/screens/Account/accountState'
import { setSession } from 'app/screens/Auth/authSlice'
import { boardsWatchers } from 'app/screens/Boards/boardsState'
import { submitInviteRequest } from 'app/screens/Boards/submitInviteRequest'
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
} from 'app/screens/IdeasPages/ideasSlice'
import { ideasUploadWatchers, ideasWatchers } from 'app/screens/IdeasPages/ideasState'
import { getMessage, postMessage, postMessageSuccess } from 'app/screens/Messages/messagesSlice'
import { inquiryMessageWatchers, messagesWatchers } from 'app/screens/Messages/messagesState'
import { saveTemplate } from 'app/screens/Messages/templates/saveTemplateWorker'
import { formStored, formTyped } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { forAllTests } from 'server/forAllTests'
import { recordOpened } from 'app/services/state/keptById'
import { profilesMeSelector } from 'app/session/profileSelectors'
import {
  getProfileRequest,
  snoozeProfileReview,
  snoozeProfileReviewRequestSuccess,
  submitProfileReview,
} from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import {
  postContextToState,
  verifyProfileCode,
  verifyProfileCodeSuccess,
} from 'app/session/userSlice'
import { startTestStore } from './startTestStore'

const server = forAllTests(startTestServer)

/**
 * One row of the table. The number from `read` is compared with itself before and after, so a row
 * can count records of any kind as long as one write raises it by one.
 */
type Write = {
  user: string
  path: string
  /** What the app reads first, and how it shows that it has. */
  before?: Action[]
  /**
   * Tested for truthiness, so a length of 0 or a missing record keeps the test waiting. A row
   * without it goes on at once.
   */
  isReady?: (state: RootState) => unknown
  /**
   * The function form is for actions that need ids from the server's state. The table is built
   * while the module loads, so such an action can be made only once the test runs.
   */
  write: Action | (() => Action)
  /** With what the app tells that it is stored. A form says so by itself. */
  done?: ActionPattern
  /** What the server holds of it. */
  read: () => number | undefined
}

const externalId = 'board-1-shared'
/**
 * Counts over all boards and users, which is enough because the test looks at the difference and
 * not at the total.
 */
const attached = (ns: string) => server.state.attachments.filter((one) => one.ns === ns).length
const board = {
  user: 'guest-1',
  before: [recordOpened({ externalId }), getBoardRequest({ externalId })],
  // Undefined until the board is in the store and 0 while it has no listings. Both count as not
  // ready, so the votes and comments below have a listing to refer to.
  isReady: (state: RootState) => state.boards.board[externalId]?.state.attachedListings.length,
}
/**
 * Looks up the attachment when called, not when the table is built. It needs at least one
 * `FAV_BOARD` attachment on the server, or reading `_id` throws.
 */
const listing = () => ({
  externalId,
  attachmentId: server.state.attachments.find(({ ns }) => ns === 'FAV_BOARD')!._id,
  listingId: '',
  ssoId: 'guest-1',
})
const pixel = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7'
/**
 * Months count from 0, so this is 15 March 2040, from 9:00 to 11:00 local time. The unary plus
 * turns the dates into milliseconds, which lie 7,200,000 apart.
 */
const [start, end] = [9, 11].map((hour) => +new Date(2040, 2, 15, hour))
const review = {
  user: 'guest-3',
  path: 'PUT /v1/reviews/review-booking-8-GUEST',
  before: [getProfileRequest({ ssoId: 'guest-3' })],
  isReady: profilesMeSelector,
}
/**
 * Undefined when the booking or its owed review is missing. The test then starts counting from 0.
 */
const owed = () => server.state.bookings.find(({ id }) => id === 'booking-8')?.owedReviews?.GUEST

/**
 * The keys become the names of the tests. Rows without `done` wait for `formStored`.
 */
const writes: Record<string, Write> = {
  'a board': {
    user: 'guest-1',
    path: 'POST /v1/projects/attachments',
    write: submitCreateBoardRequest({
      key: 'newBoard//1',
      listingId: '10062',
      values: { name: 'Sunday lunch' },
    }),
    // Counts boards although the request goes to the attachments path, which the rows for votes,
    // comments and memberships use too.
    read: () => server.state.boards.length,
  },
  'a listing on a board': {
    user: 'guest-1',
    path: 'POST /v1/projects/attachments/batch',
    write: undoChanges({
      listingId: '10030',
      changes: [{ id: '', boardId: 'board-1', listingId: '10030', removed: true }],
    }),
    done: submitListingInBoardsSuccess,
    // The change being undone is a removal, so undoing it puts the listing back and the number
    // goes up, not down.
    read: () => attached('FAV_BOARD'),
  },
  'a vote': {
    ...board,
    path: 'POST /v1/projects/attachments',
    write: () => submitLikeListingRequest(listing()),
    done: submitLikeListingSuccess,
    read: () => attached('UPVOTE'),
  },
  'a comment': {
    ...board,
    path: 'POST /v1/projects/attachments',
    // Spreads a fresh lookup of the listing and adds the text, so the comment refers to the same
    // attachment as the vote.
    write: () => submitCommentListingRequest({ ...listing(), text: 'Lovely' }),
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
    // One address is invited, so one entry is expected. A second address would raise the size by
    // two and fail the check.
    read: () => server.state.boardInvites.size,
  },
  'a place on a board': {
    ...board,
    user: 'host-1',
    path: 'POST /v1/projects/attachments',
    before: [...board.before, changeProjectInviteId('invite-theo')],
    write: submitJoinBoardRequest(externalId),
    done: submitJoinBoardSuccess,
    read: () => attached('COLLABORATOR'),
  },
  'a blocked time': {
    user: 'host-1',
    path: 'POST /v1/calendar/events',
    before: [getSpacesRequest()],
    isReady: (state) => state.hostCalendar.spaces.length,
    write: postCalendarEventRequest({
      form: 'calendarBlock/space-10000',
      spaceId: 'space-10000',
      title: 'Painting',
      start,
      end,
    }),
    read: () => server.state.calendarBlocks.length,
  },
  'a rate': {
    user: 'host-1',
    path: 'POST /v2/spaces-v2/listings/10000/calendar-pricing',
    before: [
      formTyped({
        key: 'editor/10000/rate',
        words: {
          value: {
            ...getRateForm({ prices: [], pricesByGroup: [] }),
            title: 'Saturdays',
            hourlyRate: '150',
            days: [6],
          },
        },
      }),
    ],
    write: editListingSubmit({
      listingId: '10000',
      spaceId: 'space-10000',
      field: 'calendar_pricing',
      form: 'editor/10000/rate',
    }),
    // The form is filled in under `editor/10000/rate`, and the submit action names that same key.
    // The two have to match, as the submit action itself carries no values.
    read: () => server.state.calendarRates.length,
  },
  'a template': {
    user: 'host-1',
    path: 'POST /v2/messaging/templates',
    before: [
      formTyped({
        key: 'messageTemplate//1',
        words: { name: 'Arrival', content: 'The key is under the mat.' },
      }),
    ],
    write: saveTemplate({ key: 'messageTemplate//1', templateId: '' }),
    // Undefined as long as the host has no templates, which the test takes as 0.
    read: () => server.state.messageTemplates.get('host-1')?.length,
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
    write: postMessage({ bookingId: 'booking-1', text: 'We are here' }),
    done: postMessageSuccess,
    // Reads the booking by position, so `booking-1` has to stay the first one in the server's
    // list.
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
    // Here the number is a counter on the owed review, not the length of a list. Being put off
    // twice would show as a rise of two.
    read: () => owed()?.timesSkipped,
  },
  'a review': {
    ...review,
    write: submitProfileReview({
      review_id: 'review-booking-8-GUEST',
      review_text: 'Light all day',
      stars: 5,
      would_you_book_again: true,
      askedBy: 'review',
    }),
    read: () => server.state.reviews.length,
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
    read: () => server.state.photoSubmissions.length,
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
    // Turns the flag into 0 or 1, so verifying raises it by one. The profile and its flag have to
    // exist: `Number(undefined)` is `NaN`, which `?? 0` does not replace.
    read: () => Number(server.state.profiles.get('guest-2')?.phone_verified),
  },
}

test.each(Object.entries(writes))(
  '%s: one of which only the answer is lost has been stored',
  async (_name, row) => {
    // A default applies when the row leaves the field out, so a row with neither `before` nor
    // `isReady` goes straight on to the write.
    const { user, path, before = [], isReady = () => true, write, done = formStored, read } = row
    // Starts the watchers of all the screens involved, so that the same test body can serve every
    // row.
    const { dispatch, getState, run, stop } = startTestStore([
      ...boardsWatchers,
      ...editListingSagas,
      ...hostCalendarSagas,
      ...ideasUploadWatchers,
      ...ideasWatchers,
      ...inquiryMessageWatchers,
      ...messagesWatchers,
      ...profileWatchers,
      ...verificationWatchers,
    ])
    // The session comes first, because the actions in `before` already load data on behalf of this
    // user.
    dispatch(setSession(await server.signIn(user)))
    dispatch(postContextToState({ credentials: { ssoId: user } }))
    before.forEach(dispatch)
    await waitFor(() => expect(isReady(getState())).toBeTruthy())
    // Read after the loading and before the write, so records that were there from the start do
    // not count.
    const held = read() ?? 0
    server.control.loseAnswers(path)
    // Starts listening before the write is dispatched. A `take` sees only actions that come after
    // it, so an early report would otherwise be missed.
    const told = run(function* () {
      yield* take(done)
    })
    dispatch(typeof write === 'function' ? write() : write)
    await waitFor(() => expect(told.isRunning()).toBe(false))
    // With 2 records held before, 3 is the one right result: 2 means that the write was lost, and
    // 4 that a repeated request was stored again.
    expect(read()).toBe(held + 1)
    stop()
  },
)
